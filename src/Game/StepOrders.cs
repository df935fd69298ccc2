namespace Quarn;

/// <summary>Who goes before whom in starts, updates, late updates and pauses. Everyone else has 0.</summary>
public static class StepOrders
{
    /// <summary>Many props show in their own start what was loaded.</summary>
    public const int WorldLoader = -400;

    public const int Touches = -300;

    public const int UiTouches = -200;

    /// <summary>Dragged things and the scrolling camera update first, so that limbs and animators follow in the same step.</summary>
    public const int Things = -100;

    public const int UiLayout = 100;

    /// <summary>Late, to see everything that moved.</summary>
    public const int Depth = 200;

    public const int AfterDepth = 300;
}
