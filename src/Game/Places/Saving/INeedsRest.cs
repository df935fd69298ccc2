namespace Quarn.Places;

/// <summary>
/// Something that for some seconds fits no record: food on its way into a machine, a vault that is closing. A save during play
/// waits for it. Any other save brings it to rest first, by <see cref="OvraSerialization.GoingToSaveWorld"/>.
/// </summary>
public interface INeedsRest
{
    bool IsAtRest { get; }
}
