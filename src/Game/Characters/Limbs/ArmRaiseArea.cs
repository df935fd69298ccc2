namespace Quarn.Characters;

/// <summary>A stage or a ride: whoever is in it makes a face and throws up the hands.</summary>
public sealed class ArmRaiseArea : EventAreaBase
{
    [Authored] public FaceExpressionEnum Expression;
    [Authored] public bool RaiseHands = true;

    /// <summary>Being dragged through it is not enough.</summary>
    [Authored] public bool OnlyOnRelease;

    /// <summary>Only for those who sit or stand somewhere on this.</summary>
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
