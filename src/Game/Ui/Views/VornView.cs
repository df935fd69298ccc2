namespace Quarn.Ui;

/// <summary>A rectangle, its node's collision area, that keeps its place in its parent view or on the screen.</summary>
/// <remarks>The node lies on the rectangle's anchor point. Layout sets its x and y; its z is the author's.</remarks>
public partial class VornView : Component, IUpdate, IChecksContent
{
    [Authored] public TextAnchor Anchor = TextAnchor.MiddleCenter;

    [Authored] public bool ShouldAlwaysPassHitTest;

    /// <summary>The view can be touched also where it sticks out of the views above it.</summary>
    [Authored] public bool AcceptsHitsOutsideParent;

    [Authored] Vector2 uiPosition;

    readonly List<VornView> childViews = [];
    VornView? parentView;
    int? childrenListedAt;

    /// <summary>Holds for the views below it too, down to one that accepts hits outside its parent.</summary>
    public bool RejectsAllTouches { get; set; }

    public CollisionArea Rect => field ??= Node.Need<CollisionArea>();

    /// <summary>The size of its rectangle, in its own units.</summary>
    public Vector2 Size
    {
        get => Rect.GetLocalSize();
        set
        {
            var corner = -value * Anchor.Normalized;
            Rect.BoxTestRect = new(corner, corner + value);
        }
    }

    /// <summary>The size in the parent's units.</summary>
    public Vector2 ScaledSize => Size * Vector2.Abs(LayoutScale);

    /// <summary>The scale by which its neighbours make room for it.</summary>
    internal virtual Vector2 LayoutScale => Node.LocalScaleXY;

    public VornLayoutGroup? LayoutGroup => Node.Get<VornLayoutGroup>() is { IsLive: true } group ? group : null;

    public virtual void CheckContent(Action<string> complain)
    {
        if (Node.Get<CollisionArea>() is not { TestType: AreaTestType.Box })
            complain($"A {GetType().Name} needs a CollisionArea with a box on the same node.");
    }

    /// <summary>Null for a root view.</summary>
    public VornView? GetParentView() => parentView;

    public VornView FindRootView() => parentView?.FindRootView() ?? this;

    /// <summary>The live ones, in the order of their nodes.</summary>
    public ListView<VornView> GetChildViews()
    {
        if (childrenListedAt != World.TreeVersion) UpdateHierarchy();
        return new(childViews);
    }

    /// <summary>The camera of the view's canvas; outside a canvas, the main one.</summary>
    public Camera? GetViewportCamera() => Node.GetInParents<Canvas>()?.Camera ?? Game.MainCamera;

    /// <summary>From an anchor point of the parent, or of the screen, to the same point of this view.</summary>
    public Vector2 GetUIPosition() => uiPosition;

    public void SetUIPosition(Vector2 position)
    {
        uiPosition = position;
        Reposition();
    }

    public void SetUIPositionX(float x) => SetUIPosition(uiPosition with { X = x });

    public void SetUIPositionY(float y) => SetUIPosition(uiPosition with { Y = y });

    /// <summary>Where its node lies at a UI position of zero, in the space of the node's parent.</summary>
    public Vector2 GetLocalAnchorPosition()
    {
        if (parentView is not null) return Anchor.PointOf(parentView.Rect.LocalRect);

        return GetViewportCamera() is { } camera ? ToLocal(camera.ScreenToWorld(Anchor.PointOf(UsableScreen))) : default;
    }

    public Vector2 TransformUIToLocalPosition(Vector2 position) => GetLocalAnchorPosition() + position;

    public Vector2 TransformLocalToUIPosition(Vector2 local) => local - GetLocalAnchorPosition();

    public Vector2 TransformUIToWorldPosition(Vector2 position)
    {
        var local = TransformUIToLocalPosition(position);
        return Node.Parent?.PointToWorld(local) ?? local;
    }

    public Vector2 TransformWorldToUIPosition(Vector2 world) => TransformLocalToUIPosition(ToLocal(world));

    /// <summary>The point of the world that this view's camera shows there.</summary>
    public Vector2 TransformTouchPosition(Vector2 screenPosition) =>
        GetViewportCamera()?.ScreenToWorld(screenPosition) ?? default;

    public virtual bool HitTestScreenPosition(Vector2 screenPosition) =>
        ShouldAlwaysPassHitTest || Rect.Contains(TransformTouchPosition(screenPosition));

    /// <summary>The view's node becomes a direct child of the parent's, and stays where it is until the next layout.</summary>
    public void SetParentView(VornView? parent)
    {
        if (parent is not null) Node.SetParent(parent.Node);
        else if (Node.Parent?.GetInParents<VornView>() is not null) Node.SetParent(Node.GetInParents<Canvas>()?.Node);
        if (parent == parentView) return;

        parentView = parent;
        previousParentViewSize = parent?.Size ?? default;
    }

    /// <summary>Takes note of changes in the tree of nodes now, rather than in the next step.</summary>
    public virtual void UpdateHierarchy()
    {
        UpdateParentView();
        childrenListedAt = World.TreeVersion;
        childViews.Clear();
        foreach (var child in Node.Children)
        {
            if (child.Get<VornView>() is not { IsLive: true } view) continue;

            view.UpdateParentView();
            childViews.Add(view);
        }
    }

    public virtual void Update(float dt) => UpdateParentView();

    protected override void Created() => UpdateParentView();

    protected override void TurnedOn()
    {
        UpdateParentView();
        parentView?.childrenListedAt = null;
        VornUIManager.Instance.AddView(this);
    }

    protected override void Start() => ApplyAspectOverrides();

    protected override void TurnedOff()
    {
        parentView?.childrenListedAt = null;
        VornUIManager.Existing?.RemoveView(this);
    }

    void UpdateParentView()
    {
        if (parentView is null || parentView.Node != Node.Parent) SetParentView(Node.Parent?.GetInParents<VornView>());
    }

    Vector2 ToLocal(Vector2 world) => Node.Parent?.PointToLocal(world) ?? world;
}
