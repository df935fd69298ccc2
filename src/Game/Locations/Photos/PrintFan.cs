namespace Quarn.Locations;

/// <summary>Moves a printer's outlet on after each print, so that a new photo never lies hidden behind the last.</summary>
public sealed class PrintFan : Component
{
    const int PrintsInARow = 3;
    static readonly Vector2 Aside = new(-1f, 0f), Nearer = new(0f, -0.02f);

    Vector2 firstPlace;

    ObjectSpawner Printer => Node.Need<Item>().SpawnerComponent;

    protected override void Created() => firstPlace = Printer.SpawnTransform!.LocalXY;

    protected override void TurnedOn() => Printer.OnSpawnedItem += OnPrinted;

    protected override void Start() => MoveOutlet();

    protected override void TurnedOff() => Printer.OnSpawnedItem -= OnPrinted;

    void OnPrinted(Item print) => MoveOutlet();

    void MoveOutlet()
    {
        var printed = Printer.SpawnedItemIDs.Count;
        Printer.SpawnTransform!.LocalXY = firstPlace + Aside * (printed % PrintsInARow) + Nearer * printed;
    }
}
