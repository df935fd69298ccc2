namespace Quarn.Qa;

/// <summary>Scatters the things that a puzzle needs below the middle of the view, and goes.</summary>
[MadeByCode]
public sealed class QAPlufPuzzleItemsLoader : Component
{
    const float BelowCamera = 4f;
    const float Radius = 2f;

    [Authored] public Template[] Items = [];

    protected override void Start()
    {
        var middle = Spawning.GetSpawnPosition() - new Vector2(0f, BelowCamera);
        foreach (var item in Items) Spawning.Drop(item, middle + Radius * Game.Random.InsideUnitCircle);
        Node.Destroy();
    }
}
