namespace Quarn.Characters;

/// <summary>
/// Limits the characters in a place to what a cheap machine can draw. One that has to leave is filed on the sidewalk as a record,
/// with all that it carries, and is spawned again when it is wanted. Those on the shelf do not count, and never have to leave.
/// </summary>
public sealed class CharacterPool
{
    readonly List<Character> inPlay = [];

    public static CharacterPool Instance => Game.State<CharacterPool>();

    public int MaxCharacterAmount { get; set; } = 36;

    public ListView<Character> InPlay => new(inPlay);

    public bool SpaceForMoreCharacters => InPlace.Count() < MaxCharacterAmount;

    IEnumerable<Character> InPlace => inPlay.Where(character => !Character.IsOnShelf(character.Node));

    /// <summary>
    /// In a full place, sends the character played with longest ago to the sidewalk. False when none can leave.
    /// </summary>
    public bool MakeRoom() => SpaceForMoreCharacters || SendOneAway();

    /// <summary>Sends away as many as are too many, after somebody has come in from the shelf.</summary>
    public void KeepToLimit()
    {
        while (InPlace.Count() > MaxCharacterAmount)
            if (!SendOneAway()) return;
    }

    /// <summary>
    /// Takes the character out of play. One from the place is filed on the sidewalk; one from the shelf stays where it lives.
    /// </summary>
    public void ReturnCharacter(Character character)
    {
        var world = OvraSerialization.Instance;
        character.TouchParser?.ForceRelease();
        if (character.IsOnSideWalk) world.SaveCC(character);
        else FileOnSidewalk(character);

        foreach (var part in character.Node.GetAllInChildren<ComponentContainer>(includeInactive: true))
        {
            part.DestroyedBySidewalk = true;
            world.RemoveCC(part);
        }
        character.Node.Active = false;
        character.Node.Destroy();
    }

    /// <summary>Saves a character of the open place as one who lives nowhere.</summary>
    internal static void FileOnSidewalk(Character character)
    {
        character.Detach();
        OvraSerialization.Instance.SaveCC(character);
        if (character.MySICC is SerializableCharacter record) SendToSidewalk(record);
    }

    internal static void SendToSidewalk(SerializableCharacter record)
    {
        record.HoldingCharacter = null;
        OvraSerialization.Instance.Records.Move(record, PlaysetPlugin.SideWalkTitle, Vector2.Zero);
    }

    internal void Enter(Character character) => inPlay.Add(character);

    internal void Leave(Character character) => inPlay.Remove(character);

    bool SendOneAway()
    {
        var replaceable = InPlace.Where(one => one is { IsBeingTouched: false, HeldBy: null, IsLoading: false });
        if (replaceable.Reverse().MinBy(character => character.InteractedWithTimeStamp) is not { } oldest) return false;

        ResourcePackageGeneral.Instance?.Pfx_PoofOnce?.BurstAt(oldest.Footprint.Center);
        ReturnCharacter(oldest);
        return true;
    }
}
