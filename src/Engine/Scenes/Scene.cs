namespace Quarn.Engine;

/// <summary>The nodes that come and go together.</summary>
public sealed class Scene
{
    internal Scene(string title) => Title = title;

    public string Title { get; }

    public ListView<Node> Roots => new(RootList);

    internal List<Node> RootList { get; } = [];

    public override string ToString() => Title;
}
