using static Quarn.Characters.FaceExpressionEnum;

namespace Quarn.Characters;

/// <summary>
/// Opens the <see cref="Mouth"/> on its node for food that comes near, and chews. It moves only the lips, so the rest of the face
/// keeps its expression, and somebody who is sick still opens up for medicine.
/// </summary>
public sealed class Jaws : Component, ILateUpdate
{
    const float Reach = 0.7f; // From the mouth's area to the food's.
    const float SecondsOpen = 0.2f, SecondsOfMeal = 1f, SecondsOfBite = 0.2f; // Three bites, as in the chewing sounds.

    /// <summary>The part of the face that draws the mouth.</summary>
    [Authored] public MeshAnimator Lips = null!;

    Mouth mouth = null!;
    float sinceMeal = SecondsOfMeal;
    FaceExpressionEnum? shown;

    [Reported] public bool IsOpen => shown == Happy;

    public void LateUpdate(float dt)
    {
        sinceMeal += dt;
        var wanted = sinceMeal < SecondsOfMeal ? Chewing() : SeesFood() ? Happy : (FaceExpressionEnum?)null;
        if (wanted is null && shown is null) return;

        shown = wanted;
        var frame = (int)(wanted ?? mouth.FaceAnimator?.Expression ?? Neutral);
        if (Lips.CurrentIndex != frame) Lips.Jump(frame);
    }

    protected override void Created()
    {
        mouth = Node.Need<Mouth>();
        mouth.OnEat += _ => sinceMeal = 0f;
    }

    static bool IsFoodOrDrink(Item item) => item is { IsEdible: true } or { LiquidHolder: { Drinkable: true, Filled: true } };

    FaceExpressionEnum Chewing() => sinceMeal < SecondsOpen || sinceMeal % SecondsOfBite > SecondsOfBite / 2f ? Happy : Blink;

    bool SeesFood()
    {
        if (mouth.FaceAnimator is { DefaultExpression: Sleepy }) return false;

        foreach (var drag in Draggable.CurrentlyDraggedObjects)
        {
            if (drag.Owner is not Item item || !IsFoodOrDrink(item)) continue;

            var (food, lips) = (item.Footprint, mouth.MouthArea!.WorldRect);
            var gap = Vector2.Abs(food.Center - lips.Center) - (food.Size + lips.Size) / 2f;
            if (gap is { X: < Reach, Y: < Reach }) return true;
        }
        return false;
    }
}
