namespace Quarn.Places;

/// <summary>Looks up single default records. The default states that it reads are kept until the place is left.</summary>
sealed class ShippedRecords
{
    readonly Dictionary<string, Dictionary<IDcomponent, SerializableInternalCC>> states = [];

    /// <summary>A copy of the default record; null for a thing made in play or gone from the content.</summary>
    public SerializableInternalCC? Copy(IDcomponent id)
    {
        if (id.OriginalScene is not { } home || home == IDcomponent.Instantiated) return null;

        // What is authored in an elevator's cabin is shipped with the elevator.
        var elevator = PlaysetPlugin.GetPlaysetScene(home)?.ElevatorSceneName;
        var record = StateOf(home).GetValueOrDefault(id) ?? (elevator is null ? null : StateOf(elevator).GetValueOrDefault(id));

        // The creator's slots are shipped with the sidewalk.
        if (home == UserCreatedCharacterReferences.SceneTitle)
            record ??= StateOf(PlaysetPlugin.SideWalkTitle).GetValueOrDefault(id);
        return record?.Clone();
    }

    /// <summary>Copies of the default records of a thing and, after it, of its parts.</summary>
    public List<SerializableInternalCC> CopyWithParts(IDcomponent id) => Copy(id) switch
    {
        SerializableBaseCC whole => [whole, .. whole.Hierarchy.Select(Copy).OfType<SerializableInternalCC>()],
        { } part => [part],
        null => [],
    };

    public void Forget() => states.Clear();

    Dictionary<IDcomponent, SerializableInternalCC> StateOf(string title) =>
        states.GetValueOrDefault(title) ?? (states[title] = DefaultStates.Read(title).Records.ToDictionary(record => record.Id));
}
