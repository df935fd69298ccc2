/*
 * Plays at random through the places of the kept world in one session, saving and taking a roll
 * call after each. Errors from the log, faults of the roll call and memory growth all go to Fail,
 * which notes them without ending the run; they decide the exit code.
 */
namespace Quarn.SaveTrials;

/// <summary>Hours of wild play in one game, round after round through the kept world. No error or loss, no more memory.</summary>
static class MonkeyTrial
{
    const int SecondsInPlace = 120;
    const double MostGrowth = 1.25;

    public static int Run(int hours)
    {
        List<string> faults = [];
        Log.Written += entry =>
        {
            if (entry.IsError) Fail(entry.ToString());
        };

        var places = Titles.OfPlaces(Trials.Content).ToList();
        using var session = new Session(new(Trials.Content, KeptWorld.Unpack(Trials.NewFolder("monkey"))));
        var robot = new Robot(session, (_, _) => { });
        var rollCall = new RollCall();
        session.Launch();

        double? firstMb = null;
        // The time is tested only between rounds, so the last one is finished: with 25 places a
        // round is 50 minutes, and one hour becomes 100.
        for (var minutes = 0; minutes < hours * 60;)
        {
            foreach (var place in places)
            {
                robot.Play($"goto \"{place}\"\nmonkey {SecondsInPlace}");
                OvraSerialization.Instance.SaveWorld(isPause: true);
                rollCall.Take().ForEach(fault => Fail($"{fault} after {place}."));
                minutes += SecondsInPlace / 60;
            }

            var mb = Stats.MemoryMb;
            Console.WriteLine($"{minutes,4} minutes: {rollCall.People} people, {mb:0} MB of objects, "
                + $"{Environment.WorkingSet >> 20} MB in all");
            // The first full round sets the measure, when each place has been visited once. From
            // 200 MB, anything above 250 fails.
            firstMb ??= mb;
            if (mb > firstMb * MostGrowth) Fail($"Memory grew from {firstMb:0} MB.");
        }
        return faults.Count > 0 ? 1 : 0;

        void Fail(string why)
        {
            lock (faults) faults.Add(why);
            Console.WriteLine($"FAILED in {Game.Scenes.Active.Title}: {why}");
        }
    }
}
