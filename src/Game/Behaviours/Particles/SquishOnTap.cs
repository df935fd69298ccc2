/*
 * Passes the parser's touch events on to the Squash on the same node, which does the scaling in
 * its own Update. Both are looked up once, in Created, before the events are subscribed.
 */
namespace Quarn.Behaviours;

/// <summary>Squashes its node under a finger. Let go, it springs back and plays the node's sound source.</summary>
public sealed class SquishOnTap : Component, IChecksContent
{
    TouchInputParser parser = null!;
    Squash squash = null!;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<Squash>() is null) complain($"{Node.Name} is missing it's squash component!");
        if (Node.Get<TouchInputParser>() is null) complain("SquishOnTap needs a TouchInputParser on the same node.");
    }

    protected override void Created()
    {
        parser = Node.Need<TouchInputParser>();
        squash = Node.Need<Squash>();
    }

    protected override void TurnedOn()
    {
        parser.OnPick += OnPick;
        parser.OnRelease += OnRelease;
        parser.OnForceRelease += OnForceRelease;
    }

    protected override void TurnedOff()
    {
        parser.OnPick -= OnPick;
        parser.OnRelease -= OnRelease;
        parser.OnForceRelease -= OnForceRelease;
        // Once unsubscribed, no release would end the push. Other states are left alone, because
        // SetPushed(false) would turn even Stopped into Recovering.
        if (squash.State == Squash.StateEnum.Pushed) squash.SetPushed(false);
    }

    void OnPick(Touch touch, bool insideTouchArea)
    {
        if (!LoadingManager.LockGuiInteractions) squash.SetPushed(true);
    }

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        // This also runs after a pick that was ignored; an idle Squash then becomes Recovering and
        // is Idle again at its next Update.
        squash.SetPushed(false);
        if (Node.Get<SoundSource>() is { Clip: not null } sound) sound.Play();
    }

    /// <summary>
    /// A forced release springs back without the sound.
    /// </summary>
    void OnForceRelease(Touch touch, bool insideTouchArea) => squash.SetPushed(false);
}
