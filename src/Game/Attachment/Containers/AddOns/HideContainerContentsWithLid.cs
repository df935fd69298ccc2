namespace Quarn.Attachment;

/// <summary>
/// Shrinks a part away when an item lands in a container, and grows it back when any item is taken out: for a moment only,
/// if others are left inside.
/// </summary>
public sealed class HideContainerContentsWithLid : Component, IUpdate
{
    const float Gone = 0.01f;

    [Authored] public Container ActivationContainer = null!;
    [Authored] public Node AffectedObject = null!;

    /// <summary>The seconds that shrinking or growing takes.</summary>
    [Authored] public float Time = 0.125f;

    float fromScale, toScale;
    float scaleTimer = 1f;

    [Reported] public bool IsHidden => toScale == Gone;

    public void Update(float dt)
    {
        if (scaleTimer >= 1f) return;

        scaleTimer = MathF.Min(scaleTimer + dt / Time, 1f);
        AffectedObject.LocalScaleXY = new(float.Lerp(fromScale, toScale, scaleTimer));
        if (scaleTimer == 1f && !IsHidden && ActivationContainer.Contents.Any()) ScaleTo(Gone);
    }

    protected override void TurnedOn()
    {
        ActivationContainer.OnObjectLandedOnThis += OnAttach;
        ActivationContainer.OnRemoveContent += OnDetach;
        ActivationContainer.DepthSorting.OnAttachPost += HideIfLoaded;
    }

    protected override void TurnedOff()
    {
        ActivationContainer.OnObjectLandedOnThis -= OnAttach;
        ActivationContainer.OnRemoveContent -= OnDetach;
        ActivationContainer.DepthSorting.OnAttachPost -= HideIfLoaded;
    }

    void OnAttach(ComponentContainer thing) => ScaleTo(Gone);

    void OnDetach(ComponentContainer thing) => ScaleTo(1f);

    // A loaded item is there without having landed.
    void HideIfLoaded(ComponentContainer thing)
    {
        if (!thing.IsLoading) return;

        AffectedObject.LocalScaleXY = new(Gone);
        ScaleTo(Gone);
    }

    void ScaleTo(float scale)
    {
        fromScale = AffectedObject.LocalScaleY;
        toScale = scale;
        scaleTimer = 0f;
    }
}
