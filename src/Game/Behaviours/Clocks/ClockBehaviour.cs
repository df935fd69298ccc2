namespace Quarn.Behaviours;

/// <summary>Turns a clock's hands to the device's time. The first sound source on or below its node is the tick.</summary>
public sealed class ClockBehaviour : Component, IUpdate, IChecksContent
{
    const float DegreesPerHour = 30f, DegreesPerMinute = 6f, DegreesPerSecond = 6f;
    const float SpookyDegreesPerStep = 1f; // Of the minute hand.

    /// <summary>The hands point to twelve at angle 0.</summary>
    [Authored] public Node Hours = null!, Minutes = null!;

    [Authored] public Node? Seconds;

    /// <summary>At night the hands run backwards.</summary>
    [Authored] public bool SpookyClock;

    /// <summary>The seconds that each hand of a spooky clock takes to gather speed, in its first night.</summary>
    [Authored] public float DurationMinute = 0.5f, DurationHour = 0.5f;

    SoundSource? tick;
    int curSecond;
    float progressMinute, progressHour;

    static TimeSpan Now => Game.Time.Local.TimeOfDay;

    public void CheckContent(Action<string> complain)
    {
        if (Hours is null || Minutes is null) complain("A clock needs its hands for Hours and Minutes.");
    }

    protected override void Start()
    {
        tick = Node.GetInChildren<SoundSource>();
        curSecond = Now.Seconds;
        TurnHandsToNow(share: 1f);
    }

    public void Update(float dt)
    {
        if (SpookyClock && !Sun.IsDay) SpinBackwards(dt);
        else if (Sun.GetInstance()?.GetRotationProgress() is { } progress and < 1f) TurnHandsToNow(progress);
        else ShowTime();
    }

    void SpinBackwards(float dt)
    {
        progressMinute = Maths.Clamp01(progressMinute + dt / DurationMinute);
        progressHour = Maths.Clamp01(progressHour + dt / DurationHour);
        Minutes.LocalAngle += SpookyDegreesPerStep * progressMinute;
        Hours.LocalAngle += SpookyDegreesPerStep * progressHour * DegreesPerHour / 360f;
    }

    void TurnHandsToNow(float share)
    {
        Hours.LocalAngle = Maths.LerpAngle(Hours.LocalAngle, -DegreesPerHour * (float)Now.TotalHours, share);
        Minutes.LocalAngle = Maths.LerpAngle(Minutes.LocalAngle, -DegreesPerMinute * (float)Now.TotalMinutes, share);
    }

    void ShowTime()
    {
        TurnHandsToNow(share: 1f);
        var second = Now.Seconds;
        Seconds?.LocalAngle = -DegreesPerSecond * second;
        if (second != curSecond) tick?.Play();
        curSecond = second;
    }
}
