/*
 * Prints a Markdown table with a row for each place, all measured in one session. Row drives the
 * game with a Robot through night and day and, except in the ways in, through a rummage, a scroll
 * along the place and random play. For each stretch Hear hangs an Eavesdropper into the world, and
 * Over compares what it noted with the tune by day. The stretches act on the same running game, so
 * their order matters.
 */
using Quarn.Navigation;
using Quarn.Presentation;
using Quarn.Qa;

namespace Quarn.ContentBuilder;

/// <summary>Listens and plays in every place, and prints how loud it is there and which sounds stand out most.</summary>
static class MixTable
{
    const string Listen = "wait 60";
    /// <summary>
    /// Six waits of 9 make 54, close to the 60 of Listen.
    /// </summary>
    const string ListenAllAlong = "repeat 6\nwait 9\nscroll 0.8\nend"; // From the right end, where a rummage leaves off.
    const float SecondsOfPlay = 60f;
    const float StandsOut = 3f; // Decibels over the tune.
    const int Loudest = 10;

    static readonly string[] WaysIn = ["Start", "GlobalMap", "CharacterCreator"];

    public static int Print(Project project, string[] places)
    {
        var data = project.Cache.Sub("mix");
        data.Delete("");
        using var session = new Session(new(ContentPack.Open(project.PackFile), data));
        session.Launch();
        if (places is [])
            places = [.. WaysIn, .. Game.Content.AllSettings<MapHouse>().SelectMany(house => house.Locations).Distinct().Order()];

        Console.WriteLine("| place | by day | at night | all switched on | heard without a touch | tune by day | at night "
            + "| heard at play |");
        Console.WriteLine("| --- | --- | --- | --- | --- | --- | --- | --- |");
        foreach (var place in places) Console.WriteLine(Row(session, place));
        return 0;
    }

    static string Row(Session session, string place)
    {
        var robot = new Robot(session, (_, _) => { });
        // This wait and the one after "day" pass before an Eavesdropper listens, so the change
        // itself stays out of the figures.
        robot.Play($"night\ngoto \"{place}\"\nwait 8");
        var night = Hear(() => robot.Play(Listen));
        // Read at this moment, while the night's tune plays; after "day" it would be too late.
        var nightTune = LevelOfTune();
        robot.Play("day\nwait 8");
        var day = Hear(() => robot.Play(Listen));
        var tune = LevelOfTune();
        if (WaysIn.Contains(place))
            return $"| {place} | {day.Loudness:0.0} | {night.Loudness:0.0} | | {Over(StandsOut, day, night)} "
                + $"| {tune:0.0} | {nightTune:0.0} | |";

        // Here the wait is inside the measured stretch, so the sounds set off by the rummage are
        // caught. It must come before allOn, which hears what it left switched on.
        var rummage = Hear(() => robot.Play("rummage\nwait 8"));
        var allOn = Hear(() => robot.Play(ListenAllAlong));
        var play = Hear(() => robot.PlayAtRandom(SecondsOfPlay));
        return $"| {place} | {day.Loudness:0.0} | {night.Loudness:0.0} | {allOn.Loudness:0.0} "
            + $"| {Over(StandsOut, day, night, allOn)} | {tune:0.0} | {nightTune:0.0} | {Over(0f, rummage, play)} |";

        // The node survives scene changes because play may leave the place. It goes at once, so
        // that two never take from the mixer together; its lists can still be read afterwards.
        Eavesdropper Hear(Action play)
        {
            var listener = Game.World.CreateNode(nameof(Eavesdropper)).Add(new Eavesdropper(place));
            listener.Node.SurviveSceneChanges();
            play();
            listener.Node.DestroyAtOnce();
            return listener;
        }

        // Clips of one name share an entry, and the loudest counts. With the tune at -30, a sound
        // of -20 LUFS heard at volume 0.5 (about -6 dB) comes to -26, so it is 4 over and passes a
        // least of 3. The night's sounds are measured against the day's tune too.
        string Over(float least, params Eavesdropper[] listeners) => string.Join(", ", listeners
            .SelectMany(listener => listener.Volumes)
            .GroupBy(sound => sound.Key.Name, sound => Ear.OfSound(sound.Key) + Ear.Decibels(sound.Value) - tune)
            .Select(sound => (Name: sound.Key, Over: sound.Max())).Where(sound => sound.Over >= least)
            .OrderByDescending(sound => sound.Over).Take(Loudest).Select(sound => $"{sound.Name} {sound.Over:0}"));
    }

    /// <summary>
    /// A clip with beats counts as a tune. The loudest one playing decides, and with none the level
    /// is negative infinity.
    /// </summary>
    static float LevelOfTune() => Game.Scenes.FindAll<SoundSource>()
        .Where(source => source is { IsPlaying: true, Clip.Beats: > 0 })
        .Select(source => Ear.OfTune(source.Clip!) + Ear.Decibels(source.Volume)).DefaultIfEmpty(float.NegativeInfinity).Max();
}
