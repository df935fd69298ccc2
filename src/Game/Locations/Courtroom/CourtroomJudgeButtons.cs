/*
 * Runs a verdict as a small state machine in Phase. A tap darkens the place and starts the gavel
 * film; its end starts the film of the outcome, and the end of that one puts the lamps back and
 * returns the TV to its looping default film. If the TV is hidden, at the tap or later, a timer in
 * Update takes the place of the films. The earlier states of the lamps are kept in lampStates from
 * the tap until the verdict ends or the world is saved.
 */
namespace Quarn.Locations;

/// <summary>Gives a verdict: the lamps go out, a red or blue one lights, and the TV shows the gavel and the outcome.</summary>
public sealed class CourtroomJudgeButtons : Component, IUpdate, IChecksContent, INeedsRest
{
    public enum OutcomeEnum { None = -1, Red = 0, Blue = 1 }

    public enum PhaseEnum { Idle, GavelFilm, OutcomeFilm, WithoutFilm }

    /// <summary>While the TV is hidden, a verdict lasts for the sum of these two, in seconds.</summary>
    [Authored] public float NoVideoJudgementTime = 3f, NoVideoPostJudgementTime = 2f;

    [Authored] public TvAnimation TV = null!;
    [Authored] public EffectObject ButtonRed = null!, ButtonBlue = null!;
    [Authored] public EffectObject LampRed = null!, LampBlue = null!;
    [Authored] public Film VideoPathDefault = null!, VideoPathGavel = null!, VideoPathRed = null!, VideoPathBlue = null!;

    /// <summary>The place's lamps as they were before the verdict; null while they are not darkened.</summary>
    Dictionary<SceneLamp, bool>? lampStates;

    float timeWaited;

    [Reported] public OutcomeEnum Outcome { get; private set; } = OutcomeEnum.None;

    [Reported] public PhaseEnum Phase { get; private set; }

    bool INeedsRest.IsAtRest => lampStates is null;

    bool IsTvShown => TV.Node.ActiveInTree;

    public void CheckContent(Action<string> complain)
    {
        object?[] needed =
            [TV, ButtonRed, ButtonBlue, LampRed, LampBlue, VideoPathDefault, VideoPathGavel, VideoPathRed, VideoPathBlue];
        if (needed.Contains(null)) complain("A verdict needs its TV, both buttons, both lamps and all four films.");
    }

    protected override void TurnedOn()
    {
        TV.MediaPlayer.Ended += OnVideoEnd;
        ButtonRed.StatelessTappable.OnTapped += OnButtonRedTap;
        ButtonBlue.StatelessTappable.OnTapped += OnButtonBlueTap;
        OvraSerialization.Instance.GoingToSaveWorld += OnWillSaveWorld;
    }

    public void Update(float dt)
    {
        // Hiding the TV during a film hands over to the timer, which begins at zero: with the
        // default times the verdict then lasts about 5 more seconds.
        if (Phase is PhaseEnum.GavelFilm or PhaseEnum.OutcomeFilm && !IsTvShown) WaitWithoutFilm();
        if (Phase != PhaseEnum.WithoutFilm) return;

        timeWaited += dt;
        if (timeWaited > NoVideoJudgementTime + NoVideoPostJudgementTime) EndVerdict();
    }

    protected override void TurnedOff()
    {
        TV.MediaPlayer.Ended -= OnVideoEnd;
        ButtonRed.StatelessTappable.OnTapped -= OnButtonRedTap;
        ButtonBlue.StatelessTappable.OnTapped -= OnButtonBlueTap;
        OvraSerialization.Instance.GoingToSaveWorld -= OnWillSaveWorld;
    }

    void OnButtonRedTap() => OnButtonTap(OutcomeEnum.Red, otherButton: ButtonBlue);

    void OnButtonBlueTap() => OnButtonTap(OutcomeEnum.Blue, otherButton: ButtonRed);

    void OnButtonTap(OutcomeEnum outcome, EffectObject otherButton)
    {
        Outcome = outcome;
        // A tap during a verdict keeps the first record; a new one would take the darkened lamps
        // for their normal state.
        lampStates ??= Game.Scenes.FindAll<SceneLamp>().ToDictionary(lamp => lamp, lamp => lamp.Tappable.IsOn);
        foreach (var lamp in lampStates.Keys) lamp.Tappable.TurnOff(silently: true, remotely: true);
        LampRed.Tappable.SetOn(outcome == OutcomeEnum.Red, silently: true);
        LampBlue.Tappable.SetOn(outcome == OutcomeEnum.Blue, silently: true);
        otherButton.StatelessTappable.TapSounds.Stop();

        if (IsTvShown) PlayOnce(VideoPathGavel, PhaseEnum.GavelFilm);
        else WaitWithoutFilm();
    }

    void OnVideoEnd()
    {
        // The phase tells which film has ended. In the other phases, as when the default film
        // ends, nothing happens.
        if (Phase == PhaseEnum.GavelFilm)
        {
            PlayOnce(Outcome == OutcomeEnum.Blue ? VideoPathBlue : VideoPathRed, PhaseEnum.OutcomeFilm);
        }
        else if (Phase == PhaseEnum.OutcomeFilm)
        {
            // PlayOnce has switched looping off, so it is put back for the default film.
            TV.MediaPlayer.Loop = true;
            TV.PlayDisc(VideoPathDefault, playSound: true);
            EndVerdict();
        }
    }

    void PlayOnce(Film film, PhaseEnum phase)
    {
        Phase = phase;
        TV.MediaPlayer.Stop(); // Or a film that is playing already would not begin again.
        TV.MediaPlayer.Loop = false;
        TV.PlayDisc(film, playSound: false);
    }

    void WaitWithoutFilm()
    {
        Phase = PhaseEnum.WithoutFilm;
        timeWaited = 0f;
    }

    void EndVerdict()
    {
        Phase = PhaseEnum.Idle;
        ResetAllLamps();
    }

    /// <summary>
    /// The save gets the normal lighting. Phase stays as it is, so a film or the timer goes on, and
    /// EndVerdict later finds no lamps to restore unless a new tap has darkened them again.
    /// </summary>
    void OnWillSaveWorld(bool pauseSaving) => ResetAllLamps();

    void ResetAllLamps()
    {
        if (lampStates is null) return;

        foreach (var (lamp, wasOn) in lampStates) lamp.Tappable.SetOn(wasOn, silently: true, remotely: true);
        LampRed.Tappable.TurnOff(silently: true, remotely: true);
        LampBlue.Tappable.TurnOff(silently: true, remotely: true);
        lampStates = null;
    }
}
