using static Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Creator;

/// <summary>A live picture in a frame: a figure, a part of one, a hat or mask, or a plain drawing.</summary>
public sealed class AvatarPicture : Component
{
    const float RoomAroundDrawings = 0.3f, MostEnlarged = 1.8f;
    const float RoomAboveFigures = 0.6f, RoomAboveHats = 0.1f, RoomBelowFigures = 0.25f;

    /// <summary>In a picture lower than this, the sign beside a figure shrinks.</summary>
    const float HeightForSigns = 3f;

    static readonly Vector2 PlaceOfSigns = new(0.33f, -0.44f); // In shares of the size.

    /// <summary>The shape to which the picture is cut.</summary>
    [Authored] public Renderer Frame = null!;

    [Authored] public Vector2 Size = Vector2.One;
    [Authored] public SvgMeshInterface Thumbnail = null!;

    /// <summary>Holds a hat or mask that is shown by itself.</summary>
    [Authored] public Node Pivot = null!;

    AvatarMannequin? mannequin;
    AvatarItem? item;
    Stencil stencil = new();

    static MannequinPool Pool => AvatarInterfaceManager.Instance.MannequinPool;

    static AvatarItemCache Cache => AvatarInterfaceManager.Instance.ItemCache;

    /// <summary>The look of the figure in it; null while it shows none.</summary>
    public CharacterFeatureSet? Look => mannequin?.CharacterPartHelper.FeatureSet;

    /// <summary>Has the frame mark the stencil for this test, which holds for all that is shown from now on.</summary>
    public void UpdateStencilProperties(Stencil test)
    {
        const int notOwn = CreatorStencils.PaletteBit;
        Thumbnail.Stencil = stencil = test;
        Frame.Stencil = new(StencilUse.Writes, Reference: test.Reference & ~notOwn, WriteMask: test.ReadMask & ~notOwn);
    }

    /// <summary>For a frame that can be stretched.</summary>
    public void SetSize(Vector2 size)
    {
        Size = size;
        Frame.Node.Need<NineSliceSVGMesh>().ResizeMeshLocal(Rect.Around(Vector2.Zero, size));
    }

    /// <param name="roomFor">A height to fit in place of its own, so that figures in several pictures can be compared.</param>
    public void ShowFigure(CharacterFeatureSet look, float? roomFor = null)
    {
        var figure = Dress(look, showHat: true, showMask: true);
        var hat = figure.HeightWithHat - figure.Height;
        var top = MathF.Max(roomFor ?? 0f, figure.Height) + MathF.Max(RoomAboveFigures, hat + RoomAboveHats);
        Fit(figure.Node, new(new(-1f, -RoomBelowFigures), new(1f, top)));
    }

    /// <summary>Stands a drawing at the feet of the figure that is shown.</summary>
    public void ShowSign(Drawing sign)
    {
        Thumbnail.SetMesh(sign);
        Thumbnail.Node.LocalScaleXY = new(MathF.Min(1f, Size.Y / HeightForSigns));
        Thumbnail.Node.LocalXY = Size * PlaceOfSigns;
    }

    /// <summary>Shows the part of the figure where the category is, without the headwear that would hide it.</summary>
    public void ShowFeature(CharacterFeatureSet look, CharacterFeatureCategoryEnum category)
    {
        var showsHead = category != Clothes && !category.IsLimb();
        var figure = Dress(look,
            showHat: showsHead && ShouldCategoryPreviewButtonsShowHats(category),
            showMask: showsHead && ShouldCategoryPreviewButtonsShowMasks(category));
        figure.Head.Active = showsHead;
        Fit(figure.Node, figure.GetBoundsForFeatureCategory(category));
    }

    /// <summary>Shows one drawing in the middle, as large as there is room for it.</summary>
    /// <param name="skin">For a limb.</param>
    public void ShowDrawing(Drawing drawing, Color? skin = null)
    {
        Clear();
        Thumbnail.SetMesh(drawing);
        if (skin is { } color) Thumbnail.SetAlternateColor(color, UserType.Skin);
        FitItemBounds(Thumbnail.Node, drawing.GetMesh().Bounds.Rect);
    }

    /// <summary>Shows a hat or mask in the middle, as large as there is room for it.</summary>
    public void ShowItem(CharacterFeatureItemAsset asset)
    {
        if (item is null) Clear();
        item = Cache.UpdatedAvatarItem(asset, item, Pivot)!;
        item.UpdateMasking(stencil);
        FitItemBounds(Pivot, item.LocalBounds);
    }

    /// <summary>Gives its figure back to the pool, and its item to the cache.</summary>
    public void Clear()
    {
        item = Cache.UpdatedAvatarItem(null, item, Pivot);
        Pool.RecycleObject(mannequin);
        mannequin = null;
        Thumbnail.ResetMesh();
    }

    static bool ShouldCategoryPreviewButtonsShowHats(CharacterFeatureCategoryEnum category) => category != Hair;

    // The categories up to NoseAccessory are the face's, with hair and beard.
    static bool ShouldCategoryPreviewButtonsShowMasks(CharacterFeatureCategoryEnum category) =>
        category is not (<= NoseAccessory or Ears or EarsAccessory);

    AvatarMannequin Dress(CharacterFeatureSet look, bool showHat, bool showMask)
    {
        if (mannequin is null) Clear();
        mannequin ??= Pool.AcquireObject(Node);
        Thumbnail.ResetMesh();
        mannequin.Show(look, showHat, showMask);
        mannequin.UpdateMasking(stencil);
        return mannequin;
    }

    void FitItemBounds(Node shown, Rect drawn) =>
        Fit(shown, Rect.Around(drawn.Center, Vector2.Max(drawn.Size + new Vector2(RoomAroundDrawings), Size / MostEnlarged)));

    void Fit(Node shown, Rect part)
    {
        var scale = MathF.Min(Size.X / part.Width, Size.Y / part.Height);
        shown.LocalScaleXY = new(scale);
        shown.LocalXY = -part.Center * scale;
    }
}
