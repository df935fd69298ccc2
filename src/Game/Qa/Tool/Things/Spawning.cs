namespace Quarn.Qa;

/// <summary>Brings things and people into the middle of the view, from where they fall.</summary>
public static class Spawning
{
    const float ScreenMargin = 0.1f;

    static Camera Camera => Game.MainCamera!;

    static float RandomShare => Game.Random.Range(ScreenMargin, 1f - ScreenMargin);

    public static Vector2 GetSpawnPosition() => Camera.WorldRect.Center;

    public static Vector2 GetRandomPositionOnScreen() => Camera.ViewToWorld(new(RandomShare, RandomShare));

    /// <summary>A new one with ids of its own, which falls to the ground. Null for a person in a full place.</summary>
    public static PlaysetObject? Drop(Template template, Vector2 position)
    {
        if (template.Root.Get<Character>() is not null && !CharacterPool.Instance.MakeRoom()) return null;

        var thing = template.SpawnUnique(position).Need<PlaysetObject>();
        (thing as Character)?.MyClothingSpot.SpawnDefaultClothes();
        (thing as Character)?.SetLastPlayedWithNow();
        thing.FallOnStart = true;
        return thing;
    }

    /// <summary>The row runs to the right. Where the place ends it begins again in the middle of the view.</summary>
    public static void InRow(IEnumerable<Template> templates, float spacing = 1f)
    {
        var start = GetSpawnPosition();
        var room = (ScrollingBackground.GetInstance()?.Range.RightMostTouchX ?? Camera.WorldRect.Max.X) - start.X - spacing;
        foreach (var (index, template) in templates.Index()) Drop(template, start with { X = start.X + index * spacing % room });
    }

    /// <summary>By then a thing that was just made has started, and what was destroyed has left its holder.</summary>
    public static void AtEndOfFrame(Item item, Action action)
    {
        item.Run(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.EndOfFrame;
            action();
        }
    }

    public static void Gather(IEnumerable<PlaysetObject> things)
    {
        foreach (var thing in things)
        {
            thing.Detach();
            thing.Water.DetachFromWater(silently: true); // Else it looks for water to fall into.
            thing.Node.Position2D = GetSpawnPosition();
            thing.BoxCastDown();
        }
    }
}
