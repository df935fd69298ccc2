/*
 * Links the event types that an authored show can name to the fields that carry them out. Created
 * in the other part sends every EventType through GetEventFromEventType to give each event its
 * owner. During a show, SetMachineState uses the same lookup for each EventRequest, calls Run with
 * its Enable, and then waits for its Duration unless the show runs instantly. An event that the
 * lookup does not return gets no owner, so it could neither begin a routine nor play a sound at
 * the machine.
 */
namespace Quarn.Locations;

// What a show can be made of: one authored event for each type.
public sealed partial class HauntedHouseSlimeMachine
{
    public enum EventType
    {
        None, SetProgressDialEnabled, WarningLightSlowBlink, WarningLightFastBlink, WarningLightVeryFastBlink, WarningLightGlow,
        SetElectricityEnabled, PlayIdleBubbles, PlayBubbleBurst, PlaySlimeSmoke, PlayFallingStuff, RaisePlatform, ShakeCamera,
        ForceSlimeTankPetSleepFace, PlayRumbleSound, ActivateSlimeMask, SetProgressDialGlow, SetElectricityDialGlow,
        SetPowerButtonGlow, SetSlimeTankLight,
    }

    /// <summary>One line of a show: it begins or ends an event, and pauses for <paramref name="Duration"/> seconds.</summary>
    public readonly record struct EventRequest(
        [property: Authored] EventType Type, [property: Authored] bool Enable, [property: Authored] float Duration);

    [Authored] public DialEvent ProgressDial = new();
    [Authored] public SetElectricityEvent Electricity = new();
    /// <summary>
    /// Each of these keeps its own routine, so beginning FastBlink does not stop SlowBlink. A show
    /// has to end a blinking with a request of the same type whose Enable is false.
    /// </summary>
    [Authored] public WarningLightEvent SlowBlink = new(), FastBlink = new(), VeryFastBlink = new(), WarningGlow = new();
    [Authored] public ParticleEvent IdleBubbles = new(), BubbleBurst = new(), SlimeSmoke = new(), FallingStuff = new();
    [Authored] public MoveEvent MovePlatform = new();
    [Authored] public CameraShakeEvent ShakeCamera = new();
    [Authored] public SetFacialExpressionEvent PetSleepFace = new();
    [Authored] public PlaySoundEvent Rumble = new();
    [Authored] public ActivateSlimeMaskEvent ActivateSlimeMask = new();
    [Authored] public SetGlowInTheDark ProgressDialGlow = new(), ElectricityDialGlow = new(), PowerButtonGlow = new();
    [Authored] public SetSceneLamp SlimeTankLight = new();

    /// <summary>
    /// None gives null, which callers skip, so a line of None with a Duration of 2 is a plain pause
    /// of two seconds.
    /// </summary>
    MachineEvent? GetEventFromEventType(EventType type) => type switch
    {
        EventType.None => null,
        EventType.SetProgressDialEnabled => ProgressDial,
        EventType.WarningLightSlowBlink => SlowBlink,
        EventType.WarningLightFastBlink => FastBlink,
        EventType.WarningLightVeryFastBlink => VeryFastBlink,
        EventType.WarningLightGlow => WarningGlow,
        EventType.SetElectricityEnabled => Electricity,
        EventType.PlayIdleBubbles => IdleBubbles,
        EventType.PlayBubbleBurst => BubbleBurst,
        EventType.PlaySlimeSmoke => SlimeSmoke,
        EventType.PlayFallingStuff => FallingStuff,
        EventType.RaisePlatform => MovePlatform,
        EventType.ShakeCamera => ShakeCamera,
        EventType.ForceSlimeTankPetSleepFace => PetSleepFace,
        EventType.PlayRumbleSound => Rumble,
        EventType.ActivateSlimeMask => ActivateSlimeMask,
        EventType.SetProgressDialGlow => ProgressDialGlow,
        EventType.SetElectricityDialGlow => ElectricityDialGlow,
        EventType.SetPowerButtonGlow => PowerButtonGlow,
        EventType.SetSlimeTankLight => SlimeTankLight,
        _ => Missing(type),
    };

    static MachineEvent? Missing(EventType type)
    {
        // Created looks up every type, so a type without an arm is reported when the machine is
        // created, even if no show uses it. A show passes over such an event but still waits for
        // its Duration.
        Log.Error($"{type} hasn't been properly implemented yet!");
        return null;
    }
}
