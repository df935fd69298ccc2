namespace Quarn.Creator;

/// <summary>The little theatre in which the edited figure stands, and the figure's way there from its slot and back.</summary>
public sealed class AvatarStage : Component
{
    const float FigureScale = 1.52f;
    const float AboveTheScreen = 12.5f;

    /// <summary>Comes down from above. Its pivot is where the figure's feet stand.</summary>
    [Authored] public Node Theatre = null!;

    [Authored] public AvatarMannequin Mannequin = null!;
    [Authored] public Template MannequinSmokeEffect = null!;

    Vector2 standingPlace;

    /// <param name="width">Of the part of the screen that the palette leaves free.</param>
    public void Initialize(float width)
    {
        standingPlace = new(AvatarInterfaceManager.ScreenWorldRect.Min.X + width / 2f, Theatre.Y);
        Theatre.Position2D = standingPlace with { Y = standingPlace.Y + AboveTheScreen };
        AvatarInterfaceManager.Instance.Draft.OnChanged += avatar => Mannequin.Show(avatar.CharacterFeatureSet);
        Mannequin.SetSVGTolerance(SVGToleranceLevel.HighDetail);
        HideFigure();
    }

    public void ShowFigureAt(Vector2 feet, bool puffs)
    {
        Mannequin.Node.Active = true;
        Mannequin.Node.Position2D = feet;
        Mannequin.Node.LocalScaleXY = new(AvatarSlotView.MannequinScale);
        if (puffs) Mannequin.Puff(MannequinSmokeEffect);
    }

    public void HideFigure() => Mannequin.Node.Active = false;

    public void Open(float seconds)
    {
        MoveFigure(standingPlace, FigureScale, seconds);
        Theatre.TweenPosition(standingPlace, seconds);
    }

    public void Close(Vector2 slotPlace, float seconds)
    {
        MoveFigure(slotPlace, AvatarSlotView.MannequinScale, seconds);
        Theatre.TweenPosition(standingPlace with { Y = standingPlace.Y + AboveTheScreen }, seconds);
    }

    void MoveFigure(Vector2 feet, float scale, float seconds)
    {
        Mannequin.Node.TweenPosition(feet, seconds);
        Mannequin.Node.TweenScale(new(scale, scale, 1f), seconds);
    }
}
