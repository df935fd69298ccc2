/*
 * Ties the tool on the hitch to the touches on the tractor. Magnet's attach and detach calls keep
 * the tool field up to date, and the parser's events drive it: hold and move call Work, release
 * and forced release call Rest.
 */
namespace Quarn.Attachment;

/// <summary>A tractor's hitch. While the child holds the tractor, the <see cref="TractorTool"/> on it works.</summary>
public sealed class TractorSpot : Magnet
{
    [Authored] public TouchInputParser OwnerTouchParser = null!;

    /// <summary>Goes round while the tractor is held.</summary>
    [Authored] public MeshAnimator? Wheels;

    TractorTool? tool;

    protected override void AttachObject(ComponentContainer newObject)
    {
        // Only Rest ends a tool's animation, particles and sound, so the former tool must rest
        // before its reference is overwritten.
        tool?.Rest();
        // Null for an item without a TractorTool; holding the tractor then only turns the wheels.
        tool = newObject.Node.Get<TractorTool>();
        if (!newObject.IsSettling) PlayHitching();
        base.AttachObject(newObject);
    }

    protected override void DetachObject(ComponentContainer obj)
    {
        // When another item has taken the hitch already, the detaching of the former one must not
        // clear the new tool.
        if (tool?.Node == obj.Node)
        {
            tool.Rest();
            tool = null;
        }
        base.DetachObject(obj);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        OwnerTouchParser.OnHold += Work;
        OwnerTouchParser.OnMove += Work;
        OwnerTouchParser.OnRelease += Rest;
        OwnerTouchParser.OnForceRelease += Rest;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        OwnerTouchParser.OnHold -= Work;
        OwnerTouchParser.OnMove -= Work;
        OwnerTouchParser.OnRelease -= Rest;
        OwnerTouchParser.OnForceRelease -= Rest;
    }

    void Work(Touch touch, bool insideTouchArea)
    {
        // Runs again on each hold or move event, so wheels that turn already are not restarted
        // from frame 0.
        if (Wheels is { IsPlaying: false }) Wheels.PlayForever(0);
        tool.OrNull()?.Work();
    }

    void Rest(Touch touch, bool insideTouchArea)
    {
        Wheels?.Stop(0);
        tool.OrNull()?.Rest();
    }

    void PlayHitching()
    {
        if (ResourcePackageField.Instance is not { } field) return;

        field.Pfx_RustyPoof?.BurstAt(Node.Position2D);
        AudioManager.Play(AudioParams.Create(field.Sfx_AttachTractor));
    }
}
