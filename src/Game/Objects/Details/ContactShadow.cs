namespace Quarn.Objects;

/// <summary>
/// The soft shadow under a thing that rests on a floor or rug. Put it on a child of the thing, with a drawing 1 unit wide.
/// </summary>
public sealed class ContactShadow : Component, ILateUpdate
{
    const float SecondsToSpread = 0.1f;
    const float Overhang = 1.1f;
    const float DeepestSpot = 2.4f; // Limits the shadow's height on screen, or a sofa's would cover the whole floor.

    PlaysetObject thing = null!;
    Renderer spot = null!;
    float spread = 1f;
    bool isPlaced;

    protected override int UpdateOrder => StepOrders.Things;

    public void LateUpdate(float dt)
    {
        var next = RestsOnFloor(thing) ? MathF.Min(1f, spread + dt / SecondsToSpread) : 0f;
        if (isPlaced && next == spread) return;

        spread = next;
        isPlaced = true;
        spot.On = next > 0f;
        if (spot.On) Place(thing.Footprint);
    }

    protected override void Created()
    {
        thing = Node.Parent!.Need<PlaysetObject>();
        spot = Node.Need<Renderer>();
    }

    // A thing that is hidden in a present may still be pictured, and must have no shadow then.
    protected override void TurnedOff()
    {
        spot.On = false;
        isPlaced = false;
    }

    static bool RestsOnFloor(PlaysetObject thing) => !thing.IsInTheAir && !thing.IsInWater && thing.Holder switch
    {
        null or SideWalkCharacterFloor or WorldSurface { Type: SurfaceType.Normal or SurfaceType.CharacterFloor } => true,
        TractorSpot hitch => hitch.GetBaseObject() is PlaysetObject tractor && RestsOnFloor(tractor),
        _ => false,
    };

    void Place(Rect foot)
    {
        var width = foot.Width * Overhang * float.Lerp(0.5f, 1f, spread);
        Node.Position2D = foot.Center with { Y = foot.Min.Y };
        Node.Angle = 0f;
        Node.Scale = new(width, MathF.Min(width, DeepestSpot), 1f);
    }
}
