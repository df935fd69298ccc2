namespace Quarn.Behaviours;

// The toggle's authored fields, all optional.
public sealed partial class TappableObject : IChecksContent
{
    [Authored] public bool Enabled;

    /// <summary>Lets the game disable the toggle in play, whereas <see cref="Enabled"/> is the author's switch. Saved.</summary>
    [Authored] public bool MyEnabled = true;

    [Authored] public StateEnum State = StateEnum.Off;

    [Authored] public MeshAnimator? Animator;

    /// <summary>Plays forward when the toggle turns on, and backward when it turns off.</summary>
    [Authored] public MeshAnimationAsset? ToggleAnimation;

    /// <summary>Loops after the toggle animation, for as long as the toggle is on.</summary>
    [Authored] public MeshAnimationAsset? LoopingOnAnimation;

    /// <summary>Turning off pauses the looping animation, and turning on resumes it from that frame.</summary>
    [Authored] public bool PauseAndResumeLoopingAnim;

    [Authored] public MeshAnimator[] ExtraAnimators = [];

    /// <summary>One for each extra animator.</summary>
    [Authored] public MeshAnimationAsset[] ExtraToggleAnimations = [];

    [Authored] public PlayRandomClip TurnOnSound = new();
    [Authored] public PlayRandomClip TurnOffSound = new();
    [Authored] public PlaySoundLoop OnSoundLoop = new();
    [Authored] public PlaySoundLoop OffSoundLoop = new();

    [Authored] public ParticleSystem? WhileOnParticles;
    [Authored] public ParticleSystem? WhileOffParticles;

    /// <summary>The particles also start on a silent switch, as when the place is loaded.</summary>
    [Authored] public bool PlayParticlesOnStart = true;

    /// <summary>The while-on particles are musical notes, and do not play while music is turned off.</summary>
    [Authored] public bool CanBeTurnedOffByMusicSetting;

    /// <summary>A blocker that uses its alternative area while the toggle is on.</summary>
    [Authored] public SceneBlocker Blocker = new();

    /// <summary>A parser that uses its alternative area while the toggle is on; by default the owner's.</summary>
    [Authored] public TouchInputParser? TouchParser;

    /// <summary>The container whose lid this is.</summary>
    [Authored] public Container? ToggleContainer;

    /// <summary>A node that is active only while the toggle is on.</summary>
    [Authored] public Node? OnObject;

    /// <summary>A node that is active only while the toggle is off.</summary>
    [Authored] public Node? OffObject;

    /// <summary>Props that are switched along with this toggle.</summary>
    [Authored] public EffectObject[] RemoteActivate = [];

    /// <summary>The expression that all characters show when the toggle turns on.</summary>
    [Authored] public FaceExpressionEnum TurnOnReactions;

    [Authored] public CookingArea? CookingArea;
    [Authored] public WorldSurface? CookingSurface;
    [Authored] public Container? CookingContainer;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];
    [Authored] public FacialExpressionForcer[] FacialExpressionForcers = [];

    public void CheckContent(Action<string> complain)
    {
        if (ExtraToggleAnimations.Length < ExtraAnimators.Length)
            complain("Each of the ExtraAnimators needs one of the ExtraToggleAnimations.");
    }
}
