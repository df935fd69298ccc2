namespace Quarn.Qa;

/// <summary>Shows the number of items in the text view beside it, anew each second.</summary>
[MadeByCode]
public sealed class ItemCounter : Component
{
    protected override void TurnedOn() => Run(CountAllItems());

    IEnumerator<Wait> CountAllItems()
    {
        while (true)
        {
            Node.Need<VornTextView>().Text = $"Amount of items: {Item.AllItemsInScene.Count(item => item.Node.ActiveInTree)}";
            yield return Wait.RealSeconds(1f);
        }
    }
}
