namespace Quarn.Locations;

/// <summary>A prop that copies, at a tap, what lies on its glass. It works while its lid is open.</summary>
public sealed class CopyingMachine : EffectObject, IUpdate
{
    const int Blank = 0, FirstOrdinary = 1, OfCharacter = 3, OfPet = 4, KindsOfPaper = 5;

    static readonly Tag CopyablePaper = new("CopyablePaper");

    /// <summary>The glass.</summary>
    [Authored] public WorldSurface Surface = null!;

    /// <summary>Open while its toggle is on.</summary>
    [Authored] public EffectObject Lid = null!;

    /// <summary>The tray. A tap on it repeats the last copy.</summary>
    [Authored] public Item PaperSpawner = null!;

    /// <summary>Blank paper, two ordinary copies, the copy of a character, and that of a pet.</summary>
    [Authored] public Template[] PaperTemplates = [];

    /// <summary>Active while the lid is open.</summary>
    [Authored] public Node Display = null!;

    bool isCopyingPaper;

    ObjectSpawner Tray => PaperSpawner.SpawnerComponent;

    Template AnyOrdinaryCopy => PaperTemplates[Game.Random.Range(FirstOrdinary, OfCharacter)];

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Surface is null || Lid is null || Display is null || PaperSpawner is not { SpawnerComponent.Enabled: true })
            complain("A copier needs a Surface, a Lid, a Display and a PaperSpawner.");
        if (PaperTemplates.Length < KindsOfPaper) complain($"A copier needs {KindsOfPaper} PaperTemplates.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        StatelessTappable.OnTapped += Copy;
        Tray.OnSpawnedItem += PostSpawnedPaper;
    }

    public void Update(float dt)
    {
        var isOpen = Lid.Tappable.IsOn;
        Display.Active = isOpen;
        Surface.IsEnabled = isOpen;
        Tray.SpawnOnTap = isOpen;
        Lid.Tappable.MyEnabled = !isOpen || Surface.AttachedThings.Count == 0;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        StatelessTappable.OnTapped -= Copy;
        Tray.OnSpawnedItem -= PostSpawnedPaper;
    }

    void Copy()
    {
        if (!Lid.Tappable.IsOn || Tray.IsSpawning) return; // The sheet that is on its way stays what it is.

        var originals = Surface.Node.GetAllInChildren<PlaysetObject>();
        var standardCopy =
            originals.Count == 0 ? PaperTemplates[Blank]
            : originals.Exists(static thing => thing is Character) ? PaperTemplates[OfCharacter]
            : originals.Exists(static thing => thing is Pet) ? PaperTemplates[OfPet]
            : null;
        var samePaper = standardCopy is null ? originals.FindLast(IsCopyablePaper)?.GetTemplate() : null;

        Tray.SpawnObjectTemplateReferences = [standardCopy ?? samePaper ?? AnyOrdinaryCopy];
        Tray.SpawnObject();
        isCopyingPaper = samePaper is not null && Tray.IsSpawning;
    }

    // A paper whose toggle is on is folded up.
    static bool IsCopyablePaper(PlaysetObject thing) => thing.HasTag(CopyablePaper) && thing is Item { Tappable.IsOn: false };

    void PostSpawnedPaper(Item paper)
    {
        if (isCopyingPaper) paper.Tappable.TurnOff(silently: true);
        isCopyingPaper = false;
    }
}
