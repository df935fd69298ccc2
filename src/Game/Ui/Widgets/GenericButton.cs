namespace Quarn.Ui;

/// <summary>A button of a canvas that grows while it is pressed.</summary>
public class GenericButton : Button, IUpdate
{
    const float TimeToScale = 0.1f;

    /// <summary>What grows; null for its own node.</summary>
    [Authored] public Node? OverrideTransform;

    [Authored] public float OverridePressedScale = 1.2f;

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

    float ScaleIn(ButtonState state) => state == ButtonState.Pressed ? OverridePressedScale : 1f;
}
