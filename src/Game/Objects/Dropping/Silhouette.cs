namespace Quarn.Objects;

/// <summary>
/// What is seen of somebody or something, in boxes. Beside a person's body much is seen of others, between head and feet, but not
/// through clothes, hair and hats.
/// </summary>
/// <param name="Body">As wide as the feet.</param>
/// <param name="Dress">All but the head.</param>
readonly record struct Silhouette(Rect All, Rect Body, Rect Dress, Rect Head, Rect Face)
{
    public Silhouette(Rect thing) : this(thing, thing, thing, default, default) { }

    public bool HasFace => Face.Width > 0f;

    public Rect FaceOrBody => HasFace ? Face : Body;

    /// <summary>What is drawn of it, without shadow and glow.</summary>
    public static Node BodyOf(ComponentContainer one) => (one as PlaysetObject)?.ScaleComponent.ScaleTransform ?? one.Node;

    /// <summary>Only what is nearer than this. Load is left out, and a fixed thing's touch area counts too.</summary>
    public static Silhouette? Of(ComponentContainer one, float nearerThan = float.PositiveInfinity)
    {
        var drawn = BoxOf(BodyOf(one), nearerThan);
        if (one is PlaysetObject { Drag.Enabled: false, TouchParser.CBArea: { } area } && area.Node.Z < nearerThan)
            drawn = drawn?.Including(area.WorldRect) ?? area.WorldRect;
        return drawn is not { } all ? null : one is IPerson person ? Of(person, BodyOf(one), all) : new(all);
    }

    public static bool IsSeen(Renderer renderer, float nearerThan) =>
        renderer is { Mesh: not null, On: true, IsSolid: true, Stencil.Use: not StencilUse.Writes }
        && renderer.Node.Z < nearerThan;

    public static bool IsLoad(Node part) => part.Get<ComponentContainer>() is { DepthSorting.IsBase: true };

    public Silhouette MovedBy(Vector2 way) =>
        new(All.MovedBy(way), Body.MovedBy(way), Dress.MovedBy(way), Head.MovedBy(way), Face.MovedBy(way));

    public Silhouette DividedBy(Vector2 scale)
    {
        return new(Divided(All), Divided(Body), Divided(Dress), Divided(Head), Divided(Face));

        Rect Divided(Rect box) => new(box.Min / scale, box.Max / scale);
    }

    public Silhouette Above(float line) =>
        new(Above(All, line), Above(Body, line), Above(Dress, line), Above(Head, line), Above(Face, line));

    /// <summary>How much another in front hides: of a person, only the face counts.</summary>
    public float ShareUnder(in Silhouette other) => FaceOrBody.ShareUnder(other.Dress) + FaceOrBody.ShareUnder(other.Head);

    static Silhouette Of(IPerson person, Node body, Rect all)
    {
        var foot = ((PlaysetObject)person).Footprint;
        var head = person.Head.DrawnBounds()?.Rect ?? default;
        return new(
            all.Including(head),
            new(all.Min with { X = foot.Min.X }, all.Max with { X = foot.Max.X }),
            BoxOf(body, float.PositiveInfinity, except: person.Head) ?? all,
            head,
            person.Face.DrawnBounds()?.Rect ?? default);
    }

    static Rect Above(Rect box, float line) => box with { Min = box.Min with { Y = MathF.Max(box.Min.Y, line) } };

    static Rect? BoxOf(Node node, float nearerThan, Node? except = null)
    {
        Rect? box = null;
        foreach (var component in node.Components)
            if (component is Renderer { Bounds.Rect: var drawn } renderer && IsSeen(renderer, nearerThan))
                box = box?.Including(drawn) ?? drawn;
        foreach (var part in node.Children)
            if (part.Active && part != except && !IsLoad(part) && BoxOf(part, nearerThan, except) is { } below)
                box = box?.Including(below) ?? below;
        return box;
    }
}
