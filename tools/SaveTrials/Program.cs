/*
 * Starts the trial that the first argument names and returns its result as the exit code.
 * Arguments that fit no pattern, such as a word after "keep", end in the usage text and code 2.
 * The victim command is not in that text; it takes a folder, a place and a whole number as seed.
 */
using Quarn.SaveTrials;

return args switch
{
    ["kill", .. var count] => KillTrial.Run(Count(count, 300)),
    ["damage", .. var count] => new DamageTrial().Run(Count(count, 2000)),
    ["monkey", .. var hours] => MonkeyTrial.Run(Count(hours, 8)),
    [ReturnTrial.Command, .. var places] => ReturnTrial.Run(places),
    ["census", .. var places] => KeptWorld.TakeCensus(places),
    ["keep"] => KeptWorld.Keep(),
    [Victim.Command, var folder, var place, var seed] => Victim.Live(new(folder), place, int.Parse(seed)),
    _ => Usage(),
};

// Anything but one whole number gives the usual count, be it nothing, two arguments or a word.
// Zero and negative numbers pass through.
static int Count(string[] rest, int usual) => rest is [var text] && int.TryParse(text, out var count) ? count : usual;

static int Usage()
{
    Console.Error.WriteLine("""
        tools/SaveTrials/run kill [300]       the robot plays, and the game is killed while it saves
        tools/SaveTrials/run damage [2000]    loads files that were damaged at random
        tools/SaveTrials/run monkey [8]       hours of wild play all over the town
        tools/SaveTrials/run return [PLACE]   plays there or in each place, and lists what is otherwise at the next visits
        tools/SaveTrials/run census [PLACE]   writes down anew what the kept world shows, there or in the whole town
        tools/SaveTrials/run keep             plays a new world in place of the kept one
        """);
    return 2;
}
