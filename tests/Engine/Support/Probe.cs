/*
 * Turns the hooks of a node into lines such as "cup start" in a diary that the caller owns and can
 * read as one ordered list.
 */
namespace Quarn.Tests.Engine;

/// <summary>Writes down every hook that it gets, and does what a test wants in some of them.</summary>
public sealed class Probe(List<string> diary, int order = 0) : Component, IUpdate, ILateUpdate
{
    public Action? WhenUpdated { get; set; }

    public Action? WhenCreated { get; set; }

    public Action? WhenTurnedOff { get; set; }

    public Action? WhenRemoved { get; set; }

    protected override int StepOrder => order;

    public void Update(float dt) => Note("update", WhenUpdated);

    public void LateUpdate(float dt) => Note("late");

    protected override void Created() => Note("created", WhenCreated);

    protected override void TurnedOn() => Note("on");

    protected override void Start() => Note("start");

    protected override void TurnedOff() => Note("off", WhenTurnedOff);

    protected override void Removed() => Note("removed", WhenRemoved);

    protected override void Paused(bool paused)
    {
        // Only the start of a pause is written; the call that ends it leaves no line.
        if (paused) Note("paused");
    }

    protected override void Quitting() => Note("quitting");

    void Note(string hook, Action? then = null)
    {
        // The line goes in before the action runs, so hooks which that action sets off stand after
        // the one that caused them.
        diary.Add($"{Node.Name} {hook}");
        then?.Invoke();
    }
}
