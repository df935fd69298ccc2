/*
 * Each call removes what the last one showed, spawns the next rule's things in a row to the right,
 * and steps on, beginning again after the last rule.
 */
namespace Quarn.Qa;

/// <summary>Shows one recipe after the other: both ingredients, the two being combined, and the expected result.</summary>
public sealed class CombinationParade
{
    const float Spacing = 2f;

    readonly List<PlaysetObject?> shown = [];
    int currentCombination;

    public void SpawnCombinable()
    {
        // Entries can be null, because Drop may return null, or already be gone.
        foreach (var old in shown.Where(old => old.Exists() && !old.Node.IsDoomed)) OvraDestroyer.Destroy(old!);
        shown.Clear();

        var rules = CombinationTable.AllCombinations.ToList();
        var rule = rules[currentCombination];
        currentCombination = (currentCombination + 1) % rules.Count;

        Show(rule.ComboObject1TemplateReference, 0);
        Show(rule.ComboObject2TemplateReference, 1);
        Show(rule.ComboObject1TemplateReference, 2);
        // Both ingredients lie at place 2. Combining waits for the end of the frame, when they
        // have started, and its result joins the list so that the next call removes it too.
        if (Show(rule.ComboObject2TemplateReference, 2) is Item target)
            Spawning.AtEndOfFrame(target, () => shown.Add(target.Combine.CombineAndReturn()));
        Show(rule.ResultTemplateReference, 3);
    }

    PlaysetObject? Show(Template? template, int place)
    {
        shown.Add(Spawning.Drop(template!, Spawning.GetSpawnPosition() + new Vector2(place * Spacing, 0f)));
        return shown[^1];
    }
}
