/*
 * Holds what content sets on a spawner, and checks it for combinations that do not work together.
 * The spawning code, the display and the pouring read these fields directly. CheckContent reports
 * through its callback and carries on, so one call can bring several complaints.
 */
namespace Quarn.Attachment;

// What content may set.
public sealed partial class ObjectSpawner : IChecksContent
{
    public enum IdleAnimationTypeEnum { Loop, SingleFrame, FollowsForcedSpawnIndex }

    [Authored] public bool Enabled;
    [Authored] public bool SpawnOnTap = true;
    /// <summary>
    /// Seconds, and only a lower bound: the spawn waits for the longer of this and the spawn
    /// animation. A Delay of 0.2 with an animation of 0.5 waits 0.5.
    /// </summary>
    [Authored] public float Delay;

    // What the spawner hands out: copies of templates, or things that were put into it.
    [Authored] public Template[] SpawnObjectTemplateReferences = [];
    /// <summary>
    /// Also the running stock: a spawn from a template lowers it and a restock by record raises it.
    /// With UseInstances or UniqueItems the remaining count is worked out from other data.
    /// </summary>
    [Authored] public int NumberOfObjects = 10;
    [Authored] public bool UniqueItems;
    /// <summary>
    /// Takes effect only with UniqueItems: the lowest index not yet handed out goes next, and
    /// ForcedSpawnIndex is not looked at.
    /// </summary>
    [Authored] public bool OrderedSpawning;

    /// <summary>The spawner hands out the inactive items that are its children, and makes none.</summary>
    [Authored] public bool UseInstances;

    [Authored] public Template[] WrapperObjectTemplateReferences = [];

    // Where spawned things go.
    [Authored] public Node? SpawnTransform;
    /// <summary>
    /// Takes precedence over SpawnTransform; with neither set, things appear at the spawner's own
    /// node.
    /// </summary>
    [Authored] public CollisionArea? RandomSpawnArea;
    /// <summary>
    /// Comes last, after a container that is poured into and after AttachToSurface, and only for
    /// items whose Attachable allows it. With no holder at all the item falls.
    /// </summary>
    [Authored] public Container? AttachToContainer;
    [Authored] public WorldSurface? AttachToSurface;

    // Pouring.
    [Authored] public CollisionArea? ContainerDetectionArea;
    [Authored] public CollisionArea? ContainerDetectionAreaMirrored;
    [Authored] public bool FillAllContainersInArea;
    [Authored] public bool ShakeOnFoundContainers;
    [Authored] public bool OnlyFillGrowers;

    // How the stock is shown.
    [Authored] public NumberAnimationController? NumberOfObjectsAnimator;
    [Authored] public Node? HideWhenEmptyTransform;
    [Authored] public Node[] ExtraHideWhenEmptyTransforms = [];
    [Authored] public Node[] ShowWhenEmptyTransforms = [];
    /// <summary>
    /// The first ones are shown, as many as are in stock: with 2 left of 5 dummies, only indices 0
    /// and 1 are active.
    /// </summary>
    [Authored] public Node[] DummySpawnables = [];

    // Looks and sounds.
    [Authored] public MeshAnimator? Animator;
    [Authored] public IdleAnimationTypeEnum IdleAnimationType;
    [Authored] public MeshAnimationAsset? IdleAnimation;
    [Authored] public MeshAnimationAsset? EmptyIdleAnimation;
    [Authored] public MeshAnimationAsset? SpawnAnimation;
    [Authored] public MeshAnimationAsset? EmptySpawnAnimation;
    [Authored] public PlayRandomClip EarlySpawnAudio = new();
    [Authored] public PlayRandomClip SpawnAudio = new();
    [Authored] public PlayRandomClip EmptySpawnAudio = new();
    [Authored] public ParticleSystem? SpawnParticles;
    [Authored] public ParticleSystem? EmptySpawnParticles;
    [Authored] public float ParticleCooldown = 0.5f;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];

    public void CheckContent(Action<string> complain)
    {
        if (!Enabled) return;

        if (UseInstances && (UniqueItems || SpawnObjectTemplateReferences.Length + WrapperObjectTemplateReferences.Length > 0))
            complain("This Spawner has one or more settings that are currently incompatible with UseInstances.");
        if (!UseInstances && SpawnObjectTemplateReferences.Length == 0) complain("A spawner needs templates to hand out.");
        if (SpawnObjectTemplateReferences.Any(template => template.Root.Get<Item>() is null))
            complain("A spawner can hand out only items.");
        // The pattern fails on null too, so a template without an Item is reported here as well.
        if (WrapperObjectTemplateReferences.Any(template => template.Root.Get<Item>() is not { WrappingComponent.Enabled: true }))
            complain("A spawner's wrappers must be presents.");
        // Both animations are indexed by stock minus one, so their frame counts must agree. A
        // SpawnAnimation of 5 frames passes with an IdleAnimation of 5, but not with one of 4 or
        // with none. One frame or no SpawnAnimation passes.
        if (IdleAnimationType == IdleAnimationTypeEnum.SingleFrame && SpawnAnimation is { Frames.Count: var frames and > 1 }
            && frames != IdleAnimation?.Frames.Count)
            complain("A SingleFrame spawner shows one frame of its SpawnAnimation, by its stock. Let it Loop to play them all.");
        if (ShakeOnFoundContainers && ShakeBehaviours.Length == 0) complain("ShakeOnFoundContainers needs ShakeBehaviours.");
    }
}
