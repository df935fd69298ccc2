/*
 * Turns a tap on the node's EffectObject into a new forced template index, which all the listed
 * spawners get. Start first raises negative indices to 0, so that Increment and Decrement step
 * from a real template.
 */
namespace Quarn.Attachment;

/// <summary>A button that chooses what some spawners give next: the flavour of an ice-cream machine.</summary>
public sealed class ObjectSpawnerIndexSetter : Component, IChecksContent
{
    public enum HowToAddEnum { Replace, Increment, Decrement }

    [Authored] public Item[] ObjectSpawners = [];
    [Authored] public HowToAddEnum ApplyBy;
    [Authored] public int Index = -1;

    StatelessTappableObject Button => Node.Need<EffectObject>().StatelessTappable;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<EffectObject>() is null) complain("An ObjectSpawnerIndexSetter needs an EffectObject on its node.");
        // The count is 0 for an empty list and 2 or more for unequal spawners; only 1 passes.
        if (ObjectSpawners.DistinctBy(TemplateCount).Count() != 1)
            complain($"{Node.Name} has no spawners, or its spawners have different numbers of templates.");
    }

    protected override void TurnedOn() => Button.OnTapped += OnTapped;

    protected override void Start()
    {
        foreach (var item in ObjectSpawners)
            if (item.SpawnerComponent.ForcedSpawnIndex < 0) item.SpawnerComponent.SetForcedSpawnIndex(0);
    }

    protected override void TurnedOff() => Button.OnTapped -= OnTapped;

    static int TemplateCount(Item item) => item.SpawnerComponent.SpawnObjectTemplateReferences.Length;

    void OnTapped()
    {
        // The first spawner speaks for all, so a tap also brings differing ones into line.
        var current = ObjectSpawners[0].SpawnerComponent.ForcedSpawnIndex;
        var count = TemplateCount(ObjectSpawners[0]);
        var next = ApplyBy switch
        {
            HowToAddEnum.Increment => current + Index,
            HowToAddEnum.Decrement => current - Index,
            _ => Index,
        };
        // The remainder keeps the sign of next, hence the added count: with 3 templates, a step
        // from 0 to -1 gives (-1 + 3) % 3 = 2, the last one.
        foreach (var item in ObjectSpawners) item.SpawnerComponent.SetForcedSpawnIndex((next % count + count) % count);
    }
}
