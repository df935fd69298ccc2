namespace Quarn.Behaviours;

/// <summary>A belt through a scanner, whose warning light blinks while something rides through its trigger area.</summary>
public sealed class XRayConveyorBelt : MoveToDestinationAnimator
{
    /// <summary>The seconds from one switch of the light to the next.</summary>
    [Authored] public float WarningLightBlinkRate = 0.5f;

    [Authored] public Node WarningLightOverlay = null!;

    float warningLightSwitchedAt = float.NegativeInfinity;
    bool somethingIsInside;

    /// <summary>What has stopped in the scanner, behind the luggage before it, is no longer warned of.</summary>
    [Reported] public bool IsXRayScannerActive => IsMoving && somethingIsInside;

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

    protected override void OnObjectsInsideTriggerAreaChanged(int numOfObjects) => somethingIsInside = numOfObjects > 0;
}
