namespace Quarn.Characters;

/// <summary>An area, as on a stage or a ride, in which characters make a face and raise their hands.</summary>
public sealed class ArmRaiseArea : EventAreaBase
{
    [Authored] public FaceExpressionEnum Expression;
    [Authored] public bool RaiseHands = true;

    /// <summary>A character reacts only once it is let go, not while it is dragged through.</summary>
    [Authored] public bool OnlyOnRelease;

    /// <summary>If set, only characters attached somewhere below this node react.</summary>
    [Authored] public Node? RequiredParent;

    public override void EnterEvent(PlaysetObject thing)
    {
        if (thing is not Character character) return;

        var isElsewhere = RequiredParent is not null && !character.Node.IsWithin(RequiredParent);
        if (isElsewhere || (OnlyOnRelease && character.IsBeingTouched))
        {
            ExitEvent(character);
            return;
        }

        base.EnterEvent(character);
        character.FaceAnimator.SetExpressionAndStay(Expression);
        if (RaiseHands) character.HandsUp();
    }

    public override void ExitEvent(PlaysetObject thing)
    {
        if (thing is not Character character || !ContainsObject(character)) return;

        base.ExitEvent(character);
        character.FaceAnimator.SetExpressionAndStay(FaceExpressionEnum.Neutral);
        character.HandsDown();
    }

    protected override void Start()
    {
        foreach (var character in Character.AllInScene) character.CheckForEventAreas(forceExit: false);
    }
}
