using static Quarn.Characters.FaceExpressionEnum;

namespace Quarn.Characters;

/// <summary>What a character says and shows when a finger lifts or taps it, or a prop does something.</summary>
public sealed class Reactions : VornComponent
{
    const float Seconds = 1f;

    static readonly FaceExpressionEnum[] OnTheToilet = [Surprised, Happy, Sleepy];

    [Authored] public PlayRandomClip Giggle = new(), Whee = new();

    /// <summary>The character looks happy when a prop surprises everybody else.</summary>
    [Authored] public bool LovesSurprises;

    AudioParams? toiletSound;

    Character Character => (Character)Owner;

    public void OnLifted()
    {
        if (ResourcePackageGeneral.Instance?.Sfx_CharacterPickUp is { } lift)
            AudioManager.Play(AudioParams.Create(lift, Node), allowDuplicates: true);

        if (Game.Random.Value < 0.5f) Say(Giggle, Happy);
        else Say(Whee, Surprised);
    }

    public void OnThrilled() => Say(Whee, Happy);

    public void OnTapped()
    {
        if (Character.SittingOnToilet) UseToilet();
        else if (!Character.Sleep.IsAsleep) Say(Giggle, Happy);
    }

    public void OnSeen(FaceExpressionEnum face, float seconds) => Feel(face == Surprised && LovesSurprises ? Happy : face, seconds);

    /// <summary>Makes a face for a while, unless it is asleep.</summary>
    public void Feel(FaceExpressionEnum face, float seconds)
    {
        if (!Character.Sleep.IsAsleep) Character.FaceAnimator.SetExpressionTemporarily(face, seconds);
    }

    void Say(PlayRandomClip voice, FaceExpressionEnum face)
    {
        if (!Giggle.IsPlaying && !Whee.IsPlaying) voice.Play();
        Character.FaceAnimator.SetExpressionTemporarily(face, Seconds);
    }

    void UseToilet()
    {
        Character.FaceAnimator.SetExpressionTemporarily(Game.Random.Pick(OnTheToilet), Seconds);
        AudioManager.Stop(toiletSound);
        toiletSound = ToiletSounds.Play(Node, Game.Random.Range(0.8f, 1.2f));
    }
}
