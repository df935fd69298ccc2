namespace Quarn;

/// <summary>The order of components in starts, updates, late updates and pauses. All others have 0.</summary>
public static class StepOrders
{
    /// <summary>First, because many props show their loaded state in their own Start.</summary>
    public const int WorldLoader = -400;

    public const int Touches = -300;

    public const int UiTouches = -200;

    /// <summary>Dragged things and the scrolling camera come first: limbs and animators follow in the same step.</summary>
    public const int Things = -100;

    public const int UiLayout = 100;

    /// <summary>Late, to sort everything that moved in the step.</summary>
    public const int Depth = 200;

    public const int AfterDepth = 300;
}
