namespace Quarn.Presentation;

/// <summary>Gives a renderer the one light colour of its place: the global light plus the lamps that reach it.</summary>
public sealed class PlaysetLitObject
{
    /// <summary>Lamps tint the renderer too, not only day and night.</summary>
    [Authored] public bool UseObjectLighting = true;

    /// <summary>A part takes the light of the thing that it belongs to, so that the whole is lit alike.</summary>
    [Authored] public bool UseBaseAsLightTransform = true;

    /// <summary>Where the light is measured; by default the middle of the thing, or else the renderer's own node.</summary>
    [Authored] public Node? LightTransform;

    /// <summary>Lets lamps reach a large thing from further away.</summary>
    [Authored] public float LightTransformRadius;

    [Authored] public float MinimumBrightness;

    const float RangeSquaredPerRadius = 10f;

    (PlaysetLitObject Lit, Node Node, CollisionArea? Body) source;
    int? sourceFoundAt;
    (int TreeVersion, Color Value)? leastLight;

    /// <summary>The lamp that the renderer is a part of, while that shines.</summary>
    public LightSource? CurrentLightSource { get; set; }

    /// <summary>Raises a colour until its strongest channel has this brightness. Black becomes grey.</summary>
    public static Color SetMinBrightness(Color color, float minBrightness)
    {
        var brightness = MathF.Max(color.R, MathF.Max(color.G, color.B));
        if (minBrightness <= brightness) return color;

        var raised = brightness > 0f ? color * (minBrightness / brightness) : Color.White * minBrightness;
        return raised with { A = color.A };
    }

    /// <summary>Call it when the renderer is about to be drawn.</summary>
    public void Shine(Renderer renderer)
    {
        var globals = renderer.World.Stage.Globals;
        var light = globals.Light;
        if (globals.Lamps.Count > 0)
        {
            var (lit, node, body) = SourceFor(renderer.Node);
            light = lit.LightAt(node, body, globals);
        }
        if (light != Color.White) light = Color.From(Vector4.Max(light.Channels, LeastLightOn(renderer.Node).Channels));
        renderer.Lighting = Lighting.Own;
        renderer.Light = SetMinBrightness(light, MinimumBrightness);
    }

    static Color FindLeastLight(Node node)
    {
        if (node.GetInParents<IPatient>() is null) return Color.Black;
        if (Character.IsOnShelf(node)) return Color.White; // Of the shelf, only the far town sees the night.
        return SceneLighting.Instance?.LeastLightOnCreatures ?? Color.Black;
    }

    Color LeastLightOn(Node node)
    {
        if (leastLight?.TreeVersion != node.World.TreeVersion) leastLight = (node.World.TreeVersion, FindLeastLight(node));
        return leastLight.Value.Value;
    }

    Color LightAt(Node node, CollisionArea? body, GlobalValues globals)
    {
        var light = globals.Light.Channels.AsVector3() + (CurrentLightSource?.InnerLight ?? default);
        if (UseObjectLighting) light += LampLight(node, body, globals);
        return Color.From(new(Vector3.Min(light, Vector3.One), 1f));
    }

    // The parts of a thing are drawn one after the other, so only the first of them has to ask every lamp.
    Vector3 LampLight(Node node, CollisionArea? body, GlobalValues globals)
    {
        var last = Game.State<LastLampLight>();
        var question = (node.World.Time.StepNumber, LightTransform.OrNull() ?? node, LightTransformRadius, CurrentLightSource);
        if (last.Question == question) return last.Answer;

        var point = LightTransform.OrNull()?.Position2D ?? body?.GetWorldCenter() ?? node.Position2D;
        var extraRange = MathF.Max(0f, LightTransformRadius * RangeSquaredPerRadius);
        last.Question = question;
        return last.Answer = globals.LampLightAt(point, extraRange, except: CurrentLightSource?.Lamp);
    }

    (PlaysetLitObject Lit, Node Node, CollisionArea? Body) SourceFor(Node node)
    {
        if (!UseBaseAsLightTransform) return (this, node, null);
        if (sourceFoundAt == node.World.TreeVersion) return source;

        sourceFoundAt = node.World.TreeVersion;
        var thing = ComponentContainer.GetBaseObjectForTransform(node);
        var whole = thing?.Node ?? node;
        var wholeLit = whole.Get<SvgMeshInterface>()?.Lit ?? this;
        var isLitAlike = wholeLit.UseObjectLighting == UseObjectLighting;
        return source = isLitAlike ? (wholeLit, whole, thing?.DepthSorting.SortArea) : (this, node, null);
    }

    sealed class LastLampLight
    {
        public (int Step, Node? At, float Radius, LightSource? Inside) Question;
        public Vector3 Answer;
    }
}
