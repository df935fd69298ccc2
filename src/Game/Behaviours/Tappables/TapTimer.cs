namespace Quarn.Behaviours;

/// <summary>Tells a tap on a fixed prop from a hold or a scroll.</summary>
public struct TapTimer
{
    int lastStepOfTap;

    public void Pick(int longestTapSteps) => lastStepOfTap = Game.Time.StepNumber + longestTapSteps;

    /// <summary>Soon after the pick, and not at the very edge of the screen, where a finger slips off.</summary>
    public readonly bool IsTap(Touch release) =>
        Game.Time.StepNumber <= lastStepOfTap && Game.MainCamera!.IsScreenPosInsideCameraView(release.Position);
}
