namespace Quarn.Characters;

/// <summary>A character's sleep: shut eyes, snoring, bubbles, and now and then a dream.</summary>
public sealed class Sleep : VornComponent
{
    internal const float ChanceOfDream = 0.1f;

    const float SnoreVolume = 0.1f, SnoreReach = 30f;
    const float UprightTilt = 11f;

    /// <summary>Degrees by which the pillow props the head up.</summary>
    [Authored] public float PillowTilt = 50f;

    /// <summary>Snores like an adult. Ignored for a baby.</summary>
    [Authored] public bool UseAdultSleepSound;

    /// <summary>The upright node at the head that carries the sleep particles and the dream bubble. Off while awake.</summary>
    [Authored] public Node? Overhead;

    [Authored] public ParticleSystem? SleepParticles;
    [Authored] public Node? SleepBubble;

    AudioParams? snore;

    public event Action? GoToSleep, WakeUp;

    [Reported] public bool IsAsleep { get; private set; }

    Character Character => (Character)Owner;

    /// <summary>The angle at which a sleeper lies on its bed.</summary>
    public static float AngleFor(DirectionX bedDirection) => 90f * SignOf(bedDirection, nameof(Character));

    /// <summary>1 for a bed whose head is at the left, and -1 for the right.</summary>
    public static float SignOf(DirectionX bedDirection, string sleeper)
    {
        if (bedDirection == DirectionX.None)
            Log.Warning($"Something set {sleeper} to Sleep without specifying the beds direction! Defaulting to Left.");
        return bedDirection == DirectionX.Right ? -1f : 1f;
    }

    /// <param name="isUpright">The sleeper does not lie on its side, and only lets its head sink.</param>
    public void Begin(DirectionX bedDirection, bool shutsEyes, bool snores, bool isUpright = false)
    {
        if (IsAsleep) return;

        IsAsleep = true;
        PlayLieDownSound(Character);
        Character.PropHeadUp((isUpright ? UprightTilt : -PillowTilt) * SignOf(bedDirection, nameof(Character)));
        TellWhatIsWorn(bedDirection == DirectionX.None ? DirectionX.Left : bedDirection);
        GoToSleep?.Invoke();
        if (!shutsEyes) return;

        Character.FaceAnimator.SetExpressionAndStay(FaceExpressionEnum.Sleepy);
        Character.BlinkBehaviour.Active = false;
        if (!snores) return;

        Snore();
        ShowBubbles(bedDirection, isUpright);
    }

    /// <summary>Only head and shoulders look out from under this layer of the bed, and the arms lie on it.</summary>
    public void TuckIn(Node blanket)
    {
        Character.HideLegs(DirectionX.Both);
        Character.PartHelper.Rig.ShowBack(false);
        Character.Arms.LayOver(blanket);
    }

    public void End()
    {
        if (!IsAsleep) return;

        IsAsleep = false;
        Character.PropHeadUp(null);
        Character.HideLegs(DirectionX.None);
        Character.PartHelper.Rig.ShowBack(true);
        Character.Arms.LayOver(null);
        Character.Arms.SleepTowards(DirectionX.None);
        TellWhatIsWorn(DirectionX.None);
        Character.BlinkBehaviour.Active = true;
        AudioManager.Stop(snore);
        SleepParticles?.Stop();
        SleepParticles?.Clear();
        Overhead?.Active = false;
        WakeUp?.Invoke();
    }

    internal static void PlayLieDownSound(PlaysetObject sleeper)
    {
        if (!sleeper.HasJustAppeared) Makeover.Play(ResourcePackageGeneral.Instance?.Sfx_CharacterLieDown, sleeper.Node);
    }

    internal static AudioParams? SnoreOf(SoundClip? clip, Node sleeper, float pitch = 1f) => clip is null
        ? null
        : AudioParams.Create(clip, sleeper, SnoreVolume, force2D: false, loop: true, pitch: pitch, maxDistance: SnoreReach);

    void TellWhatIsWorn(DirectionX bedDirection)
    {
        Character.HatSpot.SleepTowards(bedDirection);
        Character.MaskSpot.SleepTowards(bedDirection);
    }

    void Snore()
    {
        var sounds = ResourcePackageGeneral.Instance;
        snore = SnoreOf(UseAdultSleepSound && !Character.IsBaby ? sounds?.Sfx_SleepAdult : sounds?.Sfx_SleepChild, Node);
        AudioManager.Play(snore);
    }

    void ShowBubbles(DirectionX bedDirection, bool isUpright)
    {
        if (Overhead is null) return;

        Overhead.LocalAngle = isUpright ? 0f : -AngleFor(bedDirection);
        Overhead.LocalScaleX = SignOf(bedDirection, nameof(Character));
        SleepBubble?.Active = Game.Random.Value < ChanceOfDream;
        Overhead.Active = true;
        SleepParticles?.Play();
        Owner.Restack();
    }
}
