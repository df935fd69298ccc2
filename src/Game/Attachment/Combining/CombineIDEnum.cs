namespace Quarn.Attachment;

/// <summary>The kinds of food that recipes tell apart. Saves hold the numbers, so new kinds go at the end.</summary>
public enum CombineIDEnum
{
    None = -1,
    Tomato, Tortillas, Pasta, Shrimp, Tofu, BurgerBread, Steak, Cucumber, Fish, Rice,
    Sausage, Baguette, Potato, Chicken, Cheese, Brie, Egg, Leek, Dough, HotDogBun,
    Milk, Corn, SoyBean, Wheat, Orange, Strawberry, Cocoa, Poop, GrainForage, LoafBread,
    StrawberryJam, BlueberryJam, Seed, BlueBerry, Pumpkin, Sugar, Bacon, Sauce, Macaroni, Sallad,
    BrusselSprout, Beans, Squid, Crab, Lobster, Lemon, SpaceFruitPink, SpaceFruitPurple, SpaceFruitGreen, Coconut,
    Pineapple, RottenMush, MoldyTomato, Worms, Cloudberry, Crepe, NutCreme, Tooth, Money, PitaBread,
    Chickpeas, Apple, Banana, Broccoli, Carrot, Cherry, Grapes, Pear, Watermelon, Cream,
    Honey, Cake, Cookie, Croissant, Doughnut, IceCream, Lollipop, Pie, Pizza, Sandwich,

    /// <summary>What a recipe has made.</summary>
    Dish,
}
