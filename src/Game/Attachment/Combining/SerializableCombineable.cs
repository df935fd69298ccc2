/*
 * Carries a food's sliced flag between its Combineable and the save data.
 */
namespace Quarn.Attachment;

public readonly record struct SerializableCombineable(bool IsSliced)
{
    public static SerializableCombineable Of(Combineable food) => new(food.IsSliced);

    /// <summary>
    /// The record is immutable, so only the returned copy holds the exchanged flag.
    /// </summary>
    public SerializableCombineable Exchange(SaveData file) => new(file.Bool(IsSliced));

    public void Load(Combineable food) => food.IsSliced = IsSliced;
}
