/*
 * Drives the cars of a coaster round a circuit of two rails. Start turns loaded or computed
 * distances into one CarPosition per car, so loaded distances must be set before it runs. The
 * button sets IsRunning and the lever sets playingSpeed; Update eases CurrentSpeed towards that
 * speed or towards 0, moves each CarPosition and then copies it to the car's node. A save reads
 * the distances back out of the same CarPositions.
 */
namespace Quarn.Locations;

/// <summary>Its cars run along the front rail, cross over, and come back along the back rail, at the lever's speed.</summary>
public sealed class AmusementParkRollercoaster : ComponentContainer, IUpdate
{
    const float Acceleration = 25f;

    [Authored] public InputSlider SpeedController = null!;
    [Authored] public EffectObject PlayButton = null!;

    /// <summary>Units a second at the lever's two ends, before a rail's speed curve.</summary>
    [Authored] public float MinSpeed = 1f, MaxSpeed = 1f;

    [Authored] public RailStruct FrontRail = new(), BackRail = new();
    [Authored] public AmusementParkRollercoasterCar[] Cars = [];
    [Authored] public AudioParameters IntroSfx = new(), OuttroSfx = new();
    [Authored] public PlaySoundLoop LoopSfx = new();

    CarPosition[] carPositions = [];
    /// <summary>
    /// The lever's speed, kept up to date while the ride stands still so that the next start uses
    /// it.
    /// </summary>
    float playingSpeed;

    [Reported] public bool IsRunning { get; private set; }

    [Reported] public float CurrentSpeed { get; private set; }

    /// <summary>Where the cars will start. Those without a distance are spread evenly.</summary>
    public float[] LoadedCarsDistFromStart { get; set; } = [];

    float SoundPitch => Maths.Lerp(0.8f, 1.2f, Maths.InverseLerp(MinSpeed, MaxSpeed, CurrentSpeed));

    /// <summary>
    /// Before Start there are no positions to read, so a save made then passes the loaded distances
    /// on unchanged.
    /// </summary>
    public float[] GetCarsDistFromStart() =>
        HasStarted ? [.. carPositions.Select(position => position.DistanceFromStart)] : LoadedCarsDistFromStart;

    public void Update(float dt)
    {
        // From rest to a lever speed of 10 takes 10 / 25 = 0.4 seconds, and stopping takes as
        // long.
        CurrentSpeed = Maths.MoveTowards(CurrentSpeed, IsRunning ? playingSpeed : 0f, Acceleration * dt);
        LoopSfx.AudioParams?.Source?.Pitch = SoundPitch;
        for (var i = 0; i < Cars.Length; i++)
        {
            var car = Cars[i];
            var position = carPositions[i];
            var speed = CurrentSpeed * RailOf(position).SpeedCurve.Evaluate(position.ProgressOnCurrentRail);
            // Move is true only if the car ends on the other rail, so the sort parent changes just
            // then.
            if (position.Move(speed * dt)) SortOntoRail(car, position);
            Place(car, position);
            car.UpdateSpeedVector(position.Orientation * speed);
        }
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableAmusementParkRollercoaster();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (!FrontRail.HasRoomForACar || !BackRail.HasRoomForACar)
            complain($"Each rail must be longer than a car ({CarPosition.CarWidth}).");
        if (Cars.Length > byte.MaxValue) complain($"A save holds at most {byte.MaxValue} cars.");
    }

    protected override void Start()
    {
        base.Start();
        carPositions = [.. Cars.Select((_, index) => new CarPosition(FrontRail.Path, BackRail.Path, StartOf(index)))];
        foreach (var (car, position) in Cars.Zip(carPositions))
        {
            SortOntoRail(car, position);
            Place(car, position);
            car.Node.GetInChildren<AmusementRideCar>()?.ForgetLastPosition();
        }

        PlayButton.Tappable.OnSwitched += HandleTogglePlayButton;
        SpeedController.OnValueChanged += HandleSpeedChange;
        IsRunning = PlayButton.Tappable.IsOn;
        HandleSpeedChange(SpeedController.SliderValue);
    }

    // Whichever way it runs, a car is never upside down.
    static void Place(AmusementParkRollercoasterCar car, CarPosition position)
    {
        var heading = position.Orientation;
        car.Node.LocalPosition = position.Position.WithZ(car.Node.LocalPosition.Z);
        // A heading of (-1, 0) is turned to (1, 0), so a car on its way back is drawn level.
        car.Node.LocalAngle = (heading.X < 0f ? -heading : heading).Angle;
    }

    /// <summary>
    /// A car with no loaded distance, or one that is not finite, gets its share of the rails'
    /// summed length. With rails of 30 and 20 and five cars, car 3 gets 50 / 5 * 3 = 30;
    /// CarPosition takes off the front rail's 30 - 2.6 = 27.4 and puts the car 2.6 along the back
    /// rail.
    /// </summary>
    float StartOf(int car) =>
        car < LoadedCarsDistFromStart.Length && float.IsFinite(LoadedCarsDistFromStart[car])
            ? LoadedCarsDistFromStart[car]
            : (FrontRail.Path.TotalLength + BackRail.Path.TotalLength) / Cars.Length * car;

    RailStruct RailOf(CarPosition position) => position.IsOn2ndPath ? BackRail : FrontRail;

    void SortOntoRail(AmusementParkRollercoasterCar car, CarPosition position) =>
        car.Node.Need<ComponentContainer>().DepthSorting.AttachToOverrideSortParent(RailOf(position).ParentTransform.Node);

    void HandleSpeedChange(float value) => playingSpeed = Maths.Lerp(MinSpeed, MaxSpeed, value);

    void HandleTogglePlayButton(bool silently, bool remotely)
    {
        if (PlayButton.Tappable.IsOn == IsRunning) return;

        IsRunning = !IsRunning;
        AudioManager.Play(AudioParams.Create(Node, (IsRunning ? IntroSfx : OuttroSfx) with { Pitch = SoundPitch }));
        if (IsRunning) LoopSfx.Play();
        else LoopSfx.Stop();
    }
}
