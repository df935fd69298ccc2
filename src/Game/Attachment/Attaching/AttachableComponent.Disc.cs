namespace Quarn.Attachment;

// The thing as a disc for a disc player.
public sealed partial class AttachableComponent
{
    [Authored] public bool AttachToTv { get => field && !Suspension.IsLocked; set; }

    /// <summary>The film on the disc. A disc without one shows static.</summary>
    [Authored] public Film? VideoFileName;
}
