namespace Quarn.Characters;

/// <summary>While its prop is on, everybody in it makes the same face. A button steps through the faces.</summary>
public sealed class FacialExpressionForcer : Component, ILateUpdate
{
    static readonly int ExpressionCount = Enum.GetValues<FaceExpressionEnum>().Length;

    /// <summary>The node under which the prop holds its characters.</summary>
    [Authored] public Node CharacterParent = null!;

    /// <summary>Its stepped animation has a frame for each expression.</summary>
    [Authored] public EffectObject? NextExpressionButton;

    [Authored] public FaceExpressionEnum CurrentExpression;

    readonly List<FaceAnimator> faces = [];
    bool isEnabled;

    /// <summary>Switching off lets all faces relax.</summary>
    public void SetIsEnabled(bool enabled)
    {
        isEnabled = enabled;
        if (!enabled) Force(FaceExpressionEnum.Neutral);
    }

    public void OnButtonTap() => CurrentExpression = Wrapped((int)CurrentExpression + 1);

    // Late, so that it wins over blinks and whatever else moved a face in this step.
    public void LateUpdate(float dt)
    {
        if (isEnabled) Force(CurrentExpression);
    }

    protected override void TurnedOn() => NextExpressionButton?.StatelessTappable.OnTapped += OnButtonTap;

    protected override void Start()
    {
        if (NextExpressionButton is { } button) CurrentExpression = Wrapped(button.StepTappable.CurrentFrame);
    }

    protected override void TurnedOff() => NextExpressionButton?.StatelessTappable.OnTapped -= OnButtonTap;

    static FaceExpressionEnum Wrapped(int number) => (FaceExpressionEnum)(number % ExpressionCount);

    // They are sought anew each time: one may have left and another come without their number changing.
    void Force(FaceExpressionEnum expression)
    {
        faces.Clear();
        foreach (var face in CharacterParent.GetAllInChildren(into: faces)) face.SetExpressionAndStay(expression);
    }
}
