namespace Quarn.Characters;

/// <summary>The row of the cast that the sidewalk shelf shows. It holds for the whole run, in every place.</summary>
public sealed class SidewalkCategory : IResetsWithWorld
{
    public static SidewalkCategory Instance => Game.State<SidewalkCategory>();

    public CategoryID Current { get; set; } = CategoryID.Favourite;

    void IResetsWithWorld.ResetWithWorld() => Current = CategoryID.Favourite;
}
