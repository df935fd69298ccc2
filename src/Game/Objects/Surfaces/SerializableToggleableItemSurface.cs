/*
 * Carries a toggleable surface's On or Off state through a save as one bool, filled by Save and
 * applied by Load.
 */
using static Quarn.Objects.ToggleableItemSurface;

namespace Quarn.Objects;

public sealed class SerializableToggleableItemSurface : RecordOf<ToggleableItemSurface>
{
    bool isOn;

    public override int GetUniqueID() => 25;

    protected override void ExchangeOwn(SaveData file) => isOn = file.Bool(isOn);

    protected override void Save(ToggleableItemSurface surface) => isOn = surface.State == StateEnum.On;

    /// <summary>
    /// Forced, because SetState otherwise returns early when the loaded state equals the current
    /// one, leaving node, touch area and frame unset.
    /// </summary>
    protected override void Load(ToggleableItemSurface surface) =>
        surface.SetState(isOn ? StateEnum.On : StateEnum.Off, force: true);
}
