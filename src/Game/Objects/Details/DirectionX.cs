/*
 * Swaps Left and Right for a mirrored thing and tests sides; None and Both mirror to themselves.
 */
namespace Quarn.Objects;

public enum DirectionX { None, Left, Right, Both }

public static class Sides
{
    public static DirectionX MirroredIf(this DirectionX side, bool mirrored) => (side, mirrored) switch
    {
        (DirectionX.Left, true) => DirectionX.Right,
        (DirectionX.Right, true) => DirectionX.Left,
        _ => side,
    };

    /// <summary>
    /// Both includes even None, but Left does not include Both.
    /// </summary>
    public static bool Includes(this DirectionX sides, DirectionX side) => sides == side || sides == DirectionX.Both;
}
