namespace Quarn.SaveTrials;

/// <summary>The real game without a window, in one place, played by the robot.</summary>
sealed class Visit : IDisposable
{
    const float SecondsToSettle = 4f;

    readonly Session session;
    readonly Robot robot;

    public Visit(Folder data, string title, int seed = 1)
    {
        session = new(new(Trials.Content, data) { Seed = seed });
        robot = new(session, (_, _) => { });
        session.Launch();
        robot.Play($"goto \"{title}\"");
        session.Wait(SecondsToSettle);
    }

    public void Wait(float seconds) => session.Wait(seconds);

    public void PlayWildly() => robot.Play("monkey 8");

    /// <summary>Taps things and puts them on each other, until all lies still again.</summary>
    public void Play(int moves, Random random)
    {
        var names = Things.All.Where(Things.IsLoose).Select(node => node.AuthoredName).ToArray();
        for (var i = 0; i < moves; i++)
        {
            var (thing, other) = (names[random.Next(names.Length)], names[random.Next(names.Length)]);
            try
            {
                robot.Play(random.Next(4) == 0 ? $"tap \"{thing}\"" : $"drag \"{thing}\" \"{other}\" 0.2\nwait 0.5");
            }
            catch (RobotException)
            {
                // The thing is shut in or covered just now, so the move is skipped.
            }
        }
        session.Wait(SecondsToSettle);
    }

    public void Dispose() => session.Dispose();
}
