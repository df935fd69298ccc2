namespace Quarn.Behaviours;

/// <summary>Shows the device's time in digits. Frame n of each animator is the digit n.</summary>
public sealed class DigitalClockBehaviour : Component, IUpdate, IChecksContent
{
    const float SpookySecondsPerSecond = 4f;

    [Authored] public MeshAnimator HoursLeftDigit = null!, HoursRightDigit = null!;
    [Authored] public MeshAnimator MinutesLeftDigit = null!, MinutesRightDigit = null!;
    [Authored] public MeshAnimator? SecondsLeftDigit, SecondsRightDigit;

    /// <summary>13:05 reads 01:05. The hour after midnight stays 00.</summary>
    [Authored] public bool TwelveHoursClock;

    /// <summary>Counts only if both digits for the seconds are given.</summary>
    [Authored] public bool ShowSeconds;

    /// <summary>From nightfall on, the time runs backwards.</summary>
    [Authored] public bool SpookyClock;

    TimeOnly? spookyTime;

    public void CheckContent(Action<string> complain)
    {
        if (HoursLeftDigit is null || HoursRightDigit is null || MinutesLeftDigit is null || MinutesRightDigit is null)
            complain("A digital clock needs two digits for the hours and two for the minutes.");
    }

    public void Update(float dt)
    {
        var now = TimeOnly.FromTimeSpan(Game.Time.Local.TimeOfDay);
        var isHaunted = SpookyClock && !Sun.IsDay;
        spookyTime = isHaunted ? (spookyTime ?? now).Add(TimeSpan.FromSeconds(-SpookySecondsPerSecond * dt)) : null;

        var time = spookyTime ?? now;
        Show(TwelveHoursClock && time.Hour > 12 ? time.Hour - 12 : time.Hour, HoursLeftDigit, HoursRightDigit);
        Show(time.Minute, MinutesLeftDigit, MinutesRightDigit);
        if (ShowSeconds && SecondsLeftDigit is { } left && SecondsRightDigit is { } right) Show(time.Second, left, right);
    }

    static void Show(int number, MeshAnimator left, MeshAnimator right)
    {
        left.Jump(number / 10);
        right.Jump(number % 10);
    }
}
