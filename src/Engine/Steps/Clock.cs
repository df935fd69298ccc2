namespace Quarn.Engine;

/// <summary>Gives all times, the date too. Only steps and its own methods move it.</summary>
/// <param name="start">The date and the time of day now.</param>
/// <param name="age">How long the app has been running already.</param>
public sealed class Clock(DateTimeOffset start, TimeSpan age = default)
{
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    const float ShortestDelta = 0.0001f; // Speeds are divided by Delta, so it stays above 0 even while time stands still.

    DateTimeOffset beginning = start - age;
    double unscaled = age.TotalSeconds;
    double sceneBegan;
    int stepBeforeScene;

    /// <summary>Raised for each picture that a window draws, with the real seconds since the one before.</summary>
    public event Action<float>? FrameShown;

    public float Scale { get; set; } = 1f;

    /// <summary>The game time that this step takes.</summary>
    public float Delta { get; private set; } = StepSeconds;

    /// <summary>Game seconds since the start of the app; one value during a step.</summary>
    public float Now => (float)ExactNow;

    public float Unscaled => (float)unscaled;

    /// <summary>Like <see cref="Unscaled"/>, but also counts pauses and time that was dropped.</summary>
    public float Real => (float)ExactReal;

    public float SinceSceneLoad => (float)(ExactNow - sceneBegan);

    public int StepNumber { get; private set; }

    /// <summary>1 in the scene's first step, in which its things start.</summary>
    public int StepOfScene => StepNumber - stepBeforeScene;

    /// <summary>The date and the time of day, with their time zone.</summary>
    public DateTimeOffset Moment => beginning.AddSeconds(ExactReal);

    public DateTime Utc => Moment.UtcDateTime;

    public DateTime Local => Moment.DateTime;

    internal double ExactNow { get; private set; } = age.TotalSeconds;

    internal double ExactReal { get; private set; } = age.TotalSeconds;

    /// <summary>Adds time in which no steps ran to <see cref="Real"/>.</summary>
    public void PassRealTime(double seconds) => ExactReal += seconds;

    /// <summary>Sets the date, the time of day and the time zone, as a device's owner would. No game time passes.</summary>
    public void Set(DateTimeOffset moment) => beginning = moment.AddSeconds(-ExactReal);

    /// <summary>Sets the date and the time of day in the same time zone.</summary>
    public void SetLocal(DateTime local) => Set(new(local, Moment.Offset));

    public void NoteFrame(float seconds) => FrameShown?.Invoke(MathF.Max(seconds, ShortestDelta));

    internal void BeginScene() => (sceneBegan, stepBeforeScene) = (ExactNow, StepNumber);

    internal void Tick()
    {
        StepNumber++;
        Delta = MathF.Max(StepSeconds * Scale, ShortestDelta);
        ExactNow += Delta;
        unscaled += StepSeconds;
        ExactReal += StepSeconds;
    }
}
