namespace Quarn.Locations;

/// <summary>Shakes the camera, and may make the place's light flicker as strongly as it shakes.</summary>
public sealed class CameraShakeEvent : MachineEvent
{
    const float SecondsPerJolt = 0.05f;

    [Authored] public float ShakeDuration;
    [Authored] public Vector2 Magnitude;
    [Authored] public bool ShouldFlickerLights;

    /// <summary>The chance that a full jolt changes the light. Keep it low: quick flashes harm some children.</summary>
    [Authored] public float FlickerMod;

    [Authored] public float FlickerLightLevelMin;

    public override void Run(bool on, bool instantly)
    {
        End();
        if (!on || instantly || ScrollingBackground.GetInstance() is not { } scrolling) return;

        scrolling.CamShake(ShakeType.Pulse, Magnitude, ShakeDuration, SecondsPerJolt);
        if (ShouldFlickerLights && SceneLighting.Instance is { } lighting) Begin(FlickerLights(scrolling, lighting));
    }

    IEnumerator<Wait> FlickerLights(ScrollingBackground scrolling, SceneLighting lighting)
    {
        try
        {
            // A pulse begins with no strength, so the strength cannot tell whether it is over.
            for (var isDimmed = false; scrolling.IsShaking;)
            {
                if (Game.Random.Value <= scrolling.GetCurrentShakeMod() * FlickerMod) isDimmed = !isDimmed;
                if (isDimmed) lighting.EnableLightLevelOverride(FlickerLightLevelMin);
                else lighting.DisableLightLevelOverride();
                yield return Wait.Seconds(SecondsPerJolt);
            }
        }
        finally
        {
            lighting.DisableLightLevelOverride();
        }
    }
}
