namespace Quarn.Behaviours;

/// <summary>Gives the prop on its node several reactions to a tap, and changes to another when one has been played.</summary>
public sealed class AnimationSwitcher : Component, IUpdate, IChecksContent
{
    /// <summary>With Cycle, each tap is followed by the next reaction. With ByIndex, code chooses.</summary>
    public enum SwitchTypeEnum { None, Cycle, ByIndex }

    [Authored] public SwitchTypeEnum SwitchType;
    [Authored] public MeshAnimationAsset[] Animations = [];

    /// <summary>None, or one for each animation.</summary>
    [Authored] public SoundClip[] IndividualSounds = [];

    StatelessTappableObject reaction = null!;
    float? switchTime;

    public event Action<AnimationSwitcher, int>? SwitchedAnimation;

    [Reported] public int CurrentAnimationIndex { get; set; }

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<EffectObject>() is null) complain("AnimationSwicher attached to object without effectObject!");
        if (Animations is []) complain("An AnimationSwitcher needs Animations.");
        if (IndividualSounds is not [] && IndividualSounds.Length != Animations.Length)
            complain("The number of sounds dont match the number of animations! It needs to!");
    }

    /// <summary>Changes to this reaction when the one that has just begun is over.</summary>
    public void Tapped(int index)
    {
        CurrentAnimationIndex = index;
        switchTime = Game.Time.Now + (reaction.Animation?.Duration ?? 0f);
    }

    /// <summary>Changes at once, and does not raise <see cref="SwitchedAnimation"/>.</summary>
    public void SwitchInstant(int index)
    {
        CurrentAnimationIndex = index;
        switchTime = null;
        reaction.Animation = Animations[index];
        reaction.Animator?.Hold(Animations[index], 0);
        TakeSound();
    }

    public void Update(float dt)
    {
        if (switchTime is not { } due || Game.Time.Now < due) return;

        SwitchInstant(CurrentAnimationIndex);
        SwitchedAnimation?.Invoke(this, CurrentAnimationIndex);
    }

    protected override void Created() => reaction = Node.Need<EffectObject>().StatelessTappable;

    protected override void TurnedOn()
    {
        TakeSound();
        if (SwitchType == SwitchTypeEnum.Cycle) reaction.OnTapped += Tapped;
    }

    protected override void TurnedOff() => reaction.OnTapped -= Tapped;

    void Tapped() => Tapped((CurrentAnimationIndex + 1) % Animations.Length);

    void TakeSound()
    {
        if (IndividualSounds is []) return;

        reaction.TapSounds.Enabled = true;
        reaction.TapSounds.AudioClips = [IndividualSounds[CurrentAnimationIndex]];
    }
}
