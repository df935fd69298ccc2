namespace Quarn.Qa;

/// <summary>Fills a column of the tool with headings, texts and controls, which share out the width of their rows.</summary>
public sealed class QAHelper(VornView column)
{
    const float Gap = 0.14f;

    float[] shares = [1f];
    VornView? row;

    /// <summary>What follows goes into rows of so many equal cells.</summary>
    public void Row(int cells) => Row([.. Enumerable.Repeat(1f, cells)]);

    /// <summary>What follows goes into rows whose cells have these proportions.</summary>
    public void Row(float[] proportions)
    {
        shares = proportions;
        row = null;
    }

    /// <summary>Rows of one cell follow it.</summary>
    public void Heading(string text)
    {
        Row(1);
        AddCell("Tool heading", $"{text} heading").GetInChildren<VornTextView>()!.Text = text;
    }

    public void QAText(string text, Color? color = null) => QAText(text, () => text, color);

    /// <param name="name">The node's, by which the robot finds it.</param>
    public void QAText(string name, Func<string> text, Color? color = null) =>
        AddCell("Tool text", name).Need<QAText>().Show(text, color);

    public QAButton QAButton(string text, Action action, Color? color = null)
    {
        var button = AddCell("Tool button", text).Need<QAButton>();
        button.Set(text, action, color ?? ToolColors.Plain);
        return button;
    }

    /// <summary>A row with a value between a down and an up button.</summary>
    public void MakeCounter(string name, Action<int> valueUpdate, Func<string> stringUpdate, int stepSize = 1)
    {
        Row([4f, 1f, 1f]);
        QAText(name, stringUpdate);
        QAButton($"{name} down", () => valueUpdate(-stepSize)).Reads(() => "−");
        QAButton($"{name} up", () => valueUpdate(stepSize)).Reads(() => "+");
    }

    /// <param name="value">From 0 to 1.</param>
    public void Slider(string name, float value, Action<float> moved)
    {
        var slider = AddCell("Tool slider", name).Need<VornSlider>();
        slider.Value = value;
        slider.AddListener(new SliderListener(moved));
    }

    /// <param name="placeholder">Shown while the field is empty.</param>
    public VornTextInputView QAInputField(string placeholder, Action<string>? submitted = null)
    {
        var field = AddCell("Tool field", placeholder).Need<QAInputField>();
        field.Placeholder.Text = placeholder;
        field.InputField.OnSubmit += (_, text) => submitted?.Invoke(text);
        return field.InputField;
    }

    public void Clear()
    {
        foreach (var old in column.Node.Children.ToArray()) old.DestroyAtOnce();
        Row(1);
    }

    Node AddCell(string template, string name)
    {
        if (row is null || row.Node.Children.Count == shares.Length)
            row = Game.Content.Template("Tool row").Instantiate(column.Node).Need<VornView>();

        var width = (row.Size.X - Gap * (shares.Length - 1)) * shares[row.Node.Children.Count] / shares.Sum();
        var cell = Game.Content.Template(template).Instantiate(row.Node).Need<VornView>();
        cell.Node.Name = name;
        cell.Size = cell.Size with { X = width };
        return cell.Node;
    }

    sealed record SliderListener(Action<float> Moved) : IVornSliderListener
    {
        public void SliderMoved(VornSlider slider) => Moved(slider.Value);
    }
}
