namespace Quarn.Places;

/// <summary>A sky that runs from one colour at its lower edge to another at its top. The horizon glows at twilight.</summary>
public class SkyGradient : Renderer
{
    /// <summary>Its node is in the middle of its width.</summary>
    [Authored] public Vector2 Size = new(200f, 20f);

    /// <summary>The y of its lower edge.</summary>
    [Authored] public float OffsetY = -5f;

    // Halfway between the day's colours and the night's, the sky would be grey.
    static readonly Color TopAtTwilight = Color.Parse("#9A7CCB");
    static readonly Color HorizonWarmth = Color.Parse("#FFE6C8");

    public void Paint(Color topColor, Color bottomColor)
    {
        if (SceneLighting.Instance is { } lighting)
        {
            topColor = Color.Lerp(topColor, TopAtTwilight, SceneLighting.Twilight);
            bottomColor = Color.Lerp(bottomColor, lighting.TwilightColor * HorizonWarmth, SceneLighting.Twilight);
        }

        var (top, bottom) = ((Color32)topColor, (Color32)bottomColor);
        if (Mesh is not { Colors: { } corners } mesh || (corners[0] == bottom && corners[2] == top)) return;

        corners[0] = corners[1] = bottom;
        corners[2] = corners[3] = top;
        mesh.Changed();
    }

    protected override Mesh MakeMesh()
    {
        var mesh = Mesh.Quad(new(new(-Size.X / 2f, OffsetY), new(Size.X / 2f, OffsetY + Size.Y)), Material.Opaque);
        mesh.Colors = new Color32[mesh.Vertices.Length];
        return mesh;
    }
}
