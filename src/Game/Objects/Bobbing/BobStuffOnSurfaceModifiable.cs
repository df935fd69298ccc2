namespace Quarn.Objects;

/// <summary>A bobbing surface whose waves a machine can make higher or faster.</summary>
public sealed class BobStuffOnSurfaceModifiable : BobStuffOnSurface
{
    [Authored] public float LerpSpeed = 5f;

    float targetBobHeight, targetBobSpeed;

    /// <summary>The waves change to these values gradually.</summary>
    public void SetValues(float newHeight, float newSpeed)
    {
        targetBobHeight = newHeight;
        targetBobSpeed = newSpeed;
    }

    public override void LateUpdate(float dt)
    {
        BobHeight = Maths.Lerp(BobHeight, targetBobHeight, dt * LerpSpeed);
        BobSpeed = Maths.Lerp(BobSpeed, targetBobSpeed, dt * LerpSpeed);
        base.LateUpdate(dt);
    }

    protected override void TurnedOn()
    {
        SetValues(BobHeight, BobSpeed);
        base.TurnedOn();
    }
}
