namespace Quarn.Characters;

/// <summary>While enabled, gives all characters in a prop the same expression. A button steps to the next one.</summary>
public sealed class FacialExpressionForcer : Component, ILateUpdate
{
    static readonly int ExpressionCount = Enum.GetValues<FaceExpressionEnum>().Length;

    /// <summary>The node under which the prop holds its characters.</summary>
    [Authored] public Node CharacterParent = null!;

    /// <summary>The button's stepped animation has a frame for each expression.</summary>
    [Authored] public EffectObject? NextExpressionButton;

    List<FaceAnimator> faces = [], formerFaces = [];
    bool isEnabled;

    public FaceExpressionEnum CurrentExpression { get; private set; }

    /// <summary>Disabling gives all faces their own expression back.</summary>
    public void SetIsEnabled(bool enabled)
    {
        isEnabled = enabled;
        if (!enabled) Force(null);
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

    static FaceExpressionEnum OwnExpressionOf(FaceAnimator face) =>
        face.Owner is IPatient { IsAsleep: true } ? FaceExpressionEnum.Sleepy : FaceExpressionEnum.Neutral;

    // The faces are looked up each time, since characters come and go. Whoever has left gets their own expression back.
    void Force(FaceExpressionEnum? expression)
    {
        (faces, formerFaces) = (formerFaces, faces);
        faces.Clear();
        foreach (var face in CharacterParent.GetAllInChildren(into: faces))
            face.SetExpressionAndStay(expression ?? OwnExpressionOf(face));
        foreach (var face in formerFaces)
            if (face.Exists() && !faces.Contains(face)) face.SetExpressionAndStay(OwnExpressionOf(face));
    }
}
