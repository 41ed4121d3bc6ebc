const place = document.createElement('div');
// Firefox supports the property `role` only since 2023.
place.setAttribute('role', 'status');
place.style.cssText =
  'position:absolute;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
document.body.append(place);

export const sayLoading = (isLoading: boolean) => (place.textContent = isLoading ? 'Loading' : '');
