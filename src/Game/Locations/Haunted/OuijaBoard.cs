/*
 * Answers a tap with one of three effects: OnTap picks it, and Play runs it as a routine that
 * keeps the touch parser busy, holds the lights for the delay and then updates
 * IsHideTransformHidden. LateUpdate moves the hidden part according to that flag. The earlier
 * states of the lights wait in lightsBefore and are put back after the delay, and also when a save
 * is about to happen.
 */
using static Quarn.Behaviours.TappableObject;

namespace Quarn.Locations;

/// <summary>A spirit board. With its pointer on it, a tap calls a hidden part into view or sends it away again.</summary>
public sealed class OuijaBoard : ObjectTrigger, ILateUpdate, INeedsRest
{
    /// <summary>What follows one tap.</summary>
    public sealed class StateEffect
    {
        /// <summary>The seconds for which the lights are held, before the hidden part moves.</summary>
        [Authored] public float Delay;

        [Authored] public float OwnLightBrightness;
        /// <summary>
        /// When false, the other lights are left alone, and neither the state nor the range below
        /// is read.
        /// </summary>
        [Authored] public bool ShouldSetAllLightsStates;
        [Authored] public StateEnum LightStateToSetTo = StateEnum.Off;

        /// <summary>The least and the most seconds that each light takes to follow. Keep both below the delay.</summary>
        [Authored] public Vector2 LightChangeDelayRange;

        [Authored] public PlayRandomClip Sound = new();
        [Authored] public bool ShouldRevealHideTransform;
        [Authored] public ParticleSystem[] Particles = [];
        [Authored] public Template? ParticlesToSpawnOnTouchedTriggers;

        /// <summary>
        /// Play waits for this to become false before it ends, so a sound or particle system that
        /// keeps playing also keeps the next tap out.
        /// </summary>
        internal bool IsPlayingEffects => Sound.IsPlaying || Array.Exists(Particles, static system => system.IsPlaying);
    }

    static readonly Vector2 HiddenLocalPosition = new(0f, 100f);

    /// <summary>The hidden part. It shows at the local position (0, 0), and is hidden again at every visit.</summary>
    [Authored] public Node HideTransform = null!;

    [Authored] public TouchInputParser TouchParserToLock = null!;
    [Authored] public float OwnLightBrightnessDefault;
    [Authored] public StateEffect EffectOnFail = new(), EffectOnReveal = new(), EffectOnHide = new();

    // Filled only while an effect holds the lights.
    readonly List<(TappableObject Light, StateEnum State)> lightsBefore = [];
    Routine? running;

    [Reported] public bool IsHideTransformHidden { get; private set; } = true;

    [Reported] public bool CanBeTapped => running is not { IsRunning: true };

    /// <summary>
    /// The list is emptied once the lights are back, so the board can be at rest while sounds and
    /// particles still play.
    /// </summary>
    bool INeedsRest.IsAtRest => lightsBefore.Count == 0;

    Item Board => field ??= Node.Need<Item>();

    // In every step, because a load puts the part where it was saved.
    public void LateUpdate(float dt)
    {
        Board.Tappable.State = IsHideTransformHidden ? StateEnum.On : StateEnum.Off;
        var place = IsHideTransformHidden ? HiddenLocalPosition : Vector2.Zero;
        // The check runs in every step, but the board is restacked only when the part has to move.
        if (HideTransform.LocalXY == place) return;

        HideTransform.LocalXY = place;
        Board.Restack();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Board.StatelessTappable.OnTapped += OnTap;
        OvraSerialization.Instance.GoingToSaveWorld += ResetAllLightStates;
        SetOwnLight(OwnLightBrightnessDefault);
        IsHideTransformHidden = true;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Board.StatelessTappable.OnTapped -= OnTap;
        OvraSerialization.Instance.GoingToSaveWorld -= ResetAllLightStates;
        running?.Stop();
    }

    /// <summary>
    /// Something must touch this trigger, or another trigger with the same ID must be found among
    /// the children, inactive ones included. The search may return the board itself, hence the
    /// comparison.
    /// </summary>
    bool CanHideOrReveal() => CurrentTriggersTouched.Count > 0
        || Node.GetAllInChildren<ObjectTrigger>(includeInactive: true).Exists(other => other != this && other.ID == ID);

    void OnTap()
    {
        if (!CanBeTapped) return;

        var effect = !CanHideOrReveal() ? EffectOnFail : IsHideTransformHidden ? EffectOnReveal : EffectOnHide;
        running = Run(Play(effect));
    }

    IEnumerator<Wait> Play(StateEffect effect)
    {
        TouchParserToLock.SetTouchBusy(this, true);
        try
        {
            if (effect.ShouldSetAllLightsStates) SetAllLights(effect);
            PlayEffects(effect);
            SetOwnLight(effect.OwnLightBrightness);
            yield return Wait.Seconds(effect.Delay);

            SetOwnLight(OwnLightBrightnessDefault);
            // A failed tap leaves the part as it is, whatever its effect says; otherwise the flag
            // of the effect decides.
            if (effect != EffectOnFail) IsHideTransformHidden = !effect.ShouldRevealHideTransform;
            ResetAllLightStates(pauseSaving: false);
            lightsBefore.Clear();
            yield return Wait.While(() => effect.IsPlayingEffects);
        }
        finally
        {
            // Also empties the list when the routine ends before the delay is over, or IsAtRest
            // would stay false.
            lightsBefore.Clear();
            TouchParserToLock.SetTouchBusy(this, false);
        }
    }

    void PlayEffects(StateEffect effect)
    {
        effect.Sound.PlayAt(Node);
        foreach (var system in effect.Particles) system.Play();
        foreach (var trigger in CurrentTriggersTouched)
            if (trigger.Node.Get<PlaysetObject>()?.ScaleComponent.ScaleTransform is { } body)
                Makeover.Show(effect.ParticlesToSpawnOnTouchedTriggers, body);
    }

    void SetOwnLight(float brightness) => Board.LightComponent?.Brightness = brightness;

    void SetAllLights(StateEffect effect)
    {
        // Must come first, or the list could record the states that the effect sets instead of the
        // earlier ones.
        CacheLightStates();
        LightController.SetAllLightsStates(effect.LightStateToSetTo, alsoSetConstantLights: false, effect.LightChangeDelayRange);
    }

    void CacheLightStates()
    {
        LightController.CacheAllLights();
        foreach (var lamp in LightController.AllLamps) lightsBefore.Add((lamp.Tappable, lamp.Tappable.State));
        foreach (var item in LightController.AllItemsLights) lightsBefore.Add((item.Tappable, item.Tappable.State));
    }

    /// <summary>
    /// Leaves the list filled, because a save can call this in the middle of an effect, and the end
    /// of the delay then calls it again. Lights that are disabled or whose owner is gone are
    /// skipped.
    /// </summary>
    void ResetAllLightStates(bool pauseSaving)
    {
        foreach (var (light, state) in lightsBefore)
            if (light.IsEnabled && light.Owner.Exists()) light.SetState(state, silently: true, remotely: true);
    }
}
