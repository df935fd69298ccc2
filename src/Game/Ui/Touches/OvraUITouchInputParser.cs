namespace Quarn.Ui;

/// <summary>Competes with the things of the world for a finger that comes down on a view, at the depth of that view.</summary>
[MadeByCode]
public sealed class OvraUITouchInputParser : TouchInputParser
{
    const int AllFingers = 10;

    float depthOfView;

    public VornUITouchManager TouchManager { get; } = new();

    internal override float Depth => depthOfView;

    protected override void Created()
    {
        AllowedTouches = AllFingers;
        CBArea = Node.Add(new CollisionArea { TestType = AreaTestType.None });
    }

    protected internal override void MyTouchTest(Touch touch, TouchContest contest)
    {
        if (VornUITouchManager.FindClosestRespondingView(touch.Position) is not { } view) return;

        depthOfView = view.Node.GetInParents<Canvas>() is null ? view.Node.Z : float.MinValue;
        if (!IsBehindCarriedThing(touch)) base.MyTouchTest(touch, contest);
    }

    // A thing that has its finger already enters no contest, but it hides a view all the same.
    bool IsBehindCarriedThing(Touch touch)
    {
        foreach (var other in TouchParserManager.Instance.AllParsers)
        {
            if (other != this && other is { HoldsFinger: true, IsTapOnly: false } && other.GetActiveArea() is not null
                && other.Depth < depthOfView && other.PassTouchTest(touch))
                return true;
        }
        return false;
    }
}
