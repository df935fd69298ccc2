/*
 * Offers travel to the maps and to each location or creator tool, and triggers map events for
 * testing. Build looks at the scene as it is at that moment: the camera and district buttons are
 * added only if a MapCamera or a globe is found. The place buttons stay listed everywhere, but
 * work only while CanJump holds. A tap on one goes through DebugGoToScene, which hands a timed
 * load to LoadingManager.
 */
using Quarn.Navigation;

namespace Quarn.Qa;

/// <summary>The page that leads to any place, and sets off what the maps never do by themselves.</summary>
public sealed class MapPage : QAPage
{
    const string FlatMapTitle = "FlatMap";

    /// <summary>
    /// Asked again at each update and tap of a place button, while the heading that uses it is
    /// worded once per Build.
    /// </summary>
    static bool CanJump => PlaysetPlugin.IsStartSceneCurrentScene || PlaysetPlugin.IsMapCurrentScene;

    protected override void Build(QAHelper list)
    {
        list.Heading("Maps");
        list.Row(3);
        list.QAButton("To the globe", () => SceneExit.EnterAsFromMap(PlaysetPlugin.GlobalMapTitle), ToolColors.Cyan);
        list.QAButton("To the flat map", () => SceneExit.EnterAsFromMap(FlatMapTitle), ToolColors.Cyan);
        list.QAButton("Update map", UpdateMap);

        if (OnePerScene<MapCamera>.Find() is not null) list.QAButton("Fly in and roam", MapCommands.Roam);
        if (GlobeMapController.GetInstance() is { } globe)
        {
            list.Heading("Let a district arrive");
            list.Row(3);
            // Each button captures its own district along with the globe found above, so both
            // belong to the scene in which the page was built.
            foreach (var district in DistrictHub.Instance.Districts)
                list.QAButton(district.Name, () => PlayArrival(globe, district));
        }

        list.Heading(CanJump ? "Go to" : "Go to (from the globe or the start screen)");
        list.Row(3);
        var places = PlaysetPlugin.CurrentApp.Scenes.Where(scene => scene.IsLocation || scene.IsCreatorTool);
        // Ordinal order compares character codes, so the list is the same under each locale;
        // capitals come before small letters.
        foreach (var place in places.OrderBy(scene => scene.Title, StringComparer.Ordinal))
            list.QAButton(place.Title, () => DebugGoToScene(place)).OnlyWhile(() => CanJump);
    }

    static void DebugGoToScene(PlaysetScene scene)
    {
        // The preparation is for locations only and has to precede the transition; a creator tool
        // goes straight to loading.
        if (scene.IsLocation) LoadingManager.PrepareEnterLocation();
        LoadingManager.Transition(LoadingManager.LoadSceneTimed(scene.Title));
        OnePerScene<BramkitVisibilityController>.Find()?.HideBramkit();
    }

    static void PlayArrival(GlobeMapController globe, District district)
    {
        globe.PlayArrival(district);
        globe.Scroller.ResetMovement();
    }

    /// <summary>
    /// Each part is looked up separately and skipped when absent, so a tap in a scene without a map
    /// does nothing.
    /// </summary>
    static void UpdateMap()
    {
        GlobeMapController.GetInstance()?.UpdateLastVisitedDistrict();
        GlobeMapController.GetInstance()?.UpdateUnlockedDistricts();
        OnePerScene<MapCamera>.Find()?.UpdateActiveButtons();
    }
}
