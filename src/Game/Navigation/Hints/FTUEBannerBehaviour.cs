/*
 * Showing and folding happen in two steps. ShowBanner and FoldBanner only record the wanted state
 * in isFolded, and Update starts the tweens in the frame where isFolded.Update() returns true.
 * Turning the component on puts the banner back to folded and inactive, so a show must be asked
 * for afterwards.
 */
namespace Quarn.Navigation;

/// <summary>A banner that unfolds beside a button. It is a child of the button, and so stays with it.</summary>
public sealed class FTUEBannerBehaviour : Component, IUpdate
{
    [Authored] public Node Banner = null!;
    [Authored] public ParticleSystem? Particles;

    const float SecondsToSettle = 0.05f;
    const float FoldedAngle = 30f;
    const float SecondsToFold = 0.3f;

    Debounce<bool> isFolded = new(SecondsToSettle, true);
    float showDelay;

    public bool IsVisible => !isFolded.Value;

    public void ShowBanner(float delay)
    {
        isFolded.Value = false;
        // Read only when Update starts the unfolding, so a second call before then replaces the
        // delay.
        showDelay = delay;
    }

    public void FoldBanner() => isFolded.Value = true;

    protected override void TurnedOn()
    {
        Banner.Active = false;
        Banner.LocalScaleXY = Vector2.Zero;
        Banner.LocalAngle = FoldedAngle;
        Particles?.Stop();
        isFolded = new(SecondsToSettle, true);
    }

    public void Update(float dt)
    {
        if (!isFolded.Update()) return;

        // A fold under way ends by switching the banner off, so it must be stopped before an
        // unfold begins.
        this.StopTweens();
        if (isFolded.Value) Fold();
        else this.CallAfter(showDelay, Unfold);
    }

    protected override void TurnedOff() => this.StopTweens();

    void Unfold()
    {
        Banner.Active = true;
        TweenWidth(1f, 0.5f).With(Ease.BackOut);
        TweenHeight(1f, 0.45f).With(Ease.BackOut);
        // The angle arrives first, at 0.35 seconds, so the particles start while the width and
        // height are still settling.
        TweenAngle(0f, 0.35f).With(Ease.BackOut).Then(() => Particles?.Play());
    }

    void Fold()
    {
        Particles?.Stop();
        TweenWidth(0f, SecondsToFold).With(Ease.BackIn);
        TweenHeight(0f, SecondsToFold).With(Ease.BackIn);
        TweenAngle(FoldedAngle, SecondsToFold).With(Ease.BackIn).Then(() => Banner.Active = false);
    }

    Tween TweenWidth(float to, float seconds) =>
        this.Tween("width", () => Banner.LocalScaleX, x => Banner.LocalScaleX = x, to, seconds);

    Tween TweenHeight(float to, float seconds) =>
        this.Tween("height", () => Banner.LocalScaleY, y => Banner.LocalScaleY = y, to, seconds);

    /// <summary>
    /// Reads the angle as signed, so that the tween takes the short way: 350 counts as -10 and
    /// turns 10 degrees to reach 0, not 350 back.
    /// </summary>
    Tween TweenAngle(float to, float seconds) =>
        this.Tween("angle", () => Maths.DeltaAngle(0f, Banner.LocalAngle), angle => Banner.LocalAngle = angle, to, seconds);
}
