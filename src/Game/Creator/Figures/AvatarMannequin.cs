using static Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Creator;

/// <summary>A figure that shows a look and blinks, and does nothing else.</summary>
public sealed class AvatarMannequin : Component, IUpdate
{
    const float SecondsOfSmile = 0.7f;
    const float InFront = -12f;
    const float ReachBesideLimbs = 0.9f;

    static readonly Vector2 RoomAroundParts = new(0.12f);

    [Authored] public Node Head = null!;
    [Authored] public FaceAnimator FaceAnimator = null!;
    [Authored] public Blinking BlinkBehaviour = new();

    List<SvgMeshInterface> meshes = []; // Without those of its hat and mask.
    SVGToleranceLevel tolerance;

    public CharacterPartHelper CharacterPartHelper => field ??= Node.Need<CharacterPartHelper>();

    public CharacterItemHelper CharacterItemHelper => field ??= Node.Need<CharacterItemHelper>();

    /// <summary>From the soles to the crown, in its own units.</summary>
    public float Height => Node.Need<CollisionArea>().LocalRect.Max.Y;

    /// <summary>Up to the tip of a hat that it wears.</summary>
    public float HeightWithHat => CharacterItemHelper.Hat?.GetWorldBounds() is { } hat
        ? MathF.Max(Height, Node.PointToLocal(hat.Max).Y)
        : Height;

    public void Show(CharacterFeatureSet look, bool showHat = true, bool showMask = true)
    {
        CharacterPartHelper.ApplyFeatureSet(look);
        CharacterItemHelper.ApplyItemsFromFeatureSet(look, showHat, showMask);
        CharacterItemHelper.SetSVGTolerance(tolerance);
        foreach (var mesh in meshes) mesh.IsUnlit = true; // Again, for new clothes choose their own lighting.

        var sorter = Node.Need<ComponentContainer>().DepthSorting;
        sorter.Start(); // A new figure has not started yet, and would be drawn unsorted once.
        sorter.CalculateBaseThickness();
    }

    public void SetSVGTolerance(SVGToleranceLevel level)
    {
        tolerance = level;
        foreach (var mesh in meshes) mesh.ToleranceLevel = level;
    }

    /// <summary>Masks it, and cuts it off below a world y.</summary>
    public void UpdateMasking(Stencil stencil, float? cutBelow = null)
    {
        foreach (var mesh in meshes)
        {
            mesh.Stencil = stencil;
            mesh.WaterLine = cutBelow;
        }
        CharacterItemHelper.UpdateMasking(stencil, cutBelow);
    }

    public void Smile() => FaceAnimator.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsOfSmile);

    public void Puff(Template effect) =>
        effect.Instantiate().Position = Node.PointToWorld(new Vector3(0f, Height / 2f, InFront));

    /// <summary>What a picture of a feature of this category shows of the figure, in the figure's own units.</summary>
    public Rect GetBoundsForFeatureCategory(CharacterFeatureCategoryEnum category) => category switch
    {
        Hair => WithParts(OnHead(new(0f, 0.7f), new(2.1f, 1.6f)), BodyPart.HairFront, BodyPart.HairBack),
        Ears or EarsAccessory => OnHead(new(0f, 0.75f), new(2.9f, 2f)),
        Beard => WithParts(OnHead(new(0.05f, 0.3f), new(2.1f)), BodyPart.HairFacialFront, BodyPart.HairFacialBack),
        Eyes or Eyebrows => OnHead(new(0.05f, 0.62f), new(1.4f)),
        Nose or CharacterFeatureCategoryEnum.Mouth => OnHead(new(0.1f, 0.38f), new(1.05f)),
        Clothes => WithParts(Span(-0.15f, Head.LocalY + 0.25f), BodyPart.ShirtFront, BodyPart.ShirtBack),
        _ => OnHead(new(0.05f, 0.56f), new(1.7f, 1.3f)),
    };

    /// <summary>Whether a feature of this category that is let go at this point of the world lands on its part.</summary>
    public bool IsDropTarget(CharacterFeatureCategoryEnum category, Vector2 point) => category switch
    {
        _ when category.Side() != DirectionX.None => AroundLimb(category).Contains(point),
        Clothes or TorsoAccessory => Span(0f, Head.LocalY + 0.3f).Contains(Node.PointToLocal(point)),
        Hair or Hat => OnHead(new(0f, 1.1f), new(2.6f)).Contains(Node.PointToLocal(point)),
        _ => OnHead(new(0f, 0.4f), new(2.4f, 1.4f)).Contains(Node.PointToLocal(point)),
    };

    /// <summary>Whether this point of the world is on or near any part of it.</summary>
    public bool Covers(Vector2 point) => Span(0f, Height + 0.6f).Contains(Node.PointToLocal(point));

    public void Update(float dt)
    {
        if (FaceAnimator.Expression == FaceAnimator.DefaultExpression) BlinkBehaviour.Update();
    }

    protected override void Created()
    {
        meshes = Node.GetAllInChildren<SvgMeshInterface>(includeInactive: true);
        tolerance = meshes[0].ToleranceLevel;

        // It never sits or bends an arm, and a palette would build those poses for every outfit that it scrolls past.
        foreach (var animator in Node.GetAllInChildren<MeshAnimator>(includeInactive: true))
            animator.BuildsFramesAhead = animator.Node.IsWithin(FaceAnimator.Node);
    }

    protected override void TurnedOn() => BlinkBehaviour.Start();

    static Rect Span(float bottom, float top) => new(new(-1.1f, bottom), new(1.1f, top));

    Rect OnHead(Vector2 middle, Vector2 size) => Rect.Around(Head.LocalXY + middle * Head.LocalScaleXY, size * Head.LocalScaleXY);

    // Grows an area until it holds these parts as they are drawn now, with a little room.
    Rect WithParts(Rect area, params ReadOnlySpan<BodyPart> parts)
    {
        foreach (var part in parts)
        {
            if (CharacterPartHelper.Rig[part]?.SvgMeshInterface is not { On: true, Drawing: not null, Bounds.Rect: var drawn })
                continue;

            var (corner, opposite) = (Node.PointToLocal(drawn.Min), Node.PointToLocal(drawn.Max));
            area = area.Including(new Rect(corner - RoomAroundParts, opposite + RoomAroundParts));
        }
        return area;
    }

    // Widened only outwards, so that the two legs stay apart.
    Rect AroundLimb(CharacterFeatureCategoryEnum category)
    {
        var limb = category.IsAccessory() ? category - 1 : category; // What is worn on a limb stands next to it.
        var drawn = CharacterPartHelper.GetPartAnimator(limb)!.SvgMeshInterface.Bounds.Rect;
        var outwards = limb.Side() == DirectionX.Left ? drawn.Min.X - ReachBesideLimbs : drawn.Max.X + ReachBesideLimbs;
        return drawn.Including(new Vector2(outwards, drawn.Min.Y - ReachBesideLimbs));
    }
}
