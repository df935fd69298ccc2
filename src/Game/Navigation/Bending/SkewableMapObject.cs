namespace Quarn.Navigation;

/// <summary>Stands the drawings at and below its node on the globe, and makes them wobble and flutter.</summary>
public sealed class SkewableMapObject : Component
{
    /// <summary>The point that the drawings bend about; by default this node.</summary>
    [Authored] public Node? PivotTransform;

    /// <summary>How far the object wobbles when the map moves; 0 is stiff.</summary>
    [Authored] public float SpringFlexibility;

    [Authored] public bool UseFanOutLeaning;

    /// <summary>The speed of the sideways and the upward flutter, in radians a second.</summary>
    [Authored] public Vector2 FlutterSpeed;

    /// <summary>How far the flutter moves the object's top, as a share of its height.</summary>
    [Authored] public Vector2 FlutterStrength;

    const float SafeZone = 30f; // Beyond this x no camera sees the object, so it is not bent.

    readonly List<Renderer> renderers = [];
    SkewableMapObjectManager? manager;
    GlobeDistrict? district;
    Wobble wobble;
    float flutterPhase;

    public Vector2 Pivot => (PivotTransform ?? Node).Position2D;

    /// <summary>How far the wobble pushes the object's top sideways, as a share of its height.</summary>
    public float Tension => wobble.Offset;

    /// <param name="movement">How far the map has moved in this step.</param>
    public void UpdateSkew(float movement, float dt)
    {
        Bend? bend = null;
        if (MathF.Abs(Pivot.X) <= SafeZone)
        {
            wobble.Follow(movement + (district?.Jolt ?? 0f), dt);
            bend = UseFanOutLeaning ? GlobeCurve.FannedOut(Pivot, Sway()) : GlobeCurve.Standing(Pivot, Sway());
        }

        foreach (var renderer in renderers) renderer.Bend = bend;
    }

    public void Poke() => wobble.Poke();

    // Randomises the wobble and the flutter a little, so that neighbours do not move in step.
    protected override void Created()
    {
        wobble = new(SpringFlexibility * Game.Random.Range(0.9f, 1.1f), Game.Random.Range(0.7f, 1.3f));
        flutterPhase = Game.Random.Range(0f, MathF.Tau);
    }

    protected override void TurnedOn()
    {
        renderers.Clear();
        Node.GetAllInChildren(includeInactive: true, renderers);
        manager = Node.GetInParents<SkewableMapObjectManager>();
        district = Node.GetInParents<GlobeDistrict>();
        manager?.Add(this);
    }

    protected override void TurnedOff() => manager?.Drop(this);

    Matrix3x2 Sway()
    {
        var flutter = FlutterStrength * Vector2.Sin(FlutterSpeed * Game.Time.SinceSceneLoad + new Vector2(flutterPhase));
        return new(1f, 0f, Tension + flutter.X, 1f + flutter.Y, 0f, 0f);
    }
}
