namespace Quarn.Behaviours;

/// <summary>When its item is tapped, every other walkie-talkie of the place answers once.</summary>
public sealed class WalkieTalkie : Component, IUpdate
{
    const float AnswerDelay = 0.6f;
    const float CallSeconds = 1f; // One that is still talking at first may answer until then.

    readonly List<WalkieTalkie> answered = [];
    StatelessTappableObject voice = null!;
    float? sinceTap;

    static List<WalkieTalkie> AllWalkieTalkies => Game.State<List<WalkieTalkie>>();

    protected override void Created() => voice = Node.Need<Item>().StatelessTappable;

    protected override void TurnedOn()
    {
        AllWalkieTalkies.Add(this);
        voice.OnTapped += OnTappedWalkieTalkie;
    }

    public void Update(float dt)
    {
        sinceTap += dt;
        if (sinceTap >= AnswerDelay) CallOthers();
        if (sinceTap >= CallSeconds) sinceTap = null;
    }

    protected override void TurnedOff()
    {
        sinceTap = null;
        voice.OnTapped -= OnTappedWalkieTalkie;
        AllWalkieTalkies.Remove(this);
    }

    void OnTappedWalkieTalkie()
    {
        sinceTap = 0f;
        answered.Clear();
    }

    void CallOthers()
    {
        foreach (var other in AllWalkieTalkies)
        {
            if (other == this || other.voice.IsInTapMode || answered.Contains(other)) continue;

            answered.Add(other);
            other.voice.OnTap();
            other.sinceTap = null; // An answer is no call.
        }
    }
}
