namespace Quarn.SaveTrials;

/// <summary>Looks through all records of the running game for people who are lost and for things that are there twice.</summary>
sealed class RollCall
{
    readonly HashSet<IDcomponent> known = [];

    public int People => known.Count;

    static IEnumerable<RecordStore> Stores => PlaysetPlugin.Locations
        .SelectMany(place => (string?[])[place.Title, place.ElevatorSceneName]).OfType<string>()
        .Append(PlaysetPlugin.SideWalkTitle).Append(PlaysetPlugin.CacheSceneTitle).Distinct()
        .Select(title => OvraSerialization.Instance.Records[title]);

    /// <summary>What is amiss. Whoever was found once is expected ever after.</summary>
    public List<string> Take()
    {
        var records = Stores.ToList().SelectMany(store => store.Records).ToList();
        var people = records.OfType<SerializableCharacter>().Select(person => person.Id).ToList();
        known.UnionWith(people);
        return
        [
            .. known.Except(people).Select(id => $"{id} is lost"),
            .. records.CountBy(record => record.Id).Where(count => count.Value > 1).Select(count => $"{count.Key} is doubled"),
        ];
    }
}
