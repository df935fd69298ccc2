/*
 * Turns taps on three tiles into host messages, raised through Tapped. Tell drops a tap while the
 * start screen is covered or its interactions are locked. ShowPromo also decides whether the promo
 * tile is seen.
 */
using Quarn.Navigation;

namespace Quarn.Bramkit;

/// <summary>The three small tiles in a corner of the start screen.</summary>
public sealed class HostTiles : Component
{
    [Authored] public VornButton Settings = null!;
    [Authored] public VornButton Parents = null!;
    [Authored] public VornButton Promo = null!;
    [Authored] public WebImage PromoImage = null!;

    public event Action<HostMessage>? Tapped;

    /// <param name="imageUrl">Null hides the tile.</param>
    public void ShowPromo(string? imageUrl)
    {
        if (imageUrl is not null) PromoImage.Load(imageUrl);
        Promo.Node.Active = imageUrl is not null;
    }

    protected override void Created()
    {
        Settings.Tapped += () => Tell(HostMessage.OnSettingsTap);
        Parents.Tapped += () => Tell(HostMessage.OnParentsTap);
        Promo.Tapped += () => Tell(HostMessage.OnPromoTap);
        // A picture that cannot be loaded takes the same path as a null address, so no empty tile
        // stays.
        PromoImage.Failed += () => ShowPromo(null);
    }

    void Tell(HostMessage message)
    {
        if (!StartScreenUIManager.IsCovered && !LoadingManager.LockGuiInteractions) Tapped?.Invoke(message);
    }
}
