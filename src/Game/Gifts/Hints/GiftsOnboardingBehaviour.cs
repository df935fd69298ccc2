using Quarn.Navigation;

namespace Quarn.Gifts;

/// <summary>The bubble over the gift machine's button, for a child who has had few gifts. A tap or a claim hides it.</summary>
public sealed class GiftsOnboardingBehaviour : Component
{
    const float ShowHideDuration = 0.3f;
    const float SecondsBeforeShowing = 1f;
    const float SecondsBetweenBops = 3f;

    Routine? boppingAnimation;

    protected override void Created() => Node.Need<TouchInputParser>().OnRelease += (_, _) => Hide();

    protected override void TurnedOn() => GiftSerializationManager.Instance.OnReceiveGift += Hide;

    protected override void Start()
    {
        if (Onboarding.ShouldShowGiftTooltip)
        {
            boppingAnimation = Run(ShowAndBop());
            return;
        }

        Node.GetInParents<HasPendingGiftsToggle>()?.On = false;
        Node.Active = false;
    }

    protected override void TurnedOff()
    {
        boppingAnimation?.Stop();
        GiftSerializationManager.Instance.OnReceiveGift -= Hide;
    }

    IEnumerator<Wait> ShowAndBop()
    {
        Node.LocalScaleXY = Vector2.Zero;
        while (LoadingManager.IsLoadingScreenVisible) yield return Wait.NextStep;
        yield return Wait.Seconds(SecondsBeforeShowing);

        Node.TweenScale(Vector3.One, ShowHideDuration).With(Ease.BackOut);
        var bop = Node.Parent!.Need<ClipAnimation>(); // A clip and not a tween, which would be garbage every time.
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenBops);
            bop.Play();
        }
    }

    void Hide()
    {
        boppingAnimation?.Stop();
        Node.Need<TouchInputParser>().On = false;
        Node.TweenScale(Vector3.UnitZ, ShowHideDuration).With(Ease.BackIn);
    }
}
