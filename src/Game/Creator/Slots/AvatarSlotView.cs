namespace Quarn.Creator;

/// <summary>One slot: a hole in the floor, out of which its figure rises when it has the focus.</summary>
public sealed class AvatarSlotView : VornButton
{
    public const float MannequinScale = 1.4f;
    public const float ShowHideMannequinDuration = 0.25f;

    /// <summary>How much of a figure's height is in the hole while the slot has no focus.</summary>
    const float SunkShare = 0.3f;

    /// <summary>The figure is cut off this far below the hole's middle, behind the front of its rim.</summary>
    const float CutDepth = 0.3f;

    /// <summary>At the hole's middle. It carries all that is drawn.</summary>
    [Authored] public Node FloopHole = null!;

    [Authored] public Node MannequinAnchor = null!;
    [Authored] public Node EmptyOutline = null!;

    /// <summary>The platform under the feet, which fills the hole once it has risen.</summary>
    [Authored] public Node Floople = null!;

    [Authored] public VornButton PlusSign = null!;
    [Authored] public Node PlusSignSparkles = null!;
    [Authored] public Template DeleteCharacterPoof = null!;

    AvatarSlotsController slots = null!;
    AvatarMannequin? mannequin;
    int slot;
    float risen;
    bool isVisible = true;

    /// <summary>Where the feet of its figure are, in the world.</summary>
    public Vector2 AvatarPosition => FloopHole.Position2D;

    [Reported] public bool ShowsFigure => mannequin is not null;

    [Reported] public bool ShowsPlusSign => PlusSign.WantsTouches;

    [Reported] public bool HasFocus => slots.FocusedSlot == slot;

    static MannequinPool Pool => AvatarInterfaceManager.Instance.MannequinPool;

    bool IsOnScreen => Rect.WorldRect.Overlaps(AvatarInterfaceManager.ScreenWorldRect);

    public void Initialize(AvatarSlotsController controller, int index)
    {
        slots = controller;
        slot = index;
        Node.Name = $"Slot{index}";
        Tapped += () => slots.SelectSlot(slot, forceSelect: false);
        PlusSign.Tapped += () => slots.SelectSlot(slot, forceSelect: true);
    }

    /// <summary>A slot is hidden while its figure is on the stage. It comes back with the figure risen.</summary>
    public void SetVisible(bool visible)
    {
        isVisible = visible;
        if (visible) risen = 1f;
        RefreshMannequin();
    }

    public void SetPlusSignVisible(bool visible)
    {
        PlusSign.Node.Need<AnimateShowHide>().ShouldBeVisible = visible;
        PlusSign.WantsTouches = visible;
        PlusSignSparkles.Active = visible;
    }

    public void PuffAway() => mannequin?.Puff(DeleteCharacterPoof);

    public override void Update(float dt)
    {
        base.Update(dt);

        // A figure that is about to step onto the stage stays up.
        var isUp = HasFocus || (risen > 0f && AvatarInterfaceManager.Instance.IsTransitioning);
        risen = Maths.MoveTowards(risen, isUp ? 1f : 0f, dt / ShowHideMannequinDuration);
        RefreshMannequin();
    }

    // Only a slot on the screen takes a figure from the pool.
    void RefreshMannequin()
    {
        FloopHole.Active = isVisible && IsOnScreen;
        if (!FloopHole.Active || !slots.IsOccupied(slot)) ReturnMannequin();
        else mannequin ??= TakeMannequin();
        if (!FloopHole.Active) return;

        var height = Ease.QuadInOut.At(risen);
        EmptyOutline.Active = mannequin is null;
        Floople.LocalScaleXY = new(height);
        if (mannequin is null) return;

        MannequinAnchor.LocalY = (height - 1f) * SunkShare * mannequin.Height * MannequinScale;
        mannequin.UpdateMasking(new(), cutBelow: FloopHole.Y - CutDepth);
    }

    AvatarMannequin TakeMannequin()
    {
        var avatar = slots.FeatureSet(slot)!.Value;
        avatar.ApplyCurrentOverrides();

        var taken = Pool.AcquireObject(MannequinAnchor);
        taken.Node.LocalScaleXY = new(MannequinScale);
        taken.Show(avatar.CharacterFeatureSet);
        return taken;
    }

    void ReturnMannequin()
    {
        if (mannequin is null) return;

        Pool.RecycleObject(mannequin);
        mannequin = null;
    }
}
