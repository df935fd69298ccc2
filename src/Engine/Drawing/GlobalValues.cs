namespace Quarn.Engine;

/// <summary>The values that all renderers share. Each scene begins with the defaults.</summary>
public sealed class GlobalValues
{
    public Color Light { get; set; } = Color.White;

    public Color ParticleLight { get; set; } = Color.White;

    /// <summary>What shows below a renderer's water line. With an alpha below 1 the drawing shines through it.</summary>
    public Color WaterTint { get; set; } = new(0.36f, 0.7f, 0.68f);

    /// <summary>0 by day, 1 at night: how much night-only shapes show.</summary>
    public float DayToNight { get; set; }

    /// <summary>The lamps that add to the light right now.</summary>
    public List<Lamp> Lamps { get; } = [];
}
