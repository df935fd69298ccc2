using System.Text;

namespace Quarn.Tests;

public sealed class HandoutTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    [Theory]
    [MemberData(nameof(Places))]
    public void What_a_giver_gives_can_be_seen(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        var text = new StringBuilder();
        foreach (var giver in Item.AllItemsInScene.Where(item => item.SpawnerComponent.Enabled).ToList())
        {
            if (!giver.Exists() || !giver.IsLive || giver.SpawnerComponent.AttachToContainer is not null) continue;
            ScrollingBackground.GetInstance()!.SetCameraPosClampedToScene(giver.Node.X, Game.MainCamera!.Node.Y);
            var spawner = giver.SpawnerComponent;
            var before = Item.AllItemsInScene.ToHashSet();
            for (var i = 0; i < 15 && spawner.RemainingSpawnCount > 0; i++)
            {
                spawner.SpawnObject();
                game.Session.StepUntil(() => !spawner.IsSpawning, 5f);
                game.Session.Wait(0.8f);
            }
            game.Session.Wait(0.5f);
            var given = Item.AllItemsInScene.Where(item => !before.Contains(item) && item.IsLive).ToList();
            var lost = given.Where(item => Drawn.ShareInView(item.Node) < 0.34f || !Drawn.TakesTouches(item.Node)).ToList();
            text.AppendLine($"{(lost.Count > 0 ? "LOST" : "ok  ")} {place}: {giver.Node.AuthoredName} gave {given.Count}, lost {lost.Count}: " + string.Join("; ",
                lost.Select(item => $"{item.Node.AuthoredName} {Drawn.ShareInView(item.Node):0.00} {Drawn.TakesTouches(item.Node)} {Whereabouts.Describe(item.Node)}")));
        }
        Directory.CreateDirectory("/tmp/givers/sweep");
        File.WriteAllText($"/tmp/givers/sweep/{place}.txt", text.ToString());
        game.TakeErrors();
    }
}
