namespace Quarn.Attachment;

// What content may set. Its node also needs a BoxCollider, whose top edge is the floor that things stand on.
public partial class Container
{
    public enum ContainerType { Container, Stackable }

    public enum OnTopOrderEnum { Messy, Centered }

    public enum EnabledState { Disabled, EnabledOnce, Enabled }

    [Authored] public ContainerType Type;

    /// <summary>What it is a part of; the nearest item above it, unless another is given.</summary>
    [Authored] public ComponentContainer? Owner;

    [Authored] public SurfaceCollider Surface = new();

    /// <summary>A thing that touches this when it is let go hops in.</summary>
    [Authored] public CollisionArea? ContainerArea;

    /// <summary>The front rim. Things are raised until they look out over it.</summary>
    [Authored] public CollisionArea? VisualBlockingArea;

    [Authored] public int MaxContainedCount = 10;
    [Authored] public int MaxStackCount = 1;
    [Authored] public OnTopOrderEnum OnTopOrder;
    [Authored] public float RandomYOffsetAmount;

    /// <summary>It stays open for things while a hand holds its item.</summary>
    [Authored] public bool ReceiveWhileHeld;

    /// <summary>A chute: things fall straight through.</summary>
    [Authored] public bool DropContentOnReceive;

    [Authored] public bool AllowsCombining;
    [Authored] public bool IsCookingContainer;
    [Authored] public bool CookingOn = true;

    [Authored] public PlayRandomClip OnReceiveItemSound = new();

    /// <summary>While something is inside; in a cooking container, while something cooks.</summary>
    [Authored] public PlaySoundLoop OnContainedSoundLoop = new();

    /// <summary>While something boils.</summary>
    [Authored] public PlaySoundLoop OnLiquidHolderSound = new();

    /// <summary>Made when a thing arrives; in a cooking container, while something cooks.</summary>
    [Authored] public Template? OnContainedParticles;

    /// <summary>Their parent and place, if not the container itself.</summary>
    [Authored] public Node? ParticleTransform;

    /// <summary>They rise from the thing that arrived, at <see cref="MoveParticlesTo"/>.</summary>
    [Authored] public bool MoveParticlesToObject;

    [Authored] public WorldSurface.MoveParticlesEnum MoveParticlesTo = WorldSurface.MoveParticlesEnum.AttachedCenter;

    /// <summary>Made on a thing that is taken out, with <see cref="OnRemoveClip"/>.</summary>
    [Authored] public Template? OnRemoveParticles;

    [Authored] public EnabledState UseOnRemoveParticles;
    [Authored] public PlayRandomClip OnRemoveClip = new();
}
