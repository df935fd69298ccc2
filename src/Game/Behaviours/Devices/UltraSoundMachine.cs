/*
 * Picks a picture when something attaches to the chair and blanks the screen on a detach. The
 * choice is made once per attachment, so a change of clothes while seated does not alter it.
 */
namespace Quarn.Behaviours;

/// <summary>A screen that shows what is in the tummy of whoever sits on its chair.</summary>
public sealed class UltraSoundMachine : ComponentContainer
{
    const int EmptyFrame = 0;
    const int PregnantFramesMin = 1, PregnantFramesMax = 6; // The last is not among them.
    const int FantasyRareFrame = 7;
    const int BabyRareFrame = 8;
    const int EmptyStomachFrame = 9;
    const float RareChance = 0.1f;

    [Authored] public WorldSurface ConnectedChair = null!;
    [Authored] public MeshAnimator Animator = null!;

    protected override void TurnedOn()
    {
        ConnectedChair.OnAttachPost += OnAttach;
        ConnectedChair.OnDetachPost += OnDetach;
        base.TurnedOn();
    }

    protected override void TurnedOff()
    {
        ConnectedChair.OnAttachPost -= OnAttach;
        ConnectedChair.OnDetachPost -= OnDetach;
        base.TurnedOff();
    }

    /// <summary>
    /// Anything but a Character leaves the screen at frame 0, while a patient without a finding
    /// gets frame 9.
    /// </summary>
    void OnAttach(ComponentContainer thing) => Animator.Jump(thing is Character patient ? FrameFor(patient) : EmptyFrame);

    void OnDetach(ComponentContainer thing) => Animator.Jump(EmptyFrame);

    static int FrameFor(Character patient)
    {
        // Tested before both rolls; with nothing worn, null matches no tag and the rolls follow.
        if (patient.MyClothingSpot.CurrentClothingObject?.ClothingComponent.ClothesTag == Clothing.ClothesTagEnum.Pregnant)
            return Game.Random.Range(PregnantFramesMin, PregnantFramesMax);
        // A baby that misses this roll may still take the next: a fantasy baby gets frame 8 in
        // about 10% of cases, frame 7 in 9% and frame 9 in 81%.
        if (patient.IsBaby && Game.Random.Value <= RareChance) return BabyRareFrame;

        return patient.IsFantasy && Game.Random.Value <= RareChance ? FantasyRareFrame : EmptyStomachFrame;
    }
}
