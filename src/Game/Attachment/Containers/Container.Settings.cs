namespace Quarn.Attachment;

// The container's authored fields. Its node also needs a BoxCollider, whose top edge is the floor that things stand on.
public partial class Container
{
    const float StackOverhang = 1.5f;

    public enum ContainerType { Container, Stackable }

    public enum OnTopOrderEnum { Messy, Centered }

    public enum EnabledState { Disabled, EnabledOnce, Enabled }

    [Authored] public ContainerType Type;

    /// <summary>The thing that the container is a part of; by default the nearest item above it.</summary>
    [Authored] public ComponentContainer? Owner;

    [Authored] public SurfaceCollider Surface = new();

    /// <summary>A thing that touches this area when it is released hops in.</summary>
    [Authored] public CollisionArea? ContainerArea;

    /// <summary>The front rim. Contents are raised until they can be seen over it.</summary>
    [Authored] public CollisionArea? VisualBlockingArea;

    /// <summary>What is too long to lie in it stands on end, as in a bag.</summary>
    [Authored] public bool TakesOnEnd;

    /// <summary>How many times as wide as the floor a thing may be; by default it may overhang a stack, but not a box.</summary>
    [Authored] public float Stretch { get => field > 0f ? field : IsStack ? StackOverhang : 1f; set; }

    /// <summary>Off for whatever runs with its door shut. An animal in a basket stays outside too.</summary>
    [Authored] public bool AllowPets = true;

    [Authored] public int MaxContainedCount = 10;
    [Authored] public int MaxStackCount = 1;
    [Authored] public OnTopOrderEnum OnTopOrder;
    [Authored] public float RandomYOffsetAmount;

    /// <summary>The container still takes things while a hand holds its item.</summary>
    [Authored] public bool ReceiveWhileHeld;

    /// <summary>A chute: things fall straight through.</summary>
    [Authored] public bool DropContentOnReceive;

    /// <summary>What falls in goes into the stock of its item's spawner, which must hand out instances.</summary>
    [Authored] public bool IsHopper;

    [Authored] public bool AllowsCombining;
    [Authored] public bool IsCookingContainer;
    [Authored] public bool CookingOn = true;

    [Authored] public PlayRandomClip OnReceiveItemSound = new();

    /// <summary>Plays while something is inside; in a cooking container, while something cooks.</summary>
    [Authored] public PlaySoundLoop OnContainedSoundLoop = new();

    /// <summary>Plays while something boils.</summary>
    [Authored] public PlaySoundLoop OnLiquidHolderSound = new();

    /// <summary>Spawned when a thing arrives; in a cooking container, while something cooks.</summary>
    [Authored] public Template? OnContainedParticles;

    /// <summary>The parent of <see cref="OnContainedParticles"/>; by default the container's node.</summary>
    [Authored] public Node? ParticleTransform;

    /// <summary>The particles rise from the thing that arrived, at <see cref="MoveParticlesTo"/>.</summary>
    [Authored] public bool MoveParticlesToObject;

    [Authored] public WorldSurface.MoveParticlesEnum MoveParticlesTo = WorldSurface.MoveParticlesEnum.AttachedCenter;

    /// <summary>Spawned on a thing that is taken out, while <see cref="OnRemoveClip"/> plays.</summary>
    [Authored] public Template? OnRemoveParticles;

    [Authored] public EnabledState UseOnRemoveParticles;
    [Authored] public PlayRandomClip OnRemoveClip = new();
}
