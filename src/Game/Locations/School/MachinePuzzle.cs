namespace Quarn.Locations;

/// <summary>
/// A machine that runs harder with every button that is on, and opens its glass door when all are. It saves nothing: its
/// buttons, lamps, door and lever remember their own states.
/// </summary>
public sealed class MachinePuzzle : ComponentContainer, ILateUpdate
{
    const float GaugeFlicker = 5f, GaugeStartRotation = 50f, GaugeIncreasePerButton = -22f;
    const float FanBaseSpeed = 0.5f; // Degrees a step.
    const float SecondsForFanToFollow = 2f;

    [Authored] public PuzzlePiece[] PuzzlePieces = [];
    [Authored] public MachineSounds Sounds = new();

    /// <summary>Only the puzzle opens it.</summary>
    [Authored] public SceneObject GlassDoor = null!;

    /// <summary>Behind the door. Switching it off ends the particles and runs the light string.</summary>
    [Authored] public SceneObject Lever = null!;

    [Authored] public Node MyBiggestFan = null!;
    [Authored] public ParticleSystem OnFinishedParticles = null!;
    [Authored] public MeshAnimator LightStringAnimator = null!;

    int oldActiveAmount;
    PuzzlePiece? lastChanged;
    float timeLastButtonPush;
    bool hasSeenButtons;

    [Reported] public int ActiveAmount { get; private set; }

    /// <summary>Degrees a step.</summary>
    [Reported] public float CurrentFanSpeed { get; private set; }

    float SinceLastPush => Game.Time.Now - timeLastButtonPush;

    public void LateUpdate(float dt)
    {
        TurnFan();

        // What the buttons say at the first look is how the child left them.
        var silently = !hasSeenButtons;
        hasSeenButtons = true;
        foreach (var piece in PuzzlePieces)
        {
            if (piece.Active != piece.Button.Tappable.IsOn) SetPuzzlePieceActive(piece, !piece.Active, silently);
            MoveGauge(piece);
        }
        MoveDoor(silently);
        FollowLever();
    }

    protected override void Start()
    {
        GlassDoor.TouchParser?.SetTouchBusy(this, true);
        base.Start();
    }

    static float FanSpeedFor(int amount) => FanBaseSpeed * (amount + 1) * (2 * amount + 1);

    static float GaugeAngleFor(int amount) => GaugeStartRotation + GaugeIncreasePerButton * amount;

    void TurnFan()
    {
        var progress = SinceLastPush / SecondsForFanToFollow;
        CurrentFanSpeed = Maths.Lerp(FanSpeedFor(oldActiveAmount), FanSpeedFor(ActiveAmount), progress);
        MyBiggestFan.LocalAngle += CurrentFanSpeed;
    }

    void SetPuzzlePieceActive(PuzzlePiece piece, bool active, bool silently)
    {
        piece.Active = active;
        lastChanged = piece;
        oldActiveAmount = ActiveAmount;
        ActiveAmount += active ? 1 : -1;
        timeLastButtonPush = Game.Time.Now;

        piece.Lamp.Tappable.SetOn(active, silently);
        if (active) piece.Animator?.Play();
        else piece.Animator?.Stop();
        Sounds.Follow(oldActiveAmount, ActiveAmount, silently);
    }

    void MoveGauge(PuzzlePiece piece)
    {
        if (piece.Active)
        {
            var from = piece == lastChanged ? GaugeStartRotation : GaugeAngleFor(oldActiveAmount);
            piece.LastTimeActive = Game.Time.Now;
            piece.LastAngleActive =
                Maths.Lerp(from, GaugeAngleFor(ActiveAmount), SinceLastPush) + Game.Random.Range(-GaugeFlicker, GaugeFlicker);
        }
        piece.Gauge?.LocalAngle = Maths.Lerp(piece.LastAngleActive, GaugeStartRotation, Game.Time.Now - piece.LastTimeActive);
    }

    void MoveDoor(bool silently)
    {
        var isSolved = ActiveAmount == PuzzlePieces.Length;
        if (isSolved == GlassDoor.Tappable.IsOn) return;

        GlassDoor.Tappable.SetOn(isSolved, silently);
        if (isSolved) OnFinishedParticles.Play();
        else OnFinishedParticles.Stop();
    }

    void FollowLever()
    {
        if (!Lever.Tappable.IsOn)
        {
            OnFinishedParticles.Stop();
            if (!LightStringAnimator.IsPlaying) LightStringAnimator.Play();
        }
        else if (LightStringAnimator.IsPlaying)
        {
            LightStringAnimator.Stop(frame: 0);
        }
    }

    /// <summary>One button, and what shows that it is on.</summary>
    public sealed class PuzzlePiece
    {
        [Authored] public SceneLamp Button = null!, Lamp = null!;
        [Authored] public Node? Gauge;
        [Authored] public MeshAnimator? Animator;

        internal bool Active { get; set; }

        internal float LastTimeActive { get; set; }

        internal float LastAngleActive { get; set; } = GaugeStartRotation;
    }
}
