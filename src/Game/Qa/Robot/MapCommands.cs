/*
 * Acts on the game's maps by calling their controllers directly instead of through a finger. Do
 * takes the word after "map" and picks the action, while SwitchHints only sets a static flag; both
 * read their words from the ScriptLine in written order. Apart from "roam", the map commands need
 * the globe map to be open and end with a reset of its scroller and one game step. Whatever is not
 * found or understood becomes a RobotException.
 */
using Quarn.Navigation;

namespace Quarn.Qa;

/// <summary>The robot's "map" and "hints" commands, which start what a child never sets off.</summary>
static class MapCommands
{
    public static void Do(Session session, ScriptLine line)
    {
        // Comes before the lookup of the globe map, because it needs the flat map's camera instead
        // and would otherwise fail there.
        if (line.Skip("roam"))
        {
            Roam();
            return;
        }

        var map = GlobeMapController.GetInstance() ?? throw new RobotException("The map is not open.");
        switch (line.Word())
        {
            case "houses": ShowHouses(map, line.Word()); break;
            case "show": map.DistrictManager.ScrollToDistrict(DistrictNamed(line.Name()), animated: false); break;
            case "arrive": map.PlayArrival(DistrictNamed(line.Name())); break;
            case "build": BuildUp(map, Things.Find(line.Name())); break;
            case var word: throw new RobotException($"There is no command \"map {word}\".");
        }

        map.Scroller.ResetMovement();
        session.Step();
    }

    public static void SwitchHints(ScriptLine line) => Onboarding.ShouldPlayFTUE = line.Word() switch
    {
        "on" => true,
        "off" => false,
        _ => throw new RobotException("Hints are \"on\" or \"off\"."),
    };

    public static void Roam()
    {
        var camera = OnePerScene<MapCamera>.Find() ?? throw new RobotException("The flat map is not open.");
        MapCamera.ZoomOnNextStart = true;
        camera.StartWorldSetup();
    }

    static District DistrictNamed(string name) =>
        DistrictHub.Instance.GetDistrictWithName(name) ?? throw new RobotException($"There is no district \"{name}\".");

    static void ShowHouses(GlobeMapController map, string which)
    {
        // Checked before the static flag is written, so that a wrong word changes nothing.
        if (which is not ("all" or "open")) throw new RobotException("The map shows \"all\" houses, or the \"open\" ones.");

        DistrictHub.ShowsEveryHouse = which == "all";
        map.UpdateLastVisitedDistrict();
        map.UpdateUnlockedDistricts();
    }

    static void BuildUp(GlobeMapController map, Node house)
    {
        if (house.Get<MapLocation>() is null) throw new RobotException($"\"{house.Name}\" is no house of the map.");

        map.AnimationManager.QueueBuildingAnimation(house.GetInParents<MapLocationSlot>()!, house.GetInParents<GlobeDistrict>()!);
    }
}
