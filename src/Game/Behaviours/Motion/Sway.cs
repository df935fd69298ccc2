namespace Quarn.Behaviours;

/// <summary>Leans its node left and right in time with the map's music.</summary>
public sealed class Sway : Component, ILateUpdate
{
    const float LeansPerSecond = 10f;
    const float LargestLag = 0.03f; // Of the music's cycle, so that neighbours are not exactly in step.

    /// <summary>Degrees; the node leans by 0.84 of them.</summary>
    [Authored] public float BopAmount = 2f;

    float lean;
    float timeOffset;
    bool isEnabled = true;

    /// <summary>The music's position in its cycle of two beats, from 0 to 1.</summary>
    public static float GlobalSwayAlpha
    {
        get => Game.State<MusicPhase>().Alpha;
        set => Game.State<MusicPhase>().Alpha = value;
    }

    [Operation]
    public void Enable() => isEnabled = true;

    [Operation]
    public void Disable() => isEnabled = false;

    [Operation]
    public void ResetSway() => SetAngle(0f);

    protected override void Start() => timeOffset = Game.Random.Range(1f - LargestLag, 1f + LargestLag);

    public void LateUpdate(float dt)
    {
        if (!isEnabled) return;

        var side = (GlobalSwayAlpha + timeOffset) % 1f > 0.5f ? -1f : 1f;
        lean = Maths.MoveTowards(lean, side, LeansPerSecond * dt);
        SetAngle(lean);
    }

    void SetAngle(float swayAmount) => Node.Angle = MathF.Sin(swayAmount) * BopAmount;

    sealed class MusicPhase
    {
        public float Alpha;
    }
}
