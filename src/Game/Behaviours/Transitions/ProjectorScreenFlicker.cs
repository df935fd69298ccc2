namespace Quarn.Behaviours;

/// <summary>Shakes a projected picture in once its screen has come down, and hides it when the screen goes up.</summary>
/// <remarks>It moves its node about the local position (0, 0).</remarks>
public sealed class ProjectorScreenFlicker : Component, IChecksContent
{
    /// <summary>The prop whose mover lowers the screen.</summary>
    [Authored] public EffectObject MovingEffectObject = null!;

    /// <summary>The first renderer at or below this node is the picture.</summary>
    [Authored] public Node ObjectToHide = null!;

    [Authored] public float Duration;

    // The local x and the scale over the share of the duration. The x is mirrored at random.
    [Authored] public Curve ShakeCurveX = Curve.Constant(0f);
    [Authored] public Curve ScaleCurve = Curve.Constant(1f);

    Routine? dance;
    float side = 1f;

    [Reported] public bool IsShowing => Picture is { On: true };

    Renderer? Picture => ObjectToHide?.GetInChildren<Renderer>(includeInactive: true);

    ObjectMover Mover => MovingEffectObject.Mover;

    public void CheckContent(Action<string> complain)
    {
        if (MovingEffectObject is null || Picture is null)
            complain("A ProjectorScreenFlicker needs a MovingEffectObject, and an ObjectToHide that draws something.");
    }

    protected override void TurnedOn()
    {
        Mover.OnMoveBackStart += OnMoveBackStart;
        Mover.OnMoveStart += OnMoveStart;
        Mover.OnMoveFinished += OnMoveFinished;
    }

    protected override void TurnedOff()
    {
        Mover.OnMoveBackStart -= OnMoveBackStart;
        Mover.OnMoveStart -= OnMoveStart;
        Mover.OnMoveFinished -= OnMoveFinished;
    }

    void OnMoveBackStart()
    {
        dance?.Stop();
        Picture!.On = false;
    }

    void OnMoveStart()
    {
        dance?.Stop();
        side = Game.Random.Value > 0.5f ? 1f : -1f;
        Pose(0f);
    }

    void OnMoveFinished() => dance = Run(Dance(MovingEffectObject.IsSettling ? 0f : Duration));

    IEnumerator<Wait> Dance(float seconds)
    {
        Picture!.On = true;
        foreach (var share in RoutineUtils.ZeroToOne(seconds))
        {
            Pose(share);
            yield return Wait.NextStep;
        }
    }

    void Pose(float share)
    {
        Node.LocalXY = new(side * ShakeCurveX.Evaluate(share), 0f);
        Node.LocalScale = new Vector2(ScaleCurve.Evaluate(share)).WithZ(1f);
    }
}
