namespace Quarn.Places;

// PENDING(depth): the bodies follow; the signatures stay.
public sealed class OvraSerialization : IWorldSave
{
    uint counter;
    public static OvraSerialization Instance => Game.State<OvraSerialization>();
    public Action<bool>? GoingToSaveWorld { get; set; }
    public Action? OnLoadedAll { get; set; }
    public Dictionary<IDcomponent, ComponentContainer> ComponentContainersInPlay { get; } = [];
    public ComponentContainer? FindInPlay(IDcomponent? id) => id is null ? null : ComponentContainersInPlay.GetValueOrDefault(id).OrNull();
    public uint GetNewInstantiatedID() => ++counter;
    public void InitLoading(ComponentContainer thing, SerializableBaseCC record) { }
    public void LoadWorld() { }
    public void SaveWorld(bool pauseSaving) { }
    public void DestroyWorldData() { }
}
public static class OvraDestroyer
{
    public static void Destroy(ComponentContainer thing) => thing.Node.Destroy();
}
