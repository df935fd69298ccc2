/*
 * Chooses a command by the shape of the arguments: "plan" prints scripts one to a line, "play"
 * reads such lines from a file and prints each with its outcome, and "touch" prints a survey.
 */
using Quarn.Comparison;

switch (args)
{
    case ["plan", var place, var count, var seed]:
        foreach (var script in new DragPlan(place, int.Parse(seed)).Make(int.Parse(count))) Console.WriteLine(script);
        return 0;
    case ["play", var place, var scripts]:
        foreach (var script in File.ReadLines(scripts)) Console.WriteLine($"{script}\t{DragTrial.Play(place, script)}");
        return 0;
    case ["touch", var place]:
        foreach (var answer in TouchSurvey.Ask(place)) Console.WriteLine(answer);
        return 0;
    default:
        Console.Error.WriteLine("Use tools/Comparison/run, which plays the same drags and touches on two builds.");
        return 2;
}
