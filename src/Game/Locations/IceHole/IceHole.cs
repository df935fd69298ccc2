namespace Quarn.Locations;

/// <summary>A hole in the ice. What is put in dives, and bobs up again in a block of ice.</summary>
public sealed class IceHole : Container, ILateUpdate
{
    const float MinimumJumpHeight = 4f;
    const float DepthOfNewBlock = 4f;
    const float Narrow = 0.3f, Wide = 2.2f; // The widths of the faintest splash and of the loudest.
    const float BlockWidth = 1.2f;

    static readonly Tag IceWrapping = new("IsIceWrapping");

    /// <summary>The blocks of ice, of which one is chosen at random.</summary>
    [Authored] public Template[] WrappingTemplateReferences = [];

    [Authored] public Easter Easter = new();

    Item? lastCreatedWrapper;

    /// <summary>False, for what is cracked in the hole would freeze again.</summary>
    public override bool KeepsUnwrapped => false;

    float WaterLine => VisualBlockingArea!.WorldRect.Max.Y;

    public static bool IsIceWrapper(PlaysetObject thing) => thing.HasTag(IceWrapping);

    public override bool IsWideEnoughToContain(PlaysetObject thing) => thing.Node.DrawnBounds()?.Size.X <= CalculateWidth();

    /// <summary>A block floats on the water; anything else goes just under it, and not to where a block floats already.</summary>
    public override Vector2 CalculateContainedPosition(Item item)
    {
        var place = base.CalculateContainedPosition(item);
        if (IsIceWrapper(item)) return place with { Y = WaterLine };

        var top = item.Node.DrawnBounds(includeInactive: true, includeParticles: true)?.Rect.Max.Y ?? item.Node.Y;
        var isTaken = Contents.Any(other => other != item && MathF.Abs(other.Node.X - place.X) < BlockWidth / 2f);
        return new(isTaken ? ContainerFit.FreestX(this, BlockWidth, except: item) : place.X, WaterLine - (top - item.Node.Y));
    }

    public void LateUpdate(float dt)
    {
        foreach (var item in Contents)
            if (item.Falling) CutOffAtWater(item);
        Easter.ShowProgress();
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (VisualBlockingArea is null) complain("An IceHole needs a VisualBlockingArea, whose top is the water line.");
        if (WrappingTemplateReferences is []) complain("An IceHole needs at least one block of ice.");
    }

    protected override void AddContent(Item item)
    {
        var isLoading = item.IsLoading;
        base.AddContent(item);
        if (item.Holder != this) return;

        CutOffAtWater(item);
        if (item != lastCreatedWrapper && !item.IsSettling) StartCountedRoutine(Splash(item));
        if (!isLoading) item.Motions.PostArc += PostArc;
        else if (!IsIceWrapper(item)) Run(FreezeAfterLoad(item));
    }

    protected internal override void RemoveContent(Item item)
    {
        item.Motions.PostArc -= PostArc;
        if (item == lastCreatedWrapper) lastCreatedWrapper = null;
        WaterCut.Clear(item.Node);
        base.RemoveContent(item);
    }

    protected override ContainerHop ChooseHop(Item item, Vector3 start)
    {
        if (item == lastCreatedWrapper)
            return new(start with { Y = Node.PointToLocal(new Vector2(0f, WaterLine)).Y - DepthOfNewBlock }, 0f, 0f);

        return new(start, MathF.Max(MinimumJumpHeight, 2f * (WaterLine - BottomOf(item))));
    }

    // The hole sounds and splashes when a thing meets the water, not when it arrives.
    protected internal override void PlayOnReceiveSound() { }

    protected internal override void SpawnParticles(Item? arrived) { }

    static float BottomOf(Item item) => item.Footprint.Min.Y;

    void CutOffAtWater(Item item) => WaterCut.CutBelow(item.Node, WaterLine - VisualBlockingArea!.WorldRect.Height);

    IEnumerator<Wait> Splash(Item item)
    {
        float before;
        do
        {
            before = BottomOf(item);
            yield return Wait.NextStep;
            if (!item.Exists() || item.Holder != this) yield break;
        }
        while (BottomOf(item) > before || (BottomOf(item) > WaterLine && item.Falling));

        var size = Maths.InverseLerp(Narrow, Wide, item.Footprint.Width);
        OnReceiveItemSound.Parameters.Volume = Maths.Lerp(0.5f, 1f, size);
        OnReceiveItemSound.Parameters.Pitch = Maths.Lerp(1.3f, 0.8f, size);
        base.PlayOnReceiveSound();
        base.SpawnParticles(item);
    }

    // A thing that was saved during its dive would stay under water, out of reach.
    IEnumerator<Wait> FreezeAfterLoad(Item item)
    {
        yield return Wait.While(() => item.Exists() && item.IsLoading);
        if (item.Exists() && item.Holder == this) PostArc(item);
    }

    void PostArc(PlaysetObject thing)
    {
        if (thing is not Item item || IsIceWrapper(item)) return;

        lastCreatedWrapper = WrappingSpot.CreateWrapper(Easter.IceHoleSecret(item), Game.Random.Pick(WrappingTemplateReferences),
            delayed: false, useItemRotation: false, playFx: false);
    }
}
