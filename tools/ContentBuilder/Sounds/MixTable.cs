using Quarn.Navigation;
using Quarn.Places;
using Quarn.Qa;

namespace Quarn.ContentBuilder;

/// <summary>Plays in every place, and prints how loud its tunes are and which sounds stand out most.</summary>
static class MixTable
{
    const float SecondsOfPlay = 60f;
    const int Loudest = 10;

    public static int Print(Project project, string[] places)
    {
        var data = project.Cache.Sub("mix");
        data.Delete("");
        using var session = new Session(new(ContentPack.Open(project.PackFile), data));
        session.Launch();
        if (places is []) places = [.. Game.Content.AllSettings<MapHouse>().SelectMany(house => house.Locations).Distinct().Order()];

        Console.WriteLine("| place | tune by day | at night | the loudest sounds, in dB over the day's tune |");
        Console.WriteLine("| --- | --- | --- | --- |");
        foreach (var place in places) Console.WriteLine(Row(session, place));
        return 0;
    }

    static string Row(Session session, string place)
    {
        var robot = new Robot(session, (_, _) => { });
        robot.Play($"night\ngoto \"{place}\"\nwait 2");
        var night = LevelOfTune();
        robot.Play("day\nwait 5");
        var day = LevelOfTune();

        var listener = Game.World.CreateNode(nameof(Eavesdropper)).Add(new Eavesdropper(place));
        listener.Node.SurviveSceneChanges();
        robot.Play("rummage");
        robot.PlayAtRandom(SecondsOfPlay);
        listener.Node.Destroy();

        var loudest = listener.Volumes
            .Select(sound => (sound.Key.Name, Over: Ear.OfSound(sound.Key) + Ear.Decibels(sound.Value) - day))
            .OrderByDescending(sound => sound.Over).Take(Loudest).Select(sound => $"{sound.Name} {sound.Over:0}");
        return $"| {place} | {day:0.0} | {night:0.0} | {string.Join(", ", loudest)} |";
    }

    static float LevelOfTune()
    {
        var source = Game.Scenes.Find<DayAndNightMusic>() is { } music ? Sun.IsDay ? music.DaySource : music.NightSource : null;
        return source?.Clip is { } tune ? Ear.OfTune(tune) + Ear.Decibels(source.Volume) : float.NegativeInfinity;
    }
}
