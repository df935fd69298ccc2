namespace Quarn.Engine;

/// <summary>A pattern that lies over a mesh's own colours, wherever the mesh has shapes. Renderers may share one.</summary>
public sealed class Coating
{
    /// <summary>Its pivot lies on the mesh's, lifted by <see cref="StartOffset"/>.</summary>
    public Sprite? Pattern { get; set; }

    public float Scale { get; set; } = 1f;

    public float StartOffset { get; set; }

    public float Alpha { get; set; }

    public bool IsShown => Alpha > 0f && Pattern is not null;

    /// <summary>The part of the mesh's space that the pattern covers.</summary>
    public Rect Place
    {
        get
        {
            var lift = new Vector2(0f, StartOffset);
            return new(Pattern!.Rect.Min * Scale + lift, Pattern.Rect.Max * Scale + lift);
        }
    }
}
