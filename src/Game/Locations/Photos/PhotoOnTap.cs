namespace Quarn.Locations;

/// <summary>A tap on the prop beside it takes a photo.</summary>
public sealed class PhotoOnTap : Component
{
    [Authored] public CameraTrigger Trigger = null!;

    protected override void Created() => Node.Need<EffectObject>().StatelessTappable.OnTapped += Trigger.TakePhoto;
}
