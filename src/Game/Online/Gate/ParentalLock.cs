namespace Quarn.Online;

/// <summary>The host's gate: asks in words for a two-finger swipe. Any gesture ends it; only the last swipe counts.</summary>
public sealed class ParentalLock : Component, IUpdate
{
    const float SecondsUntilPanelGoes = 0.1f;
    const float SecondsUntilVeilGoes = 0.3f;

    [Authored] public Node Panel = null!;
    [Authored] public LocalizeBestFitText Message = null!;

    /// <summary>The message is tinted by tags, so that the direction can stand out.</summary>
    [Authored] public string PlainColor = "";

    [Authored] public string DirectionColor = "";
    [Authored] public SoundClip? PassSound;
    [Authored] public SoundClip? FailSound;

    readonly TwoFingerSwipes swipes = new();
    Action<bool>? onComplete;
    int startStep;
    bool result;
    bool isHiding;

    /// <summary>From the request for a gate until it has finished hiding.</summary>
    public static bool Visible => Game.State<Slot>().Gate.Exists();

    [Reported] public SwipeDirection Direction { get; private set; }

    /// <summary>While a gate is visible, another request gets neither a gate nor an answer.</summary>
    public static void Show(Action<bool> onComplete)
    {
        if (Visible) return;

        var gate = Bramkit.HostTemplates.Instance.Gate.Instantiate().Need<ParentalLock>();
        gate.onComplete = onComplete;
        Game.State<Slot>().Gate = gate;
    }

    public void Update(float dt)
    {
        if (isHiding) return;

        if (swipes.Follow(World.Input.Touches) is { } swiped) result = swiped == Direction;
        if (HasGestureEnded() || World.Input.WentDown(Key.Escape)) Run(Hide());
    }

    protected override void Created()
    {
        startStep = Game.Time.StepNumber;
        Direction = Game.Random.Pick(Enum.GetValues<SwipeDirection>());
        Message.LocalizationKey = $"parental-lock-direction-{Direction}".ToLowerInvariant();
        Message.Rewrite = text =>
            $"<color={PlainColor}>{string.Format(text, SwitchTo(PlainColor), SwitchTo(DirectionColor))}</color>";

        static string SwitchTo(string color) => $"</color><color={color}>";
    }

    protected override void Removed() => Complete(false);

    // A finger that was down before the gate came does not end it.
    bool HasGestureEnded()
    {
        var hasLifted = false;
        foreach (var touch in World.Input.Touches)
        {
            if (!touch.IsOver) return false;

            hasLifted |= touch.Age < Game.Time.StepNumber - startStep;
        }
        return hasLifted;
    }

    IEnumerator<Wait> Hide()
    {
        isHiding = true;
        AudioManager.Play(result ? PassSound : FailSound);
        yield return Wait.Seconds(SecondsUntilPanelGoes);
        Panel.Active = false;
        yield return Wait.Seconds(SecondsUntilVeilGoes);
        Node.Destroy();
        Complete(result);
    }

    void Complete(bool success)
    {
        var callback = onComplete;
        onComplete = null;
        callback?.Invoke(success);
    }

    sealed class Slot
    {
        public ParentalLock? Gate { get; set; }
    }
}
