namespace Quarn.Characters;

/// <summary>The colours of the seven diseases. A colour's alpha says how far it covers the skin.</summary>
public sealed class HealthManager : Component
{
    [Authored] public Color SkinColor_Disease1, SkinColor_Disease2, SkinColor_Disease3, SkinColor_Disease4;
    [Authored] public Color SkinColor_Disease5, SkinColor_Disease6, SkinColor_Disease7;

    public static HealthManager? Instance => OnePerScene<HealthManager>.Find();
}
