/*
 * Names the keys that Input reports as held or changed.
 */
namespace Quarn.Engine;

public enum Key
{
    Escape, Return, Backspace, Tab, Space, Left, Right, Up, Down, LeftControl, LeftShift, LeftAlt,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}
