namespace Quarn.Core;

/// <summary>Makes new things that the world will remember, and finds the authored ones by their ids.</summary>
public static class Identity
{
    /// <summary>A new thing with ids of its own, sorted in among the others.</summary>
    /// <param name="position">In the world; null leaves it where its template stands.</param>
    public static Node SpawnUnique(this Template template, Vector2? position = null, float? angle = null) =>
        template.Instantiate(prepare: node => Place(node, position, angle)).SetNewUniqueID(template.Guid);

    /// <summary>Gives a thing that was just made, and each of its parts, a new id and a record.</summary>
    public static Node SetNewUniqueID(this Node node, string? templateGUID)
    {
        var containers = node.GetAllInChildren<ComponentContainer>(includeInactive: true);
        foreach (var container in containers)
        {
            var state = container.MySaveState;

            // A base object inside another one is respawned separately, from its own template.
            state.TemplateGUID = container.Node != node && container.IsBaseObject ? container.Node.Template?.Guid : templateGUID;
            if (string.IsNullOrEmpty(state.TemplateGUID) && !state.IgnoreSerialize)
                Log.Error($"You have to specify a templateGUID in order to save instantiated object {container.Node.Path}");

            state.MyID = new(IDcomponent.Instantiated, OvraSerialization.Instance.GetNewInstantiatedID());
            state.Instantiated = true;
            state.CurrentScene = Game.Scenes.Active.Title;
            container.BindNewRecord();
            if (state.IsSaved) OvraSerialization.Instance.ComponentContainersInPlay[state.MyID] = container;
        }

        foreach (var container in containers) container.DepthSorting.SetupDepth();
        return node;
    }

    /// <summary>The node as its scene's author wrote it. Null for a thing made in play or gone from the content.</summary>
    /// <remarks>Reads the whole scene. For things from elsewhere <see cref="Travellers.FindTraveller"/> is far cheaper.</remarks>
    public static Node? FindPlaced(this IDcomponent id) =>
        id.OriginalScene is null or IDcomponent.Instantiated ? null : Game.Content.FindPlaced(id.OriginalScene, id.SceneID);

    /// <summary>The template that a placed thing is, if any.</summary>
    public static Template? PlacedTemplate(this IDcomponent id) => id.FindTraveller()?.Template ?? id.FindPlaced()?.Template;

    static void Place(Node node, Vector2? position, float? angle)
    {
        if (position is { } place) node.LocalPosition = new(place, SceneDepthHandler.NearestDepth);
        if (angle is { } turn) node.LocalAngle = turn;
    }
}
