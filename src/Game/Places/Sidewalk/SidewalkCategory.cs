namespace Quarn.Places;

/// <summary>What the shelf keeps for the whole run, in every place.</summary>
public sealed class SidewalkCategory : IResetsWithWorld
{
    public static SidewalkCategory Instance => Game.State<SidewalkCategory>();

    /// <summary>The category that the sign shows.</summary>
    public CategoryID Current { get; set; } = CategoryID.Favourite;

    /// <summary>The child has found the button, which then stops wiggling.</summary>
    public bool HasOpened { get; set; }

    /// <summary>The child has found the sign.</summary>
    public bool HasPressed { get; set; }

    void IResetsWithWorld.ResetWithWorld() => Current = CategoryID.Favourite;
}
