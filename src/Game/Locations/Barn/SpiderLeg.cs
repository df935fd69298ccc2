namespace Quarn.Locations;

/// <summary>A leg of the <see cref="SockSpider"/>. It wears a bow for as long as the right sock is on its foot.</summary>
public sealed class SpiderLeg : Component
{
    [Authored] public Template Sock = null!;
    [Authored] public Hook Foot = null!;
    [Authored] public Node Bow = null!;

    /// <summary>The child has put the right sock on it. A load does not count.</summary>
    public event Action? Warmed;

    [Reported] public bool IsWarm => !Foot.IsVacant && Foot.Node.Children[0].Get<Item>()?.GetTemplate() == Sock;

    public void Kick() => Node.Need<EffectObject>().StatelessTappable.OnTap();

    protected override void Created()
    {
        // Never unsubscribed: the foot is a part of the leg.
        Foot.OnHangObject += OnFootChanged;
        Foot.OnUnhangObject += OnFootChanged;
    }

    protected override void Start() => Bow.SetActiveAndRestack(IsWarm);

    void OnFootChanged(ComponentContainer thing)
    {
        Bow.SetActiveAndRestack(IsWarm);
        if (!IsWarm || Place.IsSettling) return;

        Kick();
        Warmed?.Invoke();
    }
}
