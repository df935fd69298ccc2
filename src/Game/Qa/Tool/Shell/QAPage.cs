namespace Quarn.Qa;

/// <summary>A page of the tool, on a list. It is built anew whenever it comes into view, and for each new scene.</summary>
[MadeByCode]
public abstract class QAPage : Component, IUpdate
{
    Scene? builtFor;

    protected QAToggler Tool => Node.GetInParents<QAToggler>()!;

    public void Update(float dt)
    {
        if (builtFor == World.Scenes.Active) return;

        builtFor = World.Scenes.Active;
        var list = new QAHelper(Node.Need<VornScrollView>().GetContentView());
        list.Clear();
        Build(list);
    }

    protected abstract void Build(QAHelper list);

    /// <summary>Has the page built again in the next step.</summary>
    protected void Rebuild() => builtFor = null;

    /// <summary>False, with a line that says so, outside the scenes in which things can be played with.</summary>
    protected static bool RequirePlace(QAHelper list)
    {
        if (LoadWorldHandler.Current is null) list.QAText("Enter a place first.");
        return LoadWorldHandler.Current is not null;
    }

    protected override void TurnedOn() => Rebuild();
}
