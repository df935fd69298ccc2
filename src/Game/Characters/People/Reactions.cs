using static Quarn.Characters.FaceExpressionEnum;

namespace Quarn.Characters;

/// <summary>What a character says and shows when a finger lifts or taps it, or a prop does something.</summary>
public sealed class Reactions : VornComponent
{
    const float Seconds = 1f;
    const int Voices = 7;
    const float LowestVoice = 0.91f, VoiceStep = 0.03f;

    static readonly FaceExpressionEnum[] OnTheToilet = [Surprised, Happy, Sleepy];

    [Authored] public PlayRandomClip Giggle = new(), Whee = new();

    /// <summary>The character looks happy when a prop surprises everybody else.</summary>
    [Authored] public bool LovesSurprises;

    AudioParams? toiletSound;

    Character Character => (Character)Owner;

    /// <summary>People of one age share their sounds, but each has a voice of their own.</summary>
    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        var voice = Node.AuthoredName.Sum(letter => letter) % Voices;
        Giggle.Parameters.Pitch = Whee.Parameters.Pitch = LowestVoice + voice * VoiceStep;
    }

    public void OnLifted()
    {
        if (ResourcePackageGeneral.Instance?.Sfx_CharacterPickUp is { } lift)
            AudioManager.Play(AudioParams.Create(lift, Node, pitch: Character.PitchOfFeet), allowDuplicates: true);

        if (Game.Random.Value < 0.5f) Say(Giggle, Happy);
        else Say(Whee, Surprised);
    }

    public void OnThrilled() => Say(Whee, Happy);

    public void OnTapped()
    {
        if (Character.SittingOnToilet) UseToilet();
        else if (!Character.Sleep.IsAsleep) Say(Giggle, Happy);
    }

    public void OnSeen(FaceExpressionEnum face, float seconds) =>
        Feel(face == Surprised && LovesSurprises ? Happy : face, seconds);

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
