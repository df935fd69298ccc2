namespace Quarn.Qa;

/// <summary>What the child brings to the spot: the finger, or a part of the person that it carries.</summary>
public enum Lead { Finger, Feet, Hips, Chest }

/// <summary>Somewhere that a child may mean to put something.</summary>
/// <param name="Kind">Its row in the report: "table", "hand".</param>
/// <param name="Spot">Where a child would aim, judged by what is drawn and never by the area that is to catch the thing.</param>
/// <param name="Suits">Whether a child could put this there at all: it fits, and is of the right sort.</param>
public sealed record DropGoal(string Kind, Node Place, Vector2 Spot, Predicate<PlaysetObject> Suits)
{
    public Lead Lead { get; init; }

    /// <summary>Also a miss if the thing then lies hidden, or hides another.</summary>
    public bool MustStayInSight { get; init; }

    /// <summary>How long the child stays there before it lets go: a cup takes a while to drink.</summary>
    public float SecondsHeld { get; init; }

    /// <summary>Makes the thing ready before it is lifted.</summary>
    public Action<PlaysetObject>? Prepare { get; init; }

    /// <summary>Asked once the thing rests or is gone. Usually it must have become the place's child.</summary>
    public Predicate<PlaysetObject> IsReachedBy { get; init; } = thing => thing.Node.Parent == Place;
}

/// <summary>Finds the goals of one subject. The drop trial uses every class of the game that implements this.</summary>
public interface IDropGoals
{
    /// <summary>Those that can be seen and have room just now. Asked anew before each drop.</summary>
    IEnumerable<DropGoal> Find(Chance chance);
}
