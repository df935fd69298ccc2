/*
 * Takes a page from address to screen. Open announces the viewer and calls Go, Fetch downloads and
 * reads the page, Show rebuilds the body and FitAround sizes the panel. A tapped link starts that
 * round again or is handed to send. FitAround needs the heights that Created measures from the
 * authored layout, before anything is resized.
 */
namespace Quarn.Bramkit;

/// <summary>Fetches and shows a <see cref="Page"/>, and tells the controller when it comes, goes, or a link is tapped.</summary>
public sealed class PageViewer : HostSheet
{
    [Authored] public VornTextView Title = null!;
    [Authored] public WebImage Picture = null!;
    [Authored] public VornScrollView Body = null!;
    [Authored] public Template Paragraph = null!;

    /// <summary>Comes first on the parents' page while nothing can be saved, with its own text.</summary>
    [Authored] public Template Warning = null!;

    [Authored] public Template Link = null!;

    /// <summary>Active only on the parents' page, which lies behind a gate.</summary>
    [Authored] public Node SupportButton = null!;

    static readonly Page Unavailable = new("", $"{Web.ShippedRoot}/pictures/unavailable.png", ["PAGE_UNAVAILABLE"]);

    /// <summary>
    /// Does nothing until Open replaces it, so Removed can call it without a null check.
    /// </summary>
    Action<HostMessage, string> send = (_, _) => { };
    HostMessage disappearMessage;
    float greatestHeight;
    float marginsHeight;
    /// <summary>
    /// Null until the first page is fitted, which keeps Update from fitting an empty body.
    /// </summary>
    string? fittedLanguage;

    [Reported] public bool HasFailed { get; private set; }

    public void Open(string url, WebViewKind kind, Action<HostMessage, string> send)
    {
        this.send = send;
        (var appearMessage, disappearMessage) = kind switch
        {
            WebViewKind.Promo => (HostMessage.InvokeOnPromoWebViewWillAppear, HostMessage.InvokeOnPromoWebViewDidDisappear),
            WebViewKind.Parents => (HostMessage.InvokeOnParentsWebViewWillAppear, HostMessage.InvokeOnParentsWebViewDidDisappear),
            _ => (HostMessage.InvokeOnWebViewWillAppear, HostMessage.InvokeOnWebViewDidDisappear),
        };
        send(appearMessage, "");
        // Compared with the address as given, before Web.Resolve. Following a link does not set it
        // again, so pages reached from the parents' page keep the button and the warning.
        SupportButton.Active = url == PlaysetPlugin.CurrentApp.Product.ParentsUrl;
        Go(url);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Another language can change the height of the texts, so the open page is measured again.
        if (fittedLanguage is not null && fittedLanguage != Locale.GetLanguage()) FitAround(Body.GetContentView());
    }

    protected override void Created()
    {
        greatestHeight = Panel.Size.Y;
        // What is neither picture nor body: a panel of 10 with a picture of 4 and a body of 5
        // leaves 1.
        marginsHeight = greatestHeight - Picture.View.Size.Y - Body.Size.Y;
    }

    // Also when the scene ends under the page, or the sound would stay away.
    protected override void Removed() => send(disappearMessage, HasFailed ? Controller.ErrorPayload : "");

    void Go(string url)
    {
        // Ends a fetch still under way, or its page could replace the one asked for later.
        StopRoutines();
        Run(Fetch(Web.Resolve(url)));
    }

    IEnumerator<Wait> Fetch(string url)
    {
        Picture.ShowLoader();
        using var download = Web.Get(url);
        yield return download.End;

        // A failed download and a refused file both give null and show Unavailable. HasFailed is
        // set anew for each page, so the payload sent by Removed tells of the last one fetched.
        var page = download.Error is null ? Page.Read(download.Bytes) : null;
        HasFailed = page is null;
        if (HasFailed) Log.Warning($"The page {url} cannot be shown: {download.Error ?? "it is no page"}");
        Show(page ?? Unavailable);
    }

    void Show(Page page)
    {
        Title.Text = page.Title;
        Picture.Node.Active = page.Picture is not null;
        if (page.Picture is not null) Picture.Load(Web.Resolve(page.Picture));

        // The loop below ends only because DestroyAtOnce takes the child out of Children
        // immediately.
        var content = Body.GetContentView();
        while (content.Node.Children.Count > 0) content.Node.Children[0].DestroyAtOnce();
        content.SetUIPosition(Vector2.Zero);
        if (SupportButton.Active && GameManager.Instance.IsNothingSaved)
        {
            Warning.Instantiate(content.Node);
            AddParagraph(Game.Platform.Data.Location);
        }
        // No text or link is null here, since Page.Read refuses a page that has such an entry.
        foreach (var text in page.Paragraphs ?? []) AddParagraph(text);
        foreach (var link in page.Links ?? [])
        {
            var button = Link.Instantiate(content.Node).Need<HorizontallyScalableButton>();
            button.SetText(link.Text);
            button.Button.Tapped += () => Follow(link);
        }
        FitAround(content);

        void AddParagraph(string text) => Paragraph.Instantiate(content.Node).Need<VornTextView>().Text = text;
    }

    void FitAround(VornView content)
    {
        fittedLanguage = Locale.GetLanguage();
        VornUIManager.UpdateUI();
        var aroundBody = marginsHeight + (Picture.Node.Active ? Picture.View.Size.Y : 0f);
        // With greatestHeight 10 and aroundBody 5, content of 8 gets a body of 5 and a panel of
        // 10, and the rest scrolls. Content of 2 gets a body of 2 and a panel of 7.
        Body.Size = Body.Size with { Y = MathF.Min(content.Size.Y, greatestHeight - aroundBody) };
        Panel.Size = Panel.Size with { Y = Body.Size.Y + aroundBody };
    }

    /// <summary>
    /// The first target that is set wins, in the order page, address, message. Only a message
    /// closes the viewer.
    /// </summary>
    void Follow(Page.Link link)
    {
        if (link.Page is not null) Go(link.Page);
        else if (link.Url is not null) send(HostMessage.OnOpenURL, link.Url);
        else
        {
            send(HostMessage.OnWebViewCustomLink, link.Message ?? "");
            Close();
        }
    }
}
