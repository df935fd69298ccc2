namespace Quarn.Characters;

/// <summary>The owner of a face, which shows only the sick expression while the owner is sick.</summary>
public interface IFaceOwner
{
    bool IsSick { get; }
}

/// <summary>A face: shows an expression for a while, then falls back to <see cref="DefaultExpression"/>.</summary>
public sealed class FaceAnimator : ComponentContainer, IUpdate
{
    // When the temporary expression ends. A routine would be stopped by switching the face off, and leave the expression on.
    float? fallsBackAt;

    public IFaceOwner? Owner { get; private set; }

    /// <summary>The expression shown while there is no temporary one.</summary>
    [Authored] public FaceExpressionEnum DefaultExpression { get; set; }

    /// <summary>The expression shown now.</summary>
    public FaceExpressionEnum Expression { get; private set; }

    List<MeshAnimator> Animators => field ??= Node.GetAllInChildren<MeshAnimator>();

    public void SetupOwner(IFaceOwner owner) => Owner = owner;

    public bool CanAnimate(FaceExpressionEnum expression)
    {
        if (!Node.ActiveInTree || (Owner is { IsSick: true } && expression != FaceExpressionEnum.Sick)) return false;

        foreach (var animator in Animators)
            if (Has(animator, expression)) return true;
        return false;
    }

    /// <summary>The latest call wins: an earlier expression does not cut this one short.</summary>
    public void SetExpressionTemporarily(FaceExpressionEnum expression, float duration)
    {
        if (!CanAnimate(expression)) return;
        if (duration <= 0f)
        {
            Log.Error("Using SetExpressionTemporarily with invalid duration. "
                + "If you want the expression to stay, you should use SetExpressionAndStay");
            return;
        }

        Show(expression);
        fallsBackAt = World.Time.Now + duration;
    }

    public void SetExpressionAndStay(FaceExpressionEnum expression)
    {
        if (!CanAnimate(expression)) return;

        DefaultExpression = expression;
        FallBack();
    }

    /// <summary>Like <see cref="SetExpressionAndStay"/>, but parts without a frame for it keep the one they show.</summary>
    public void SetExpressionSimple(FaceExpressionEnum expression)
    {
        if (!CanAnimate(expression)) return;

        DefaultExpression = expression;
        Show(expression);
    }

    public void Update(float dt)
    {
        if (World.Time.Now >= fallsBackAt) FallBack();
    }

    protected override void Start()
    {
        base.Start();
        if (fallsBackAt is null) FallBack();
    }

    static bool Has(MeshAnimator animator, FaceExpressionEnum expression) => animator.FrameCount > (int)expression;

    void Show(FaceExpressionEnum expression)
    {
        Expression = expression;
        foreach (var animator in Animators)
            if (Has(animator, expression)) animator.Jump((int)expression);
    }

    void FallBack()
    {
        fallsBackAt = null;
        Expression = DefaultExpression;
        foreach (var animator in Animators) animator.Jump((int)DefaultExpression);
    }
}
