namespace Quarn.Core;

/// <summary>What the child sees between two places: a sheet of colour, and a toy that hops on it.</summary>
[MadeByCode]
public sealed class LoadingOverlay : Component, IUpdate
{
    const string TemplateName = "Loading overlay";
    const float SecondsAHop = 0.62f;
    const float HopHeight = 0.75f;
    const float ShareOnTheGround = 0.24f;
    const float WreathDegreesASecond = 40f;

    [Authored] public Renderer Sheet = null!;

    /// <summary>Everything drawn on the sheet. It pops up while the sheet closes.</summary>
    [Authored] public Node Badge = null!;

    /// <summary>The parent of the toys, one of which is shown.</summary>
    [Authored] public Node Hopper = null!;

    [Authored] public Node Shadow = null!;
    [Authored] public Node Wreath = null!;

    float age;

    /// <summary>Makes the overlay. Null if the content lacks its template; places then change without one.</summary>
    public static LoadingOverlay? Make()
    {
        var node = Game.Content.FindTemplate(TemplateName)?.Instantiate();
        if (node is null) Log.Error($"The template \"{TemplateName}\" is missing.", withStackTrace: false);
        node?.SurviveSceneChanges();
        return node?.Need<LoadingOverlay>();
    }

    public void ChooseIcon()
    {
        var chosen = Game.Random.Pick(Hopper.Children);
        foreach (var toy in Hopper.Children) toy.Active = toy == chosen;
        age = 0f;
    }

    public void Show(float alpha)
    {
        Node.Active = alpha > 0f;
        Sheet.Color = Sheet.Color.WithAlpha(alpha);
        Badge.LocalScaleXY = new(Maths.SmoothStep(0f, 1f, Maths.InverseLerp(0.25f, 0.7f, alpha)));
    }

    public void Update(float dt)
    {
        age += dt;
        var phase = Maths.Repeat(age / SecondsAHop, 1f);
        var flight = Maths.InverseLerp(ShareOnTheGround, 1f, phase);
        var height = 4f * flight * (1f - flight);
        var squash = MathF.Sin(MathF.PI * Maths.InverseLerp(0f, ShareOnTheGround, phase));

        Hopper.LocalY = HopHeight * height;
        Hopper.LocalAngle = 10f * height * MathF.Sign(MathF.Sin(MathF.PI * age / SecondsAHop));
        Hopper.LocalScaleXY = new(1f + 0.14f * squash - 0.04f * height, 1f - 0.18f * squash + 0.06f * height);
        Shadow.LocalScaleXY = new(1f - 0.35f * height);
        Wreath.LocalAngle -= WreathDegreesASecond * dt;
    }
}
