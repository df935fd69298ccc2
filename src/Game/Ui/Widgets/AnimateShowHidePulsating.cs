namespace Quarn.Ui;

/// <summary>While it is shown, it also swells now and then to catch the eye.</summary>
public sealed class AnimateShowHidePulsating : AnimateShowHide
{
    const float Swelling = 0.2f;
    const float SmallestSeenSquared = 0.01f;

    [Authored] public float Interval = 2f;
    [Authored] public float Duration = 0.5f;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (Interval <= 0f || Duration <= 0f || Node.LocalScaleXY.LengthSquared() <= SmallestSeenSquared) return;

        Node.LocalScaleXY += new Vector2(Swelling * float.SinPi(Ease.QuadOut.At(Game.Time.Now % Interval / Duration)));
    }
}
