namespace Quarn.Behaviours;

/// <summary>Tells a tap on a fixed prop from a hold or a scroll.</summary>
public struct TapTimer
{
    const int LongestTapSteps = Clock.StepsPerSecond / 5;

    int pickedInStep;

    public void Pick() => pickedInStep = Game.Time.StepNumber;

    /// <summary>Soon after the pick, and not at the very edge of the screen, where a finger slips off.</summary>
    public readonly bool IsTap(Touch release) =>
        Game.Time.StepNumber - pickedInStep <= LongestTapSteps && Game.MainCamera!.IsScreenPosInsideCameraView(release.Position);
}
