namespace Quarn.Qa;

/// <summary>A line to type in, which says what it is for while it is empty.</summary>
[MadeByCode]
public sealed class QAInputField : Component, IUpdate
{
    [Authored] public VornTextInputView InputField = null!;
    [Authored] public VornTextView Placeholder = null!;

    public void Update(float dt) => Placeholder.Node.Active = InputField is { Text: "", IsEditing: false };
}
