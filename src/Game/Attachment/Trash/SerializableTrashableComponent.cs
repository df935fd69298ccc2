/*
 * Copies a food's two crumb colours between the component and save data. Exchange returns a new
 * record with what the file gives back, primary colour first.
 */
namespace Quarn.Attachment;

public readonly record struct SerializableTrashableComponent(Color FoodPrimary, Color FoodSecondary)
{
    public static SerializableTrashableComponent Of(TrashableComponent food) => new(food.FoodPrimary, food.FoodSecondary);

    public SerializableTrashableComponent Exchange(SaveData file) =>
        new(file.Color(FoodPrimary), file.Color(FoodSecondary));

    public void Load(TrashableComponent food) => (food.FoodPrimary, food.FoodSecondary) = (FoodPrimary, FoodSecondary);
}
