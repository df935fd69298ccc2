using System.Globalization;

namespace Quarn.Ui;

/// <summary>Takes the keyboard when it is tapped, until Return, or Escape, which brings its old text back.</summary>
/// <remarks>Its text stays as typed, however it is shown.</remarks>
public sealed class VornTextInputView : VornTextView, IVornResponder
{
    const float BlinkSeconds = 1f;
    const float CaretShare = 0.6f;

    /// <summary>Shows a dot for each character.</summary>
    [Authored] public bool Secure;

    [Authored] public bool WantsTouches = true;

    /// <summary>On a child. It blinks at the end of the text while that is being typed.</summary>
    [Authored] public Renderer? Caret;

    string dots = "";
    string textBeforeEditing = "";
    float lastTypedAt;

    public event Action<VornTextInputView>? OnShowKeyboard;

    public event Action<VornTextInputView, string>? OnSubmit;

    public bool IsEditing => Game.State<Keyboard>().Owner == this;

    // Before all others whom Escape would close.
    protected override int UpdateOrder => StepOrders.UiTouches;

    protected override string ShownText
    {
        get
        {
            if (!Secure) return Text;

            if (dots.Length != Text.Length) dots = new('•', Text.Length);
            return dots;
        }
    }

    /// <summary>Another field that has the keyboard submits first.</summary>
    public void ShowKeyboard()
    {
        if (IsEditing) return;

        Game.State<Keyboard>().Owner?.Submit();
        Game.State<Keyboard>().Owner = this;
        textBeforeEditing = Text;
        lastTypedAt = Game.Time.Unscaled;
        OnShowKeyboard?.Invoke(this);
    }

    [Operation]
    public void Submit()
    {
        EndEditing();
        OnSubmit?.Invoke(this, Text);
    }

    public TouchType GetRespondsToTouchTypesMask() => TouchType.Tap;

    public bool WantsTouch(Vector2 touchPosition) => WantsTouches;

    public void TouchBegan(VornInternalTouch touch) { }

    public void TouchUpdated(VornInternalTouch touch) { }

    public void TouchCancelled(VornInternalTouch touch) { }

    public void TouchEnded(VornInternalTouch touch)
    {
        if (HitTestScreenPosition(touch.Position)) ShowKeyboard();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (IsEditing) TakeKeys(World.Input);
    }

    public override void UpdateTextComponent()
    {
        TextComponent.ShowsTags = true;
        base.UpdateTextComponent();
        if (Caret?.Mesh is not { } bar) return;

        Caret.On = IsEditing && (Game.Time.Unscaled - lastTypedAt) % BlinkSeconds < BlinkSeconds * CaretShare;
        Caret.Node.LocalXY = new(TextMesh.LocalRect.Max.X + bar.Bounds.Size.X, TextMesh.LocalRect.Center.Y);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        EndEditing();
    }

    void EndEditing()
    {
        if (IsEditing) Game.State<Keyboard>().Owner = null;
    }

    void TakeKeys(Input input)
    {
        var before = Text;
        Text += input.TypedText;
        if (input.WentDown(Key.Backspace) && Text != "") Text = Text[..StringInfo.ParseCombiningCharacters(Text)[^1]];
        if (Text != before) lastTypedAt = Game.Time.Unscaled;
        if (input.WentDown(Key.Return)) Submit();
        if (!input.Take(Key.Escape)) return;

        Text = textBeforeEditing;
        EndEditing();
    }

    sealed class Keyboard
    {
        public VornTextInputView? Owner { get; set; }
    }
}
