namespace Quarn.Places;

/// <summary>Lets drawings keep their own colours in the dark.</summary>
public sealed class GlowInTheDark : Component
{
    /// <summary>Also the drawings below its node.</summary>
    [Authored] public bool ApplyToAllChildSvgs;

    [Authored, Reported] public bool IsEnabled = true;

    const float FlickerSeconds = 0.02f;

    readonly List<SvgMeshInterface> svgs = [];
    Routine? flicker;

    /// <summary>Call it when drawings have come or gone.</summary>
    public void UpdateSvgs()
    {
        svgs.Clear();
        if (ApplyToAllChildSvgs) Node.GetAllInChildren(includeInactive: true, svgs);
        else Node.GetAll(svgs);
        Show(IsEnabled);
    }

    public void SetGlow(bool enable)
    {
        flicker?.Stop();
        Show(enable);
    }

    [Operation]
    public void ToggleGlow() => SetGlow(!IsEnabled);

    /// <summary>The new state shows ever more often, and then holds.</summary>
    public void SetGlowWithFlicker(bool enable, float duration)
    {
        flicker?.Stop();
        flicker = Run(Flicker(enable, duration));
    }

    protected override void Created() => UpdateSvgs();

    void Show(bool glows)
    {
        IsEnabled = glows;
        foreach (var svg in svgs) svg.UpdateLightShader(useLighting: !glows);
    }

    IEnumerator<Wait> Flicker(bool enable, float duration)
    {
        try
        {
            for (var began = Game.Time.Now; Game.Time.Now - began < duration;)
            {
                Show(2f * Game.Random.Value < (Game.Time.Now - began) / duration ? enable : !enable);
                yield return Wait.Seconds(FlickerSeconds);
            }
        }
        finally
        {
            Show(enable); // Also when it is put away in the middle.
        }
    }
}
