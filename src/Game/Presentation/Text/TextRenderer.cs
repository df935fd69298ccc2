namespace Quarn.Presentation;

/// <summary>Shows a text, in the world or on a canvas. Its bounds are the box of its lines, right at once.</summary>
public sealed class TextRenderer : Renderer
{
    /// <summary>Giving it the same text or style again costs nothing.</summary>
    [Authored]
    public string Text { get; set => Change(ref field, value); } = "";

    [Authored]
    public TextStyle Style { get; set => Change(ref field, value); } = new();

    /// <summary>The box of its lines in its node's own space.</summary>
    public Rect LocalRect => Mesh?.Bounds.Rect ?? default;

    protected override Mesh? MakeMesh() => Text.Length == 0 ? null : TextMesh.Of(Text, Style);

    void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;

        setting = value;
        Mesh = null;
    }
}
