namespace Quarn.Locations;

/// <summary>An item that plays its tap reaction when a finger brings its tip to somebody: a stethoscope, a thermometer.</summary>
public sealed class DoctorsInstrument : Component, IUpdate
{
    const float SecondsOfReaction = 1.5f;

    [Authored] public Node Tip = null!;

    /// <summary>The face that a waking patient makes.</summary>
    [Authored] public FaceExpressionEnum Reaction = FaceExpressionEnum.Happy;

    Item item = null!;
    Character? patient;

    protected override void Created() => item = Node.Need<Item>();

    public void Update(float dt)
    {
        var touched = item.HoldStart ? FindPatient() : null;
        if (touched is not null && touched != patient) Examine(touched);
        patient = touched;
    }

    Character? FindPatient()
    {
        foreach (var character in Character.AllInScene)
            if (!character.IsOnSideWalk && character.WorldCollisionDetector.GroundCollisionBox!.Contains(Tip.Position2D))
                return character;
        return null;
    }

    void Examine(Character character)
    {
        if (!item.StatelessTappable.IsInTapMode) item.StatelessTappable.OnTap();
        if (!character.Sleep.IsAsleep) character.FaceAnimator.SetExpressionTemporarily(Reaction, SecondsOfReaction);
    }
}
