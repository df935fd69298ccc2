namespace Quarn.Creator;

/// <summary>The figures that no slot or picture shows just now.</summary>
public sealed class MannequinPool : Component, IUpdate
{
    /// <summary>As many as palette and dice show at once in a narrow window, so that scrolling never makes one.</summary>
    public const int MostInUse = 25;

    /// <summary>Enough for the first screen. The others follow one in a step, so that nobody waits for them.</summary>
    const int MadeAtStart = 6;

    [Authored] public Template MannequinTemplate = null!;

    readonly Stack<AvatarMannequin> idle = [];

    /// <summary>How many figures there are, idle or not.</summary>
    public int Count { get; private set; }

    public AvatarMannequin AcquireObject(Node parent)
    {
        var mannequin = idle.Count > 0 ? idle.Pop() : Make();
        mannequin.Node.SetParent(parent, keepWorldPlace: false);
        mannequin.Node.LocalPosition = Vector3.Zero;
        mannequin.Node.Active = true;
        return mannequin;
    }

    public void RecycleObject(AvatarMannequin? mannequin)
    {
        if (mannequin is null) return;

        mannequin.CharacterItemHelper.ReturnItems();
        mannequin.Head.Active = true;
        mannequin.Node.Active = false;
        mannequin.Node.SetParent(Node, keepWorldPlace: false);
        idle.Push(mannequin);
    }

    public void Update(float dt)
    {
        if (Count < MostInUse) RecycleObject(Make());
    }

    protected override void Start()
    {
        while (Count < MadeAtStart) RecycleObject(Make());
    }

    AvatarMannequin Make()
    {
        Count++;
        return MannequinTemplate.Instantiate(Node).Need<AvatarMannequin>();
    }
}
