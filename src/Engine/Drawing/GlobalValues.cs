using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>The values that all renderers share. Each scene begins with the defaults.</summary>
public sealed class GlobalValues
{
    public Color Light { get; set; } = Color.White;

    public Color ParticleLight { get; set; } = Color.White;

    /// <summary>Multiplies <see cref="Light"/> on what is lit for each pixel, as far as no lamp reaches it.</summary>
    public Color SceneryShade { get; set; } = Color.White;

    /// <summary>0 by day, 1 at night: how much night-only shapes show.</summary>
    public float DayToNight { get; set; }

    /// <summary>The lamps that add to the light right now.</summary>
    public List<Lamp> Lamps { get; } = [];

    /// <summary>The light on particles born at a point: steam in a lit room is not as dark as the night outside.</summary>
    public Color ParticleLightAt(Vector2 point)
    {
        if (Lamps.Count == 0) return ParticleLight;

        return Color.From(new(Vector3.Min(ParticleLight.Channels.AsVector3() + LampLightAt(point), Vector3.One), 1f));
    }

    /// <summary>
    /// The light that the lamps add at a point. Overlapping pools are mixed, because a sum would bleach to yellow-green.
    /// </summary>
    public Vector3 LampLightAt(Vector2 point, float extraRangeSquared = 0f, Lamp? except = null)
    {
        var colors = Vector3.Zero;
        var shares = 0f;
        var unreached = 1f;
        foreach (ref readonly var lamp in CollectionsMarshal.AsSpan(Lamps))
        {
            var share = lamp.ShareAt(point, extraRangeSquared);
            if (share <= 0f || lamp == except) continue;

            colors += lamp.Color * share;
            shares += share;
            unreached *= 1f - share;
        }
        return shares > 0f ? colors * ((1f - unreached) / shares) : Vector3.Zero;
    }
}
