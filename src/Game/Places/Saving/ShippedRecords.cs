namespace Quarn.Places;

/// <summary>Finds single records of the default states, and keeps those that it had to read until the place is left.</summary>
sealed class ShippedRecords
{
    readonly Dictionary<string, Dictionary<IDcomponent, SerializableInternalCC>> states = [];

    /// <summary>The caller's own copy. None for a thing made in play or gone from the content.</summary>
    public SerializableInternalCC? Copy(IDcomponent id)
    {
        if (id.OriginalScene is not { } home || home == IDcomponent.Instantiated) return null;

        // What is authored in an elevator's cabin is shipped with the elevator.
        var elevator = PlaysetPlugin.GetPlaysetScene(home)?.ElevatorSceneName;
        return (StateOf(home).GetValueOrDefault(id) ?? (elevator is null ? null : StateOf(elevator).GetValueOrDefault(id)))?.Clone();
    }

    /// <summary>The thing first, then its parts.</summary>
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
