namespace Quarn.Behaviours;

// What content may set. Everything is optional.
public sealed partial class TappableObject : IChecksContent
{
    [Authored] public bool Enabled;

    /// <summary>The game's own switch beside the author's; saved.</summary>
    [Authored] public bool MyEnabled = true;

    [Authored] public StateEnum State = StateEnum.Off;

    [Authored] public MeshAnimator? Animator;

    /// <summary>Plays forward when it turns on and backward when it turns off.</summary>
    [Authored] public MeshAnimationAsset? ToggleAnimation;

    /// <summary>Follows the toggle animation, for as long as it is on.</summary>
    [Authored] public MeshAnimationAsset? LoopingOnAnimation;

    /// <summary>The loop halts where it is, and goes on from there.</summary>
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

    /// <summary>Silent switches start the particles too.</summary>
    [Authored] public bool PlayParticlesOnStart = true;

    /// <summary>The while-on particles are notes, which make no sense without music.</summary>
    [Authored] public bool CanBeTurnedOffByMusicSetting;

    /// <summary>Uses its alternative area while on.</summary>
    [Authored] public SceneBlocker Blocker = new();

    /// <summary>Uses its alternative area while on. The owner's, unless another is given.</summary>
    [Authored] public TouchInputParser? TouchParser;

    /// <summary>The container whose lid this is.</summary>
    [Authored] public Container? ToggleContainer;

    /// <summary>Active only while on.</summary>
    [Authored] public Node? OnObject;

    /// <summary>Active only while off.</summary>
    [Authored] public Node? OffObject;

    /// <summary>Props that are switched along with it.</summary>
    [Authored] public EffectObject[] RemoteActivate = [];

    /// <summary>The face that everybody makes when it turns on.</summary>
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
