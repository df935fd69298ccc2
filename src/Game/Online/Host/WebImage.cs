namespace Quarn.Online;

/// <summary>Downloads a picture and fits it into a view.</summary>
public sealed class WebImage : Component
{
    [Authored] public VornView View = null!;
    [Authored] public MeshRenderer Image = null!;

    /// <summary>Shown in the picture's place while it loads.</summary>
    [Authored] public Node Loader = null!;

    string? urlToLoad;
    string? shownUrl;

    public event Action? Failed;

    /// <summary>A square of one unit with the texture on it.</summary>
    public static Mesh QuadOf(Texture texture) =>
        Mesh.Quad(Rect.Around(Vector2.Zero, Vector2.One), new(Blend.SeeThrough, texture));

    /// <summary>While its node is inactive, the load waits.</summary>
    public void Load(string url)
    {
        urlToLoad = url;
        StopRoutines();
        if (IsLive) Run(Fetch(url));
    }

    public void ShowLoader() => SetLoading(true);

    protected override void TurnedOn()
    {
        if (urlToLoad is not null) Load(urlToLoad);
    }

    IEnumerator<Wait> Fetch(string url)
    {
        SetLoading(url != shownUrl);
        if (url == shownUrl) yield break;

        using var download = Web.Get(url);
        yield return download.End;

        var texture = download.Error is null ? PictureFile.TryDecode(download.Bytes) : null;
        if (texture is null) Log.Warning($"Failed to download with error {download.Error ?? "Not a picture, or too large"}");
        else Fit(new(texture.Width, texture.Height));
        Image.Mesh = texture is null ? null : QuadOf(texture);
        shownUrl = texture is null ? null : url;
        SetLoading(false);
        if (texture is null) Failed?.Invoke();
    }

    void Fit(Vector2 size) => Image.Node.LocalScaleXY = size * MathF.Min(View.Size.X / size.X, View.Size.Y / size.Y);

    void SetLoading(bool isLoading)
    {
        Loader.Active = isLoading;
        Image.Node.Active = !isLoading;
    }
}
