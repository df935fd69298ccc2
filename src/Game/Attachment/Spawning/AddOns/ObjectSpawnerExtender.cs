/*
 * Overwrites the spawn settings of ItemExtendee's spawner with the values authored here. This
 * happens once, in Created, so a field that is set anew on this component afterwards does not
 * reach the spawner.
 */
namespace Quarn.Attachment;

/// <summary>Points an item's spawner at things of the scene that it stands in. Empty values replace the spawner's too.</summary>
public sealed class ObjectSpawnerExtender : Component, IChecksContent
{
    [Authored] public Item? ItemExtendee;
    [Authored] public bool OrderedSpawning;
    [Authored] public Container? AttachToContainer;
    [Authored] public WorldSurface? AttachToSurface;
    [Authored] public NumberAnimationController? NumberOfObjectsAnimator;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];
    [Authored] public Node[] DummySpawnables = [];

    public void CheckContent(Action<string> complain)
    {
        // The pattern fails for a missing item as well as for one whose spawner is not enabled, so
        // one complaint covers both.
        if (ItemExtendee is not { SpawnerComponent.Enabled: true }) complain("The ItemExtendee must be a spawner.");
    }

    protected override void Created()
    {
        // The item is required: without one this throws, and no setting is passed on.
        var spawner = ItemExtendee!.SpawnerComponent;
        spawner.OrderedSpawning = OrderedSpawning;
        spawner.AttachToContainer = AttachToContainer;
        spawner.AttachToSurface = AttachToSurface;
        spawner.NumberOfObjectsAnimator = NumberOfObjectsAnimator;
        spawner.ShakeBehaviours = ShakeBehaviours;
        spawner.DummySpawnables = DummySpawnables;
    }
}
