/*
 * Turns a tap into an action and repaints itself from optional delegates. Set gives the text,
 * action and face colour; Reads, ChosenWhile and OnlyWhile then add conditions and return the
 * button, so that calls can be chained. Update asks the delegates anew each time, so they should
 * be cheap and free of side effects.
 */
namespace Quarn.Qa;

/// <summary>A button of the tool. Its label, its highlight and whether it works can each follow the game's state.</summary>
[MadeByCode]
public sealed class QAButton : Component, IUpdate
{
    [Authored] public VornTextView Text = null!;
    [Authored] public SvgMeshInterface Face = null!;

    Func<string>? label;
    Func<bool>? isChosen;
    Func<bool>? isInteractable;
    Color color = ToolColors.Plain;
    /// <summary>
    /// Null until the first Update, so the face is coloured then whatever the colour.
    /// </summary>
    Color? shownColor;

    [Reported] public string Label => Text.Text;

    [Reported] public bool IsChosen => isChosen?.Invoke() ?? false;

    [Reported] public bool IsInteractable => isInteractable?.Invoke() ?? true;

    public void Set(string text, Action action, Color faceColor)
    {
        Text.Text = text;
        color = faceColor;
        // Each call of Set adds another handler, so a second call would make one tap run both
        // actions.
        Node.Need<VornButton>().Tapped += () =>
        {
            // Asked again at the tap, since the state may have changed after the last repaint.
            if (IsInteractable) action();
        };
    }

    public QAButton Reads(Func<string> text)
    {
        // From the next Update on, this replaces the text given to Set; the node keeps its name.
        label = text;
        return this;
    }

    public QAButton ChosenWhile(Func<bool> holds)
    {
        isChosen = holds;
        return this;
    }

    public QAButton OnlyWhile(Func<bool> holds)
    {
        isInteractable = holds;
        return this;
    }

    public void Update(float dt)
    {
        if (label is not null) Text.Text = label();

        // Chosen wins over grey: a button that is both chosen and disabled shows the chosen
        // colour, and only its faint ink tells that it is disabled.
        var wanted = IsChosen ? ToolColors.Chosen : IsInteractable ? color : ToolColors.Grey;
        // The face is recoloured only on a change, sparing it the work at each update.
        if (wanted != shownColor) Face.SetColor(wanted);
        shownColor = wanted;
        Text.SetInk(IsInteractable ? ToolColors.Ink : ToolColors.FaintInk);
    }

    /// <summary>
    /// Paints label and colours at the start instead of waiting for the first regular update.
    /// </summary>
    protected override void Start() => Update(0f);
}
