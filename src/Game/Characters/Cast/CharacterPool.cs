namespace Quarn.Characters;

/// <summary>
/// Limits the characters in a place to what a cheap machine can draw. One that has to leave is filed on the sidewalk as a record,
/// with all that it carries, and is spawned again when it is wanted.
/// </summary>
public sealed class CharacterPool
{
    readonly List<Character> inPlay = [];

    public static CharacterPool Instance => Game.State<CharacterPool>();

    public int MaxCharacterAmount { get; set; } = 36;

    public ListView<Character> InPlay => new(inPlay);

    public bool SpaceForMoreCharacters => inPlay.Count < MaxCharacterAmount;

    /// <summary>
    /// In a full place, sends the character played with longest ago to the sidewalk. False when none can leave.
    /// </summary>
    public bool MakeRoom()
    {
        if (SpaceForMoreCharacters) return true;

        var replaceable = inPlay.Where(one => one is { IsBeingTouched: false, HeldBy: null, LoadedThis: not LoadType.LOADING });
        if (replaceable.Reverse().MinBy(character => character.InteractedWithTimeStamp) is not { } oldest) return false;

        ReturnCharacter(oldest);
        return true;
    }

    /// <summary>Takes the character out of the place and files its record on the sidewalk.</summary>
    public void ReturnCharacter(Character character)
    {
        var world = OvraSerialization.Instance;
        character.TouchParser?.ForceRelease();
        character.DepthSorting.DetachFromParentDepthSorter();
        world.SaveCC(character);
        if (character.MySICC is SerializableCharacter record) SendToSidewalk(record);

        foreach (var part in character.Node.GetAllInChildren<ComponentContainer>(includeInactive: true))
        {
            part.DestroyedBySidewalk = true;
            world.RemoveCC(part);
        }
        character.Node.Active = false;
        character.Node.Destroy();
    }

    internal static void SendToSidewalk(SerializableCharacter record)
    {
        record.HoldingCharacter = null;
        OvraSerialization.Instance.Records.Move(record, PlaysetPlugin.SideWalkTitle, Vector2.Zero);
    }

    internal void Enter(Character character) => inPlay.Add(character);

    internal void Leave(Character character) => inPlay.Remove(character);
}
