namespace Quarn.Gifts;

/// <summary>
/// Brings gifts into the post office: claimed ones with the machine's show, one after the other, and on entering those that
/// were lost unopened. A gift counts as lost until its item is made, so leaving in mid-show costs nothing.
/// </summary>
public sealed class GiftDelivery : Component
{
    const string GiftVideoPath = "TvAnimations/GiftVideos/GiftSpawn_";

    /// <summary>The mat that gifts land on, anywhere in its depth.</summary>
    [Authored] public WorldSurface SpawnOwner = null!;

    /// <summary>Where claimed gifts fall out, above the mat.</summary>
    [Authored] public Node Outlet = null!;

    [Authored] public TvAnimation Tv = null!;
    [Authored] public SceneObject TvSceneObject = null!;

    /// <summary>Its first clip is the show, which calls <see cref="LetGiftOut"/> on the way.</summary>
    [Authored] public ClipAnimation Show = null!;

    /// <summary>A picture of the present, which the show moves through the machine.</summary>
    [Authored] public SVGMeshComponent Parcel = null!;

    [Authored] public SoundClip? ShowSound;
    [Authored] public ParticleSystem? Steam;
    [Authored] public Template? Confetti;

    readonly Queue<Gift> onTheirWay = [];
    Routine? shows;

    Rect Mat => SpawnOwner.SurfaceCollider.Collider.Bounds;

    public static string GetGiftVideoPath(Gift.GiftRarity rarity) =>
        Enum.IsDefined(rarity) ? GiftVideoPath + rarity : throw new ArgumentOutOfRangeException(nameof(rarity));

    public void Deliver(Gift gift)
    {
        onTheirWay.Enqueue(gift);
        if (shows is not { IsRunning: true }) shows = Run(PlayShows());
    }

    [Operation]
    public void LetGiftOut()
    {
        if (!onTheirWay.TryDequeue(out var gift)) return;

        var present = InstantiateAndPlaceGift(gift, Outlet.X);
        present.MoveToCollider(present.Footprint.Min, SpawnOwner.SurfaceCollider); // Or before the mat, if that is full.
        present.Fall.RestartFrom(Outlet.Position2D);
        Confetti?.BurstAt(Outlet.Position2D);
        Onlookers.React(FaceExpressionEnum.Happy);
    }

    protected override void TurnedOn()
    {
        OvraSerialization.Instance.OnLoadedAll += BringBackLostGifts;
        GiftServiceManager.Instance.OnRestored += BringBackLostGifts;
    }

    protected override void TurnedOff()
    {
        OvraSerialization.Instance.OnLoadedAll -= BringBackLostGifts;
        GiftServiceManager.Existing?.OnRestored -= BringBackLostGifts;
    }

    void BringBackLostGifts()
    {
        GiftCensus.Take();
        foreach (var lost in GiftSerializationManager.Instance.GetAllResetAndUnopened())
        {
            if (GiftLibrary.Instance.GetGift(lost.GiftID) is not { } gift || onTheirWay.Contains(gift)) continue;

            InstantiateAndPlaceGift(gift, Game.Random.Range(Mat.Min.X, Mat.Max.X));
            PlayFilm(gift, silently: true);
        }
    }

    IEnumerator<Wait> PlayShows()
    {
        while (onTheirWay.TryPeek(out var gift))
        {
            var wrapping = GiftLibrary.Instance.GetWrappingForID(gift.Name, gift.IsPet);
            Parcel.SetMesh(wrapping.Root.Need<Item>().ScaleComponent.ScaleTransform!.Need<SVGMeshComponent>().Drawing);
            PlayFilm(gift, silently: false);
            AudioManager.Play(AudioParams.Create(ShowSound, Node));
            Steam?.Restart();
            Show.Play();
            while (Show.IsPlaying) yield return Wait.NextStep;
        }
    }

    void PlayFilm(Gift gift, bool silently)
    {
        if (!TvSceneObject.Tappable.IsOn) TvSceneObject.Tappable.TurnOn(silently);
        Tv.PlayOnceVideoAndReturnToNormal(Film.Named(GetGiftVideoPath(gift.Rarity)));
    }

    /// <summary>Puts the gift onto the mat, clear of whatever is there.</summary>
    /// <returns>The present that the gift has wrapped itself in.</returns>
    Item InstantiateAndPlaceGift(Gift gift, float x)
    {
        var item = gift.Template.SpawnUnique(new(x, Game.Random.Range(Mat.Min.Y, Mat.Max.Y))).Need<Item>();
        item.Node.Y += item.WorldCollisionDetector.GetOffsetYToTransformWorldPosY();
        item.LoadOnto(SpawnOwner.Node);
        GiftSerializationManager.Instance.MarkGiftAsActive(gift.Name);
        item.PublicStart();

        var present = item.Holder as Item ?? item;
        if (RoomBeside.Near(present.Node.Position2D, present, SpawnOwner) is { } room) present.Node.Position2D = room;
        return present;
    }
}
