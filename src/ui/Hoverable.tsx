import { cloneElement, useState, type ReactElement } from 'react';
import { isHoverEnabled } from './hover';

export interface HoverableProps {
  /** One element, or a function that renders it for each hover state. */
  children: ReactElement<object> | ((isHovered: boolean) => ReactElement<object>);
  onHoverIn?: () => void;
  onHoverOut?: () => void;
}

/** Tracks whether the mouse is over its child. A pressed child doesn't count as hovered. */
export function Hoverable({ children, onHoverIn, onHoverOut }: HoverableProps) {
  const [isHovered, setIsHovered] = useState(false);
  const [showHover, setShowHover] = useState(true);

  const startPress = () => setShowHover(false);
  const endPress = () => setShowHover(true);
  const handlers = {
    onMouseEnter: () => {
      if (isHovered || !isHoverEnabled()) return;
      onHoverIn?.();
      setIsHovered(true);
    },
    onMouseLeave: () => {
      if (!isHovered) return;
      onHoverOut?.();
      setIsHovered(false);
    },
    onResponderGrant: startPress,
    onResponderRelease: endPress,
    onPressIn: startPress,
    onPressOut: endPress,
  };
  const child = typeof children === 'function' ? children(showHover && isHovered) : children;
  return cloneElement(child, handlers);
}
