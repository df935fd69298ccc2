namespace Quarn.Ui;

/// <summary>Lays out all views at the end of each step. It comes with the first view, and brings their touches along.</summary>
public sealed class VornUIManager : Singleton<VornUIManager>, ILateUpdate
{
    readonly List<VornView> views = [];

    /// <summary>The live views, in the order in which they were turned on.</summary>
    public ListView<VornView> AllViews => new(views);

    internal ViewMasks Masks { get; } = new();

    protected override int StepOrder => StepOrders.UiLayout;

    /// <summary>Lays out everything now, for those who need the result before the step ends.</summary>
    public static void UpdateUI()
    {
        if (Existing is not { views: var views }) return;

        for (var i = 0; i < views.Count; i++)
            if (views[i].GetParentView() is null) LayOut(views[i]);
    }

    public void LateUpdate(float dt)
    {
        UpdateUI();
        Masks.Update(World);
    }

    internal void AddView(VornView view) => views.Add(view);

    internal void RemoveView(VornView view) => views.Remove(view);

    protected override void Created()
    {
        base.Created();
        Node.Add<OvraUITouchInputParser>();
        Node.Add<OvraUITouches>();
    }

    // One broken screen must not stop the layout of the others.
    static void LayOut(VornView root)
    {
        try
        {
            root.RelayoutRecursively();
        }
        catch (Exception error)
        {
            Log.Exception(error, root.ToString());
        }
    }
}
