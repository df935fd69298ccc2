namespace Quarn.Navigation;

/// <summary>
/// Waits beyond the screen's right edge, and slides in if the server knows a newer version of the game and there is an address to
/// get it from.
/// </summary>
public sealed class UpdateAvailableStartScreenButton : GatedStartScreenButton
{
    const float SecondsToSlide = 0.8f;
    const float WidthBesideLabel = 1f;

    [Authored] public TextRenderer Label = null!;
    [Authored] public Node[] OtherButtonsToMove = [];

    static string StoreUrl => PlaysetPlugin.CurrentApp.Product.StoreUrl;

    protected override void Start()
    {
        if (Network.ParseAddress(StoreUrl) is null) return;

        GameManager.Instance.VersionStateManager.GetVersionCheckState((state, _) =>
        {
            if (state.UpdateExists && IsLive) Run(SlideIn());
        });
    }

    protected override void Open() => Facade.OpenOutside(StoreUrl);

    IEnumerator<Wait> SlideIn()
    {
        yield return Wait.NextStep; // The answer may be known before the label has its words.
        var way = WidthBesideLabel + Label.LocalRect.Width;
        foreach (var node in OtherButtonsToMove.Append(Node).Where(node => node.Exists()))
            node.TweenLocalX(node.LocalXY.X - way, SecondsToSlide).With(Ease.BackOut);
    }
}
