namespace Quarn.Core;

/// <summary>Rocks its node to and fro about the authored angle, for ever.</summary>
public sealed class Sway : Component, IUpdate
{
    [Authored] public float Degrees = 5f;
    [Authored] public float Seconds = 2f;

    float restingAngle;

    /// <summary>The music's position in its cycle of two beats, from 0 to 1.</summary>
    public static float GlobalSwayAlpha
    {
        get => Game.State<MusicPhase>().Alpha;
        set => Game.State<MusicPhase>().Alpha = value;
    }

    public void Update(float dt) =>
        Node.LocalAngle = restingAngle + Degrees * MathF.Sin(MathF.Tau * Game.Time.SinceSceneLoad / Seconds);

    protected override void Start() => restingAngle = Node.LocalAngle;

    sealed class MusicPhase
    {
        public float Alpha;
    }
}
