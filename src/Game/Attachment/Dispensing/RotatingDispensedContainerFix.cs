namespace Quarn.Attachment;

/// <summary>Hides what is in an offered item, which may hang upside down, until the item has been taken and has turned.</summary>
public sealed class RotatingDispensedContainerFix : Component
{
    [Authored] public float ActivationDelay = 0.25f;

    protected override void Start()
    {
        var item = Node.Need<Item>();
        if (item is { DispensedComponent.IsWaiting: true, MyContainers: [{ Node.Children.Count: 1 } container, ..] })
            Run(HideWhileWaiting(item, container.Node));
    }

    IEnumerator<Wait> HideWhileWaiting(Item item, Node container)
    {
        container.Active = false;
        try
        {
            yield return Wait.While(() => item.DispensedComponent.IsWaiting);
            yield return Wait.Seconds(ActivationDelay);
        }
        finally
        {
            container.OrNull()?.Active = true;
        }
    }
}
