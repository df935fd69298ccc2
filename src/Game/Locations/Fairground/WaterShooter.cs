/*
 * Runs a race between two lanes, each of which keeps its own points and balloon. A tap on a gun
 * adds a point through Spray, Update lets the balloons swell, and when a lane's swelling ends
 * CheckForWinner may call WinGame. The play button leads to ResetWaterGame, which clears both
 * lanes and opens the next game. Start rebuilds the same state from loaded points, so these must
 * be set before it runs.
 */
using static Quarn.Locations.WaterShooterLane.Animations;

namespace Quarn.Locations;

/// <summary>A race for two water guns: each tap swells the player's balloon, and the first that is full pops.</summary>
public sealed class WaterShooter : ComponentContainer, IUpdate
{
    [Authored] public WaterShooterLane Blue = new(), Yellow = new();

    /// <summary>Turning its toggle on begins a new game.</summary>
    [Authored] public EffectObject PlayButton = null!;

    [Authored] public Template? ResetPuff, Confetti;
    [Authored] public PlayRandomClip WaterSpraySound = new(), FaceFlipSound = new(), WinSound = new();
    [Authored] public int PointsToWin = 5;

    /// <summary>Taps on the guns count.</summary>
    [Reported] public bool GameIsActive { get; private set; }

    /// <summary>
    /// Keeps a win from being played twice: the winner's points stay full until the reset, so the
    /// rival's balloon, if it stops swelling later, would otherwise set off WinGame again.
    /// </summary>
    [Reported] public bool WinnerIsDecided { get; private set; }

    /// <summary>
    /// In play only one lane can fill up, but loaded points may fill both, and then Yellow wins.
    /// </summary>
    WaterShooterLane? Winner => Yellow.Points >= PointsToWin ? Yellow : Blue.Points >= PointsToWin ? Blue : null;

    public void Update(float dt)
    {
        if (Blue.Swell(dt)) CheckForWinner(silently: false);
        if (Yellow.Swell(dt)) CheckForWinner(silently: false);
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableWaterShooter();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        var names = Enum.GetNames<WaterShooterLane.Animations>();
        // TurnFace uses the enum's value as the index into FaceAnimations, so the order must match
        // as well as the length.
        if (Blue.FaceAnimations.Length != names.Length || Yellow.FaceAnimations.Length != names.Length)
            complain($"Each lane needs the FaceAnimations {string.Join(", ", names)}.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Blue.Button.StatelessTappable.OnTapped += SprayWaterPlayerOne;
        Yellow.Button.StatelessTappable.OnTapped += SprayWaterPlayerTwo;
        PlayButton.Tappable.OnTurnedOn += PlayButtonClicked;
        PlayButton.Tappable.OnTurnedOff += PlayButtonReleased;
    }

    protected override void Start()
    {
        base.Start();
        Blue.ShowLoadedPoints();
        Yellow.ShowLoadedPoints();
        GameIsActive = PlayButton.Tappable.IsOn;
        // The button is locked only in a game that has begun: with it on, a score of 2 to 1 locks
        // it, while 0 to 0 leaves it free.
        PlayButton.Tappable.MyEnabled = !GameIsActive || Blue.Points + Yellow.Points == 0;
        // Comes last, because a loaded win closes the game, frees the button and hides the balloon
        // that ShowLoadedPoints has just set.
        CheckForWinner(silently: true);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Blue.Button.StatelessTappable.OnTapped -= SprayWaterPlayerOne;
        Yellow.Button.StatelessTappable.OnTapped -= SprayWaterPlayerTwo;
        PlayButton.Tappable.OnTurnedOn -= PlayButtonClicked;
        PlayButton.Tappable.OnTurnedOff -= PlayButtonReleased;
    }

    void SprayWaterPlayerOne() => Spray(Blue);

    void SprayWaterPlayerTwo() => Spray(Yellow);

    void Spray(WaterShooterLane lane)
    {
        if (!GameIsActive) return;

        lane.Spray();
        // The winning tap closes the game at once, though the balloon pops only when its swelling
        // ends, so the rival cannot score in between.
        GameIsActive = Winner is null;
        WaterSpraySound.Stop();
        WaterSpraySound.Play();
    }

    void CheckForWinner(bool silently)
    {
        if (!WinnerIsDecided && Winner is { } winner) WinGame(winner, silently);
    }

    // The face that the winner has soaked is the one that loses.
    void WinGame(WaterShooterLane winner, bool silently)
    {
        WinnerIsDecided = true;
        GameIsActive = false;
        // Silent, because PlayButtonReleased answers any other release by turning the button on
        // again, which would start a new game over the win.
        PlayButton.Tappable.TurnOff(silently: true);
        PlayButton.Tappable.MyEnabled = true;
        winner.Pop(silently);
        winner.TurnFace(NeutralToLose, silently);
        RivalOf(winner).TurnFace(NeutralToWin, silently);
        if (silently) return;

        FaceFlipSound.Play();
        WinSound.Play();
        Confetti?.BurstAt(winner.Face.Node.Position2D);
    }

    void PlayButtonClicked(bool silently, bool remotely)
    {
        if (!silently) ResetWaterGame();
    }

    // It is down from the start, and a press before the first shot begins the game too.
    void PlayButtonReleased(bool silently, bool remotely)
    {
        if (!silently) PlayButton.Tappable.TurnOn();
    }

    void ResetWaterGame()
    {
        // Winner is worked out from the points, so the faces must be turned back before the lanes
        // are reset to 0.
        if (Winner is { } winner)
        {
            winner.TurnFace(LoseToNeutral);
            RivalOf(winner).TurnFace(WinToNeutral);
        }
        else
        {
            Blue.TurnPlate();
            Yellow.TurnPlate();
        }
        Blue.Reset(ResetPuff);
        Yellow.Reset(ResetPuff);
        FaceFlipSound.Play();
        WinnerIsDecided = false;
        GameIsActive = true;
        PlayButton.Tappable.MyEnabled = false;
    }

    WaterShooterLane RivalOf(WaterShooterLane lane) => lane == Blue ? Yellow : Blue;
}
