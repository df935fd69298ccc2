/*
 * Follows one visit from entry to exit and checks the events it reports to a listening host: their
 * order, what they say of the stored and the deleted figure, and the time taken.
 */
using static Quarn.Tests.CreatorVisit;

namespace Quarn.Tests;

public sealed class CreatorToolsEventTrackerTests
{
    const string Customization = "[In App]-Character Customization";

    [Fact]
    public void A_visit_reports_who_was_stored_and_deleted_and_how_long_it_took()
    {
        var host = new ListeningHost();
        // The host has to be in the platform before the game starts, so the visit is handed a game
        // of its own.
        using var visit = new CreatorVisit(new((platform, _) => platform with { Host = host }));
        visit.Choose("Ages colour", "skin-moss", "Arms", "bionic-arm", "Hats", "Cap");
        visit.Do("tap 'Done'; wait 1; down 1 'Bin'; wait 1.2; up 1; wait 1.2");
        visit.Do("tap 'Back'; expect place 'CharacterCreatorLocation'");

        var events = host.Events.FindAll(each => each.Name.StartsWith("[In App]-Tool") || each.Name == Customization);
        Assert.Equal(
            ["[In App]-Tool Entry", Customization, Customization, "[In App]-Tool Exit"], events.Select(each => each.Name));

        var saved = events[1].Parameters;
        Assert.Equal(("Save", "Slot 1", "Kid"), (saved["Action"], saved["Character Slot"], saved["Body Type"]));
        Assert.Equal(Game.Content.Settings<AvatarColorSwatch>("skin-moss").ID, saved["Skin Color"]);
        Assert.Equal(("bionic-arm", "Cap"), (saved["Arm Right"], saved["Hat"]));
        Assert.DoesNotContain("Arm Left", saved.Keys); // It is the usual one.
        Assert.DoesNotContain("Facial Hair", saved.Keys);

        Assert.Equal(("Delete", "Slot 1"), (events[2].Parameters["Action"], events[2].Parameters["Character Slot"]));
        // The written waits from the first choice on come to 6.7 seconds, six times 0.55 and then
        // 3.4, which leaves room above the lower bound.
        Assert.InRange(int.Parse($"{events[3].Parameters["Duration"]}"), 5, 20);
    }
}
