using static Quarn.Behaviours.TappableObject;

namespace Quarn.Places;

/// <summary>Switches all lamps and shining things of the place at once. On a prop, each tap of the prop does so.</summary>
public sealed class LightController : Component
{
    /// <summary>The least and the most seconds that each light takes to follow a tap.</summary>
    [Authored] public Vector2 RandomDelay;

    public static IReadOnlyList<SceneLamp> AllLamps => Here.Lamps;

    public static IReadOnlyList<Item> AllItemsLights => Here.Items;

    // Each scene begins anew, or the first switch in a second place would repeat what is so already.
    static SceneLights Here
    {
        get
        {
            var lights = Game.State<SceneLights>();
            if (lights.Scene != Game.Scenes.Active) lights.Begin(Game.Scenes.Active);
            return lights;
        }
    }

    /// <summary>Finds the lights that are in the place now.</summary>
    public static void CacheAllLights() => Here.Find();

    /// <param name="alsoSetConstantLights">Also those that no tap can switch.</param>
    public static void ToggleLights(bool alsoSetConstantLights, Vector2 randomDelay) =>
        SetAllLightsStates(Here.State == StateEnum.On ? StateEnum.Off : StateEnum.On, alsoSetConstantLights, randomDelay);

    public static void SetAllLightsStates(StateEnum state, bool alsoSetConstantLights, Vector2 randomDelay)
    {
        Here.State = state;
        foreach (var tappable in Here.Tappables(alsoSetConstantLights))
        {
            if (randomDelay == Vector2.Zero) tappable.SetState(state, remotely: true);
            else tappable.SetStateWithDelay(state, Game.Random.Range(randomDelay.X, randomDelay.Y), remotely: true);
        }
    }

    [Operation]
    public void ToggleLights() => ToggleLights(alsoSetConstantLights: false, Vector2.Zero);

    [Operation]
    public void ToggleLightsAndConstantLights() => ToggleLights(alsoSetConstantLights: true, Vector2.Zero);

    protected override void Created() => Node.Get<EffectObject>()?.StatelessTappable.OnTapped += OnTapped;

    // The child may have switched lamps one by one since the last tap, and a tap must never seem to do nothing.
    void OnTapped()
    {
        CacheAllLights();
        var isAnyOn = Here.Tappables(alsoConstant: false).Any(tappable => tappable.IsOn);
        SetAllLightsStates(isAnyOn ? StateEnum.Off : StateEnum.On, alsoSetConstantLights: false, RandomDelay);
    }

    sealed class SceneLights
    {
        public Scene? Scene;
        public StateEnum State;
        public List<SceneLamp> Lamps = [];
        public List<Item> Items = [];

        public void Begin(Scene scene)
        {
            Scene = scene;
            State = StateEnum.On;
            Find();
        }

        public void Find()
        {
            Lamps = Game.Scenes.FindAll<SceneLamp>();
            Items = Game.Scenes.FindAll<Item>().FindAll(item => item.LightComponent is not null);
        }

        public IEnumerable<TappableObject> Tappables(bool alsoConstant) => Lamps
            .Where(lamp => lamp.Exists()).Select(lamp => lamp.Tappable)
            .Concat(Items.Where(item => item.Exists() && item.Node.ActiveInTree).Select(item => item.Tappable))
            .Where(tappable => alsoConstant || tappable.IsEnabled);
    }
}
