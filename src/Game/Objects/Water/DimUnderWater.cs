namespace Quarn.Objects;

/// <summary>Shows a part that dips into water, and all that it carries, dimly below the water's level.</summary>
public sealed class DimUnderWater : Component, ILateUpdate
{
    /// <summary>A world y.</summary>
    [Authored] public float Level;

    [Authored] public Color WaterColor;

    public void LateUpdate(float dt) => WaterCut.DimBelow(Node, Level, WaterColor);
}
