namespace Quarn.Locations;

/// <summary>Its cars run round an ellipse about its drum, and their seats bob. The lever sets speed and bobbing.</summary>
public sealed class AmusementParkCarousel : ComponentContainer, IUpdate
{
    const float SlowestBobs = 0.15f, FastestBobs = 0.5f; // A second.
    const float HighestSeat = 3f;
    const float SeatSpeed = 2f, SeatSinkSpeed = 1.2f;
    const float BobDrift = 0.2f; // Radians a second, so that a single bob does not always peak at the same spot.

    [Authored] public InputSlider SpeedController = null!;
    [Authored] public EffectObject PlayButton = null!;

    /// <summary>The half-axes of the ellipse.</summary>
    [Authored] public Vector2 TracksSize = Vector2.One;

    /// <summary>Tilts the ellipse: y added for each unit of x.</summary>
    [Authored] public float TracksShearY;

    /// <summary>The parts under which the cars of each half are sorted.</summary>
    [Authored] public ComponentContainer FrontParent = null!, BackParent = null!;

    [Authored] public ComponentContainer[] Cars = [];

    /// <summary>The part of each car that bobs.</summary>
    [Authored] public ComponentContainer[] CarSeats = [];

    [Authored] public AudioParameters IntroSfx = new(), OuttroSfx = new();
    [Authored] public PlaySoundLoop LoopSfx = new();
    [Authored] public float AccelerationTime = 1f, WobbleTime = 1f, WobbleAmplitude = 1f;
    [Authored] public float SeatMinY = 1f;

    AmusementRideCar?[] rideCarBehaviours = [];
    AudioParams? introOuttroAudioParams;
    float normalizedSpeed, targetNormalizedSpeed;
    float seatMaxY, verticalMovementOffset;
    int verticalMovementFrequency = 1; // Bobs in a turn.
    float sinceToggle = float.PositiveInfinity;

    /// <summary>The first car's share of a turn, from the right end through the back half.</summary>
    [Authored, Reported] public float Progress { get; set; }

    [Reported] public bool IsRunning { get; private set; }

    float SoundsPitch => Maths.Lerp(0.6f, 1.2f, normalizedSpeed);

    public void Update(float dt)
    {
        sinceToggle += dt;
        normalizedSpeed = Maths.MoveTowards(normalizedSpeed, IsRunning ? targetNormalizedSpeed : 0f, dt);
        var turnsPerSecond = TurnsPerSecond();
        Progress = Maths.Repeat(Progress + turnsPerSecond * dt, 1f);
        for (var i = 0; i < Cars.Length; i++)
        {
            PlaceCar(i);
            BobSeat(i, dt);
            rideCarBehaviours[i]?.SmoothedVelocity = turnsPerSecond * TracksSize.X * MathF.Tau;
        }
        if (!IsRunning) return;

        if (verticalMovementFrequency == 1)
            verticalMovementOffset = Maths.Repeat(verticalMovementOffset + BobDrift * dt, MathF.Tau);
        LoopSfx.AudioParams?.Source?.Pitch = SoundsPitch;
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableAmusementParkCarousel();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (CarSeats.Length != Cars.Length) complain("Each of the Cars needs one of the CarSeats.");
    }

    protected override void Start()
    {
        base.Start();
        rideCarBehaviours = [.. Cars.Select(car => car.Node.GetInChildren<AmusementRideCar>())];
        for (var i = 0; i < Cars.Length; i++) PlaceCar(i);
        UpdateNormalizedSpeed(SpeedController.SliderValue);
        SpeedController.OnValueChanged += UpdateNormalizedSpeed;
        PlayButton.Tappable.OnSwitched += HandleTogglePlayButton;
        IsRunning = PlayButton.Tappable.IsOn;
        if (IsRunning) LoopSfx.Play();
    }

    void UpdateNormalizedSpeed(float value)
    {
        targetNormalizedSpeed = value;
        verticalMovementFrequency = (int)MathF.Round(Maths.Lerp(3.4f, 0.6f, value));
        seatMaxY = Maths.Lerp(SeatMinY, HighestSeat, value);
        if (verticalMovementFrequency == 2) verticalMovementOffset = MathF.PI / 4f;
    }

    void HandleTogglePlayButton(bool silently, bool remotely)
    {
        if (PlayButton.Tappable.IsOn == IsRunning) return;

        IsRunning = !IsRunning;
        sinceToggle = 0f;
        AudioManager.Stop(introOuttroAudioParams);
        introOuttroAudioParams = AudioParams.Create(Node, (IsRunning ? IntroSfx : OuttroSfx) with { Pitch = SoundsPitch });
        AudioManager.Play(introOuttroAudioParams);
        if (IsRunning) LoopSfx.Play();
        else LoopSfx.Stop();
    }

    // It eases in after a start, and rocks to and fro after a stop.
    float TurnsPerSecond()
    {
        var rate = Maths.Lerp(SlowestBobs, FastestBobs, normalizedSpeed) / verticalMovementFrequency;
        return IsRunning
            ? rate * Ease.QuadOut.At(Maths.Clamp01(sinceToggle / AccelerationTime))
            : rate * rate * Settling.Elastic(Maths.Clamp01(sinceToggle / WobbleTime)) * WobbleAmplitude;
    }

    float PhaseOf(int car) => Maths.Repeat(Progress + (float)car / Cars.Length, 1f);

    void PlaceCar(int index)
    {
        var car = Cars[index];
        var phase = PhaseOf(index);
        var point = Vector2.UnitX.Turned(360f * phase) * TracksSize;
        car.Node.LocalPosition = new(point.X, point.Y + point.X * TracksShearY, car.Node.LocalPosition.Z);

        // The car stays where it is in the tree, because saves know a thing's parts by their order.
        var half = phase < 0.5f ? BackParent : FrontParent;
        if (car.DepthSorting.OverrideSortParent != half) car.DepthSorting.AttachToOverrideSortParent(half.Node);
    }

    void BobSeat(int index, float dt)
    {
        var seat = CarSeats[index].Node;
        var wave = MathF.Cos(verticalMovementOffset + MathF.Tau * PhaseOf(index) * verticalMovementFrequency);
        seat.LocalY = IsRunning || sinceToggle <= WobbleTime
            ? Maths.MoveTowards(seat.LocalY, Maths.Lerp(SeatMinY, seatMaxY, (1f + wave) / 2f), SeatSpeed * dt)
            : Maths.MoveTowards(seat.LocalY, SeatMinY, SeatSinkSpeed * dt);
    }
}
