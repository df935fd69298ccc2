namespace Quarn.Characters;

/// <summary>Makes the seal pup flop happily onto its belly while it is on ice.</summary>
public sealed class HazelNutPetBehaviour : Component, IUpdate
{
    const float SecondsToFlop = 0.2f;
    const float SecondsHappy = 3f;

    Pet Pet => field ??= Node.Need<Pet>();

    public void Update(float dt)
    {
        var slides = Pet is { IsOnIce: true, IsBeingTouched: false };
        if (slides && Pet.Pose.Flop < 1f) Pet.FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsHappy);
        Pet.Pose.Flop = Maths.MoveTowards(Pet.Pose.Flop, slides ? 1f : 0f, dt / SecondsToFlop);
    }
}
