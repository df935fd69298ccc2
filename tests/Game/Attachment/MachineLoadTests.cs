/*
 * Tries to bring a hamster into machines that run shut, first by itself and then hidden in a cup,
 * and ends with toast to show that the same spot does take things.
 */
namespace Quarn.Tests;

public sealed class MachineLoadTests
{
    [Theory]
    [InlineData("Washing machine", "Drum")]
    [InlineData("Bread oven", "Inside")]
    [InlineData("Toaster", "Slot")]
    [InlineData("Stove", "Oven")]
    [InlineData("Whale dishwasher", "Rack")]
    public void No_animal_gets_into_what_runs_with_its_door_shut(string machine, string inside)
    {
        using var home = new Household("", $$"""
            Machine: { is: "{{machine}}", at: [8, -3.8] }
            Hamster: { is: Hamster, at: [14, -5] }
            Cup: { is: "Red cup", at: [16, -5] }
            Toast: { is: Toast, at: [18, -5] }
            """);
        // The stove's oven starts shut, and a shut door would refuse the toast as well.
        if (machine == "Stove") home.Do("tap 'Machine/Door'");
        home.Do($"drag 'Hamster' 'Machine/{inside}'; wait 1");
        Assert.False(Things.Find("Hamster").IsWithin(Things.Find("Machine")));

        // The cup would be welcome when empty; it is refused for what it carries.
        home.Do($"drag 'Hamster' 'Cup'; expect 'Hamster' in 'Cup'; drag 'Cup' 'Machine/{inside}'; wait 1");
        Assert.False(Things.Find("Cup").IsWithin(Things.Find("Machine")));

        home.Do($"discard 'Cup'; drag 'Toast' 'Machine/{inside}'; wait 1");
        Assert.True(Things.Find("Toast").IsWithin(Things.Find("Machine")));
    }
}
