namespace Quarn.Locations;

// The crystal in the cave: while it is on, the cave is lit and its treasures are in view.
public sealed partial class WaterfallPuzzle
{
    /// <summary>A treasure, which comes and goes with the crystal until it is first touched.</summary>
    public sealed class HiddenEntity
    {
        [Authored] public ThingReference Thing = null!;

        /// <summary>Its local y while it is shown.</summary>
        [Authored] public float VisibleYPosition;

        [Authored] public bool PlayParticlesOnReveal = true;
    }

    const float HidingDepth = 30f;
    const float SecondsBetweenLooks = 0.1f;

    [Authored] public TouchInputParser CrystalTouchInputParser = null!;

    /// <summary>Its clip must call <see cref="TurnOnCrystalLight"/>.</summary>
    [Authored] public ClipAnimation ActivateCrystalAnimation = null!;

    // These three are switched along with the crystal.
    [Authored] public SceneObject CaveBack = null!, CaveFront = null!;
    [Authored] public SceneLamp CaveLight = null!;

    [Authored] public HiddenEntity[] HiddenEntities = [];
    [Authored] public ParticleSystem FullScreenFairyDust = null!, FullScreenSparkles = null!, CrystalExplosion = null!;
    [Authored] public PlayRandomClip Audio_CrystalTurnOn = new(), Audio_CrystalTurnOff = new(), Audio_CrystalOnAmbience = new();

    /// <summary>Seconds of silence between two sounds of the lit crystal.</summary>
    [Authored] public float AmbienceIntervalMin = 4f, AmbienceIntervalMax = 9f;

    bool crystalInTransition;

    [Reported] public bool CrystalActive { get; internal set; }

    /// <summary>The treasures that were untouched at the last save, by their index in <see cref="HiddenEntities"/>.</summary>
    internal Dictionary<int, IDcomponent?> SavedHiddenIds { get; } = [];

    [Operation]
    public void TurnOnCrystalLight() => ShowCave(true, silently: false);

    /// <summary>Null once the treasure has been touched, or while it is not in the cave.</summary>
    internal PlaysetObject? FindUntouched(int index)
    {
        var saved = SavedHiddenIds.TryGetValue(index, out var id) ? OvraSerialization.Instance.FindInPlay(id) : null;
        return (saved ?? HiddenEntities[index].Thing.FindInPlay()) is PlaysetObject { Touched: false } thing
            && thing.Node.IsWithin(Node) ? thing : null;
    }

    void OnCrystalTouched(Touch touch, bool insideTouchArea)
    {
        if (crystalInTransition) return;

        if (CrystalActive) ShowCrystal(false, silently: false);
        else Run(WakeCrystal());
    }

    IEnumerator<Wait> WakeCrystal()
    {
        crystalInTransition = true;
        try
        {
            SwitchFairyDust(true);
            Audio_CrystalTurnOn.Play();
            CrystalExplosion.Play();
            ActivateCrystalAnimation.Play();
            while (ActivateCrystalAnimation.IsPlaying) yield return Wait.NextStep;

            CrystalActive = true;
        }
        finally
        {
            crystalInTransition = false;
        }
    }

    void ShowCrystal(bool on, bool silently)
    {
        if (!on && !silently) Audio_CrystalTurnOff.Play();
        SwitchFairyDust(on);
        ShowCave(on, silently);
        CrystalActive = on;
    }

    void SwitchFairyDust(bool on)
    {
        foreach (var dust in (ReadOnlySpan<ParticleSystem>)[FullScreenFairyDust, FullScreenSparkles])
        {
            if (on) dust.Play();
            else dust.Stop();
        }
    }

    void ShowCave(bool isLit, bool silently)
    {
        CaveBack.Tappable.SetOn(isLit, silently);
        CaveFront.Tappable.SetOn(isLit, silently);
        CaveLight.Tappable.SetOn(isLit, silently);
        ShowHiddenEntities(isLit, silently || Place.IsSettling);
    }

    void ShowHiddenEntities(bool show, bool silently)
    {
        var package = ResourcePackageForest.Instance;
        for (var i = 0; i < HiddenEntities.Length; i++)
        {
            if (FindUntouched(i) is not { } thing) continue;

            var entity = HiddenEntities[i];
            thing.Node.LocalXY = thing.Node.LocalXY with { Y = entity.VisibleYPosition };
            if (!silently && entity.PlayParticlesOnReveal) package?.Pfx_MysteryPoofOnceBig?.BurstAt(thing.Footprint.Center);
            if (!show) thing.Node.LocalXY -= new Vector2(0f, HidingDepth);
            else if (thing.Holder is WorldSurface ground && RoomBeside.Near(thing.Node.Position2D, thing, ground) is { } room)
                thing.Node.Position2D = room; // Something may have been put there meanwhile.
        }
        if (silently) return;

        var poof = ResourcePackageGeneral.Instance?.Sfx_Poof;
        AudioManager.Play(poof);
        AudioManager.Play(AudioParams.Create(package?.Sfx_MysterySparkle, delay: poof?.Length ?? 0f));
    }

    IEnumerator<Wait> PlayCrystalAmbience()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (!CrystalActive || Place.IsSettling) continue;

            Audio_CrystalOnAmbience.Play();
            var pause = Game.Random.Range(AmbienceIntervalMin, AmbienceIntervalMax);
            yield return Wait.Seconds(Audio_CrystalOnAmbience.ClipLength + pause);
        }
    }
}
