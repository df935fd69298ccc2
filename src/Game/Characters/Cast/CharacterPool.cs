namespace Quarn.Characters;

/// <summary>
/// Keeps the number of characters in a place within what a cheap machine can draw. One that has to go waits on the
/// sidewalk as a record, with all that it carries, and is made from its template when it is wanted again.
/// </summary>
public sealed class CharacterPool
{
    readonly List<Character> inPlay = [];

    public static CharacterPool Instance => Game.State<CharacterPool>();

    public int MaxCharacterAmount { get; set; } = 36;

    public ListView<Character> InPlay => new(inPlay);

    public bool SpaceForMoreCharacters => inPlay.Count < MaxCharacterAmount;

    /// <summary>In a full place, sends away the one played with longest ago. False when nobody can go.</summary>
    public bool MakeRoom()
    {
        if (SpaceForMoreCharacters) return true;

        var replaceable = inPlay.Where(one => one is { IsBeingTouched: false, HeldBy: null, LoadedThis: not LoadType.LOADING });
        if (replaceable.Reverse().MinBy(character => character.InteractedWithTimeStamp) is not { } oldest) return false;

        ReturnCharacter(oldest);
        return true;
    }

    /// <summary>Takes it out of the place and files it on the sidewalk.</summary>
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
