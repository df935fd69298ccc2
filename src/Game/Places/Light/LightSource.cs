namespace Quarn.Places;

/// <summary>Throws a pool of light in the dark. Switch it like anything else: by its node, or by its own switch.</summary>
public sealed class LightSource : Component
{
    /// <summary>What it adds to the night's blue in its middle. Together these two make a warm lamplight.</summary>
    [Authored] public Color LightColor = Color.Parse("#8F7008");

    [Authored] public float Brightness = 1f;

    [Authored] public float LightRangeSquared = 25f;

    /// <summary>Where the light comes from; none for its own node.</summary>
    [Authored] public Node? LightOriginTransform;

    /// <summary>It shines only along its origin's up direction.</summary>
    [Authored] public bool LightCone;

    /// <summary>1 minus the cosine of the angle from the cone's middle to its edge: 1 is a half circle.</summary>
    [Authored] public float ConeSize = 0.25f;

    /// <summary>Drawn unlit while it shines. Left empty, that is the drawing of its own node.</summary>
    [Authored] public List<SvgMeshInterface> LightingObjects = [];

    const float InnerWhiteness = 0.75f;
    const float InnerStrength = 0.75f;

    public bool IsTurnedOn => On;

    /// <summary>Its pool in this step.</summary>
    internal Lamp Lamp { get; private set; }

    /// <summary>What it adds to the things that it is a part of, in place of its pool.</summary>
    internal Vector3 InnerLight { get; private set; }

    protected override void Created()
    {
        if (LightingObjects.Count == 0) Node.GetAll(LightingObjects);
    }

    protected override void TurnedOn()
    {
        Game.State<Lights>().Sources.Add(this);
        MarkOwnDrawings(shining: true);
    }

    protected override void TurnedOff()
    {
        Game.State<Lights>().Sources.Remove(this);
        MarkOwnDrawings(shining: false);
    }

    /// <param name="darkness">From 0 in full daylight to 1.</param>
    internal void Shine(float darkness)
    {
        var origin = LightOriginTransform.OrNull() ?? Node;
        var (place, strength) = (origin.Position2D, Brightness * darkness);
        var direction = LightCone && ConeSize > 0f ? origin.Up : Vector2.Zero;
        var color = (LightColor * strength).Channels.AsVector3();
        Lamp = new(place, LightRangeSquared, color, direction, ConeSize, LightRoom.Around(place));
        InnerLight = (Color.Lerp(LightColor, Color.White, InnerWhiteness) * (strength * InnerStrength)).Channels.AsVector3();
    }

    void MarkOwnDrawings(bool shining)
    {
        foreach (var drawn in LightingObjects)
        {
            drawn.UpdateLightShader(useLighting: !shining);
            drawn.Lit.CurrentLightSource = shining ? this : null;
        }
    }
}
