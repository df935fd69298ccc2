namespace Quarn.Gifts;

/// <summary>One board of the lift. It shows one shelf of the list at a time, and makes that shelf's lost gifts again.</summary>
public sealed class GiftShelfBehaviour : WorldSurface
{
    [Authored] public SVGMeshComponent SvgComponent = null!;

    /// <summary>The share of the way, over seconds at the speed 1.</summary>
    [Authored] public Curve MoveUpCurve = null!, MoveDownCurve = null!;

    /// <summary>Degrees, over the same seconds.</summary>
    [Authored] public Curve RotationUpCurve = null!, RotationDownCurve = null!;

    GiftShelfSaveData? currentSaveData;
    Routine? motion;
    int openedInStep = int.MaxValue;

    /// <summary>The month that it shows; 0 on a neutral shelf.</summary>
    [Reported] public int Month => currentSaveData?.Date.Month ?? 0;

    /// <summary>It stands still, and its things have had the step in which they start and are attached.</summary>
    public bool IsAtRest => motion is not { IsRunning: true } && Game.Time.StepNumber - 1 > openedInStep;

    /// <summary>What stands directly on it. Things on those go along with them.</summary>
    public List<PlaysetObject> Load => LoadOf(this);

    public static List<PlaysetObject> LoadOf(ComponentContainer holder) =>
    [
        .. holder.Node.Children.Select(child => child.Get<PlaysetObject>()).OfType<PlaysetObject>()
            .Where(thing => thing.MySaveState.IsSaved),
    ];

    /// <summary>Where the thing stands, or will stand when it has landed.</summary>
    public static (Vector2 Place, float Angle) PlaceOf(PlaysetObject thing) =>
        thing.PlaceToSave ?? (thing.Node.LocalXY, thing.Node.LocalAngle);

    public static void Put(PlaysetObject thing, ComponentContainer holder, Vector2 place, float angle)
    {
        thing.Node.Active = true;

        // Before it is attached, since a board sorts what it gets by height.
        thing.Node.Position2D = holder.Node.PointToWorld(place);
        thing.DepthSorting.Sort();
        thing.AttachTo(holder.Node);
        thing.Node.LocalAngle = angle;
    }

    /// <param name="step">Takes what stands where a lost gift comes back.</param>
    public void Open(GiftShelfSaveData saveData, Drawing graphics, ComponentContainer pool, ComponentContainer step)
    {
        currentSaveData = saveData;
        openedInStep = Game.Time.StepNumber;
        foreach (var (id, place, angle) in saveData.Items)
            if (OvraSerialization.Instance.FindInPlay(id) is PlaysetObject thing && thing.Holder == pool)
                Put(thing, this, place, angle);

        AddLostGifts(saveData, step);
        SvgComponent.SetMesh(graphics);
        Restack();
    }

    /// <summary>Writes down what stands on the board, in the shelf that it shows.</summary>
    public void NoteItems()
    {
        if (currentSaveData is null) return;

        currentSaveData.Items.Clear();
        foreach (var thing in Load)
        {
            var (place, angle) = PlaceOf(thing);
            currentSaveData.Items.Add(new(thing.Id, place, angle));
        }
    }

    public void TeleportTo(float height)
    {
        motion?.Stop();
        Node.LocalY = height;
        Node.LocalAngle = 0f;
    }

    public void MoveTo(float height, float speed)
    {
        motion?.Stop();
        motion = Run(Move(Node.LocalY, height, speed));
    }

    IEnumerator<Wait> Move(float from, float to, float speed)
    {
        var (way, tilt) = from < to ? (MoveUpCurve, RotationUpCurve) : (MoveDownCurve, RotationDownCurve);
        var rotationRandomizer = Game.Random.Range(0.8f, 1.2f);
        for (var time = 0f; time < MathF.Max(way.Duration, tilt.Duration);)
        {
            yield return Wait.NextStep;
            time += Game.Time.Delta * speed;
            Node.LocalY = float.Lerp(from, to, way.Evaluate(time));
            Node.LocalAngle = tilt.Evaluate(time) * rotationRandomizer;
        }
    }

    // The shelf's opened gifts share its width evenly, whether they are lost or not.
    void AddLostGifts(GiftShelfSaveData shelf, ComponentContainer step)
    {
        var dozen = GiftSerializationManager.Instance.GetShelfGifts(shelf.Date)
            .Chunk(ShelfList.GiftsPerShelf).ElementAtOrDefault(shelf.ShelfMonthIndex) ?? [];
        var width = SurfaceCollider.Collider.Bounds.Width;
        foreach (var (slot, gift) in dozen.Index())
            if (gift.IsReset) AddGiftFirstTime(gift.GiftID, shelf, x: (slot + 0.5f) * width / dozen.Length - width / 2f, step);
    }

    void AddGiftFirstTime(string giftID, GiftShelfSaveData shelf, float x, ComponentContainer step)
    {
        if (!GiftLibrary.Instance.Contains(giftID))
        {
            Log.Warning($"Trying to add a gift to shelves with id {giftID} that doesn't exist");
            return;
        }

        var others = Load.FindAll(static thing => thing.Node.Get<GiftBehaviour>() is null);
        var item = GiftLibrary.Instance.GetGift(giftID)!.Template.SpawnUnique().Need<Item>();
        GiftSerializationManager.Instance.MarkGiftAsActive(giftID);
        item.LoadOnto(Node);
        item.Node.LocalXY = new(x, item.WorldCollisionDetector.GetOffsetYToTransformWorldPosY());
        shelf.CurrentGiftSlot++;

        var room = item.Footprint;
        foreach (var thing in others.Where(thing => thing.Footprint.Overlaps(room)))
            Put(thing, step, thing.Node.LocalXY, thing.Node.LocalAngle);
    }
}
