namespace Quarn.Navigation;

/// <summary>A plot of a district, for a house or for what fills it meanwhile. Its node's name is the plot's.</summary>
public sealed class MapLocationSlot : Component
{
    /// <summary>Makes a building of several skewable pieces lean as one, about this point.</summary>
    [Authored] public Node? OverrideLocationPivot;

    /// <summary>Null while a placeholder fills the plot.</summary>
    public MapHouse? House { get; private set; }

    public void Place(Node building, MapHouse? house = null)
    {
        House = house;
        building.SetParent(Node);
        building.ResetPlace();
        if (OverrideLocationPivot is null) return;

        foreach (var piece in building.GetAllInChildren<SkewableMapObject>()) piece.PivotTransform = OverrideLocationPivot;
    }
}
