namespace Quarn.Ui;

/// <summary>A button of a canvas that grows while it is pressed.</summary>
public class GenericButton : Button, IUpdate
{
    const float TimeToScale = 0.1f;
    const float PressedScale = 1.2f;

    /// <summary>What grows; null for its own node.</summary>
    [Authored] public Node? OverrideTransform;

    /// <summary>0 for the usual growth.</summary>
    [Authored] public float OverridePressedScale;

    ButtonState previousState;
    float fromScale = 1f;
    float targetScale = 1f;
    float scaleTime;

    public void Update(float dt)
    {
        if (State != previousState)
        {
            (fromScale, targetScale) = (ScaleIn(previousState), ScaleIn(State));
            scaleTime = 0f;
            previousState = State;
            StateChanged();
        }

        (OverrideTransform.OrNull() ?? Node).LocalScaleXY = new(Maths.Lerp(fromScale, targetScale, scaleTime / TimeToScale));
        scaleTime += Clock.StepSeconds;
    }

    protected virtual void StateChanged() { }

    float ScaleIn(ButtonState state) =>
        state != ButtonState.Pressed ? 1f
        : OverridePressedScale == 0f ? PressedScale
        : OverridePressedScale;
}
