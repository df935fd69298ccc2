namespace Quarn.Attachment;

/// <summary>Makes an item a jar or bag that hands out things. So far it keeps its stock; nothing comes out yet.</summary>
public sealed class ObjectSpawner : VornComponent
{
    public enum IdleAnimationTypeEnum { Loop, SingleFrame, FollowsForcedSpawnIndex }

    [Authored] public bool Enabled;
    [Authored] public bool SpawnOnTap = true;
    [Authored] public float Delay;

    // What the spawner hands out: copies of templates, or things that were put into it.
    [Authored] public Template[] SpawnObjectTemplateReferences = [];
    [Authored] public int NumberOfObjects = 10;
    [Authored] public bool UniqueItems;
    [Authored] public bool OrderedSpawning;
    [Authored] public bool UseInstances;
    [Authored] public List<ComponentContainer> SpawnObjectInstances = [];
    [Authored] public Template[] WrapperObjectTemplateReferences = [];

    // Where spawned things go.
    [Authored] public Node? SpawnTransform;
    [Authored] public CollisionArea? RandomSpawnArea;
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
    [Authored] public bool ParticlesAreInHierarchy;
    [Authored] public Node? ParticleTransform;
    [Authored] public float ParticleCooldown = 0.5f;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];

    /// <summary>The index of the template that comes next; -1 for a random one.</summary>
    public int ForcedSpawnIndex { get; set; } = -1;

    /// <summary>The indices of the unique templates that have been handed out.</summary>
    public IReadOnlyList<int> SpawnedItemIndices { get; set; } = [];

    /// <summary>The ids of the things that have been handed out.</summary>
    public IReadOnlyList<IDcomponent> SpawnedItemIDs { get; set; } = [];

    /// <summary>Takes back a thing that it gave out, and that was just thrown away.</summary>
    public void Restock(Item item)
    {
        if (item.MySICC is SerializableItem record) Restock(record);
    }

    /// <summary>Counts a thing in again whose record waits in the cache scene; a seed's produce goes with it.</summary>
    public void Restock(SerializableItem returned)
    {
        SpawnedItemIDs = [.. SpawnedItemIDs.Where(id => id != returned.Id)];
        SpawnedItemIndices = [.. SpawnedItemIndices.Where(index => index != returned.SpawnedFromIndex)];
        NumberOfObjects++;

        // An authored thing stays parked, to come back where it was authored.
        if (!returned.Header.Instantiated) return;

        foreach (var id in returned.Parts.Seed.ProduceHashes.Append(returned.Id)) OvraSerialization.Instance.Records.Remove(id);
    }

    public void Start() { }

    public void OnTouching() { }

    public void OnTap() { }

    public void SpawnObject() { }

    public void OnRelease() { }
}
