namespace Quarn.Bramkit;

/// <summary>All that the host can tell the <see cref="Controller"/>. Each comes with one text, which most ignore.</summary>
public enum HostMessage
{
    InvokeOnWebViewWillAppear,
    InvokeOnWebViewDidDisappear,
    InvokeOnPromoWebViewWillAppear,

    /// <summary>With the text "error" if the page could not be shown.</summary>
    InvokeOnPromoWebViewDidDisappear,
    InvokeOnParentsWebViewWillAppear,

    /// <inheritdoc cref="InvokeOnPromoWebViewDidDisappear"/>
    InvokeOnParentsWebViewDidDisappear,
    InvokeOnVideoWillAppear,
    InvokeOnVideoDidDisappear,
    InvokeOnCloseButtonClicked,
    OnSettingsTap,
    OnParentsTap,
    OnPromoTap,

    /// <summary>With an address outside the game.</summary>
    OnOpenURL,

    /// <summary>With a link's message for the game.</summary>
    OnWebViewCustomLink,
}
