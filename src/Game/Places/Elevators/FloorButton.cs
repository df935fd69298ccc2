namespace Quarn.Places;

/// <summary>The button of an <see cref="Elevator"/> for one floor.</summary>
public sealed class FloorButton : VornComponent
{
    /// <summary>The frames of the button's drawing.</summary>
    public enum Look { Unlit, Lit, Refused }

    [Authored] public string SceneName = "";

    /// <summary>If given, this scene is loaded in place of <see cref="SceneName"/>.</summary>
    [Authored] public string StandaloneSceneName = "";

    /// <summary>The camera's x on arrival; by default the cabin's. Each floor reads that of its own button.</summary>
    [Authored] public float? CameraX;

    [Authored] public float FloorArrowAngle;
    [Authored] public TouchInputParser TouchParser = null!;

    /// <summary>Shows the <see cref="Look"/>. With a <see cref="GlowInTheDark"/> on its node, the lit button glows.</summary>
    [Authored] public MeshAnimator? Animator;

    [Authored] public PlayRandomClip ButtonAudio = new();
    [Authored] public PlayRandomClip ButtonFailAudio = new();

    public string SceneToLoad => StandaloneSceneName == "" ? SceneName : StandaloneSceneName;

    /// <summary>False while the product is built without that floor.</summary>
    public bool HasFloor => PlaysetPlugin.GetPlaysetScene(SceneToLoad) is not null;

    public bool LeadsTo(string title) => title == SceneName || title == StandaloneSceneName;

    public void Show(Look look)
    {
        Animator?.Jump((int)look);
        Animator?.Node.Get<GlowInTheDark>()?.SetGlow(look == Look.Lit);
    }
}
