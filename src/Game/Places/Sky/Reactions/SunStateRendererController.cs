using Quarn.Navigation;

namespace Quarn.Places;

/// <summary>Shows, tints or lights up drawings by day or at night, at a moment of its own while the sky turns.</summary>
public sealed class SunStateRendererController : Component, IUpdate, IChecksContent
{
    /// <summary>What its drawings do. With None they are never shown, and the opposite ones always.</summary>
    public enum RendererState { None, EnabledDayOnly, EnabledNightOnly, LerpBetweenDayNight }

    public enum GlowInTheDarkSetting { None, Never, GlowDuringNight, GlowDuringDay, Always }

    [Authored] public RendererState State;
    [Authored] public GlowInTheDarkSetting Glow;

    /// <summary>Left empty, that is the drawing of its own node.</summary>
    [Authored] public List<SvgMeshInterface> Svgs = [];

    [Authored] public List<SvgMeshInterface> SvgsToSetOppositeState = [];

    /// <summary>They reach their last frame before it switches, and play only while it is shown.</summary>
    [Authored] public List<MeshAnimator> AnimatorsToWaitFor = [];

    [Authored] public Color LerpColorDay = Color.White;
    [Authored] public Color LerpColorNight = Color.White;

    /// <summary>Multiplies the drawings of the map object on its node.</summary>
    [Authored] public Color? ColorModifier;

    bool isPending;
    bool isNight;

    [Reported] public bool IsShown { get; private set; }

    bool Lerps => State == RendererState.LerpBetweenDayNight;

    /// <summary>Gives each controller this step's chance to switch. At the end of the turn all have.</summary>
    public static void TrySetStateGlobal(bool isTurningToNight, float rotationProgress, Curve distribution)
    {
        var chance = distribution.Evaluate(rotationProgress);
        foreach (var controller in Game.State<List<SunStateRendererController>>())
        {
            if (controller.isNight == isTurningToNight) continue;
            if (controller.Lerps || rotationProgress >= 1f || Game.Random.Value < chance)
                controller.PrepareSetState(isTurningToNight);
        }
    }

    public void PrepareSetState(bool isTurningToNight)
    {
        isPending = true;
        isNight = isTurningToNight;
    }

    public void SetState()
    {
        var night = Sun.DayToNight;
        IsShown = State == (isNight ? RendererState.EnabledNightOnly : RendererState.EnabledDayOnly);
        foreach (var svg in Svgs) Show(svg, IsShown, night);
        foreach (var svg in SvgsToSetOppositeState) Show(svg, !IsShown, 1f - night);
        foreach (var animator in AnimatorsToWaitFor)
        {
            if (IsShown) animator.Play();
            else animator.Stop();
        }
        if (Lerps && Sun.GetInstance() is { IsRotating: true }) return;

        Node.Get<ComponentContainer>()?.Restack();
        SetGlow();
        isPending = false;
    }

    public void CheckContent(Action<string> complain)
    {
        if (ColorModifier is not null && Node.Get<SkewableMapObject>() is null) complain("You need a skewable to change color");
    }

    protected override void Created()
    {
        if (Svgs.Count == 0) Node.GetAll(Svgs);
        if (ColorModifier is not { } modifier) return;

        foreach (var renderer in Node.GetAllInChildren<Renderer>(includeInactive: true)) renderer.Color *= modifier;
    }

    protected override void TurnedOn()
    {
        Game.State<List<SunStateRendererController>>().Add(this);
        if (HasStarted) CatchUp(); // The sky may have turned while it was put away.
    }

    protected override void Start() => CatchUp();

    public void Update(float dt)
    {
        if (isPending && !AnimatorsToWaitFor.Exists(IsUnderWay)) SetState();
    }

    protected override void TurnedOff() => Game.State<List<SunStateRendererController>>().Remove(this);

    static bool IsUnderWay(MeshAnimator animator) => animator.IsPlaying && animator.CurrentIndex != animator.LastIndex;

    void CatchUp()
    {
        PrepareSetState(!Sun.IsDay);
        SetState();
    }

    void Show(SvgMeshInterface svg, bool shown, float night)
    {
        if (Lerps) svg.SetColor(Color.Lerp(LerpColorDay, LerpColorNight, night));
        else svg.SetVisible(shown);
    }

    void SetGlow()
    {
        if (Glow == GlowInTheDarkSetting.None) return;

        var glows = Glow == GlowInTheDarkSetting.Always
            || Glow == (isNight ? GlowInTheDarkSetting.GlowDuringNight : GlowInTheDarkSetting.GlowDuringDay);
        foreach (var svg in Svgs) svg.UpdateLightShader(useLighting: !glows);
    }
}
