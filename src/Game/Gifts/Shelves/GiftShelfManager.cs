namespace Quarn.Gifts;

/// <summary>
/// The gift room's lift of shelves. Five boards show five shelves of the list; the board that leaves at one end comes back at
/// the other as the next shelf. What stands on a shelf that is not shown waits in the pool, switched off.
/// </summary>
public sealed class GiftShelfManager : ComponentContainer, IUpdate
{
    const float ScrollCooldownTime = 0.4f;
    const int MonthsOfACollector = 3;

    [Authored] public EffectObject UpButton = null!, DownButton = null!;

    /// <summary>The boards, from the top. The first and the last are hidden behind the lift's housing.</summary>
    [Authored] public List<GiftShelfBehaviour> Shelves = [];

    [Authored] public float ShelfSpacing = 3f;
    [Authored] public ComponentContainer PoolParent = null!;

    /// <summary>Takes what stood where a gift belongs, and the things of a shelf that is no longer needed.</summary>
    [Authored] public WorldSurface TrashedShelfObjectParent = null!;

    /// <summary>Shown only to a child who has gifts of few months.</summary>
    [Authored] public Node ButtonToggle = null!;

    [Authored] public ShelfLibrary ShelfLibrary = null!;

    /// <summary>Has the clips "Up" and "Down", for the wheels that drive the lift.</summary>
    [Authored] public ClipAnimation? Gears;

    [Authored] public SoundClip? UpSound, DownSound;

    float scrollCooldown;

    public ShelfList List { get; } = new();

    [Reported] public int ShelfIndex => List.ShelfIndex;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableGiftShelfManager();

    public void Update(float dt)
    {
        if (scrollCooldown >= 0f) scrollCooldown -= dt;
        PutOutOfReach(Shelves[0]);
        PutOutOfReach(Shelves[^1]);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        UpButton.StatelessTappable.OnTapped += ScrollShelvesUp;
        DownButton.StatelessTappable.OnTapped += ScrollShelvesDown;
        OvraSerialization.Instance.OnLoadedAll += FillShelves;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        UpButton.StatelessTappable.OnTapped -= ScrollShelvesUp;
        DownButton.StatelessTappable.OnTapped -= ScrollShelvesDown;
        OvraSerialization.Instance.OnLoadedAll -= FillShelves;
    }

    // A hidden board takes no things, and what stands on it neither shines nor sounds.
    static void PutOutOfReach(GiftShelfBehaviour board)
    {
        if (board.IsAtRest) board.Node.Active = false;
    }

    // A thing is loaded on the board that it was saved on, which may show another shelf now. So it goes by the pool, unless no
    // shelf lists it: then it is authored on that board.
    void FillShelves()
    {
        GiftCensus.Take();
        var listed = ListedThings();
        foreach (var thing in Shelves.SelectMany(board => board.Load).Where(thing => listed.Contains(thing.Id)))
            ReturnToPool(thing);

        List.RefreshShelfOrderByGiftSaveData(GiftSerializationManager.Instance.SaveData.Gifts.Values, Shelves.Count);
        SetDownThingsWithoutShelf();
        ButtonToggle.Active = List.MonthShelfCount < MonthsOfACollector;
        for (var row = 0; row < Shelves.Count; row++)
        {
            Shelves[row].TeleportTo(HeightOf(row));
            Open(row);
        }
    }

    HashSet<IDcomponent?> ListedThings() => [.. List.SaveDatas.SelectMany(shelf => shelf.Items).Select(item => item.UniqueID)];

    void SetDownThingsWithoutShelf()
    {
        var listed = ListedThings();
        foreach (var thing in GiftShelfBehaviour.LoadOf(PoolParent).Where(thing => !listed.Contains(thing.Id)))
            GiftShelfBehaviour.Put(thing, TrashedShelfObjectParent, thing.Node.LocalXY, thing.Node.LocalAngle);
    }

    void ScrollShelvesUp() => ScrollShelves(rows: 1, topSpeed: 0.8f, speedPerRow: 0.075f);

    void ScrollShelvesDown() => ScrollShelves(rows: -1, topSpeed: 0.45f, speedPerRow: 0.08f);

    void ScrollShelves(int rows, float topSpeed, float speedPerRow)
    {
        if (scrollCooldown > 0f) return;

        scrollCooldown = ScrollCooldownTime;
        var isUp = rows > 0;
        foreach (var board in Shelves) board.Node.Active = true;
        List.Turn(rows);
        Recycle(fromRow: isUp ? 0 : Shelves.Count - 1, toRow: isUp ? Shelves.Count - 1 : 0, rows);
        UpdateShelfDepthSorting();
        foreach (var (row, board) in Shelves.Index()) board.MoveTo(HeightOf(row), topSpeed + row * speedPerRow);

        Gears?.Play(isUp ? "Up" : "Down");
        AudioManager.Play(AudioParams.Create(isUp ? UpSound : DownSound, Node));
    }

    // The board waits one row beyond the end at which it comes back.
    void Recycle(int fromRow, int toRow, int beyond)
    {
        var board = Shelves[fromRow];
        board.NoteItems();
        board.Load.ForEach(ReturnToPool);
        Shelves.RemoveAt(fromRow);
        Shelves.Insert(toRow, board);
        board.TeleportTo(HeightOf(toRow + beyond));
        Open(toRow);
    }

    void Open(int row) => Shelves[row].Open(
        List.InRow(row), ShelfLibrary.GetGraphicsForMonth(List.InRow(row).Date), PoolParent, TrashedShelfObjectParent);

    // The thing keeps its place as on the shelf, in case that shelf is taken away.
    void ReturnToPool(PlaysetObject thing)
    {
        var (place, angle) = GiftShelfBehaviour.PlaceOf(thing);
        thing.StopAllRoutinesAndCleanDelegates();
        GiftShelfBehaviour.Put(thing, PoolParent, place, angle);
        thing.Node.Active = false;
    }

    void UpdateShelfDepthSorting()
    {
        foreach (var (row, board) in Shelves.Index()) board.Node.SiblingIndex = row;
        Restack();
    }

    float HeightOf(int row) => (Shelves.Count / 2 - row) * ShelfSpacing;
}
