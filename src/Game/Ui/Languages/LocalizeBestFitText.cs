namespace Quarn.Ui;

/// <summary>For a view with a text renderer: breaks the text into lines, at the largest size at which it fits the view.</summary>
public sealed class LocalizeBestFitText : Localizer
{
    const float SizesPerUnit = 100f;

    /// <summary>Font sizes, as in the text styles: 100 is one unit.</summary>
    [Authored] public int MinSize = 24;

    [Authored] public int MaxSize = 42;

    /// <summary>Changes the text before it is fitted, as for filling it in.</summary>
    public Func<string, string>? Rewrite { get; set; }

    protected override void Show(string text)
    {
        text = Rewrite?.Invoke(text) ?? text;
        var mesh = Node.Need<TextRenderer>();
        var room = Node.Need<VornView>().Size * SizesPerUnit;
        var size = Locale.BestFitFontSizeForText(text, mesh.Style, (MinSize, MaxSize), room);
        mesh.Style = mesh.Style with { FontSize = size, CharacterSize = 10f / SizesPerUnit };
        mesh.Text = Locale.GetStringConstrainedToWidth(text, mesh.Style, size, room.X);
    }
}
