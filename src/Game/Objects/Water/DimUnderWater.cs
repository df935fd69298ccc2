namespace Quarn.Objects;

/// <summary>Shows a part that dips into the place's water, and all that it carries, dimly below the water's level.</summary>
public sealed class DimUnderWater : Component, ILateUpdate
{
    /// <summary>A world y.</summary>
    [Authored] public float Level;

    public void LateUpdate(float dt)
    {
        if (SceneLighting.Instance is { } lighting) WaterCut.DimBelow(Node, Level, lighting.WaterColor);
    }
}
