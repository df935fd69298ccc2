namespace Quarn.Behaviours;

/// <summary>A belt through a scanner, whose warning light blinks while something is in its trigger area.</summary>
public sealed class XRayConveyorBelt : MoveToDestinationAnimator
{
    /// <summary>The seconds from one switch of the light to the next.</summary>
    [Authored] public float WarningLightBlinkRate = 0.5f;

    [Authored] public Node WarningLightOverlay = null!;

    float warningLightSwitchedAt = float.NegativeInfinity;

    [Reported] public bool IsXRayScannerActive { get; private set; }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (TriggerArea is null || WarningLightOverlay is null)
            complain("A scanner needs a TriggerArea and a WarningLightOverlay.");
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!IsXRayScannerActive)
        {
            WarningLightOverlay.Active = false;
        }
        else if (Game.Time.Now - warningLightSwitchedAt > WarningLightBlinkRate)
        {
            warningLightSwitchedAt = Game.Time.Now;
            WarningLightOverlay.Active = !WarningLightOverlay.Active;
        }
    }

    protected override void OnObjectsInsideTriggerAreaChanged(int numOfObjects) => IsXRayScannerActive = numOfObjects > 0;
}
