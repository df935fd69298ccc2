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

    Vector2 HangingPlace => standingPlace with { Y = standingPlace.Y + AboveTheScreen };

    public void Initialize()
    {
        standingPlace = Theatre.Position2D;
        AvatarInterfaceManager.Instance.Draft.OnChanged += avatar => Mannequin.Show(avatar.CharacterFeatureSet);
        Mannequin.SetSVGTolerance(SVGToleranceLevel.HighDetail);
        HideFigure();
    }

    /// <param name="width">Of the part of the screen that the palette leaves free.</param>
    public void AdaptToScreenSize(float width, bool isOpen)
    {
        standingPlace.X = AvatarInterfaceManager.ScreenWorldRect.Min.X + width / 2f;
        Theatre.Position2D = isOpen ? standingPlace : HangingPlace;
        if (isOpen) Mannequin.Node.Position2D = standingPlace;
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
        Theatre.TweenPosition(HangingPlace, seconds);
    }

    void MoveFigure(Vector2 feet, float scale, float seconds)
    {
        Mannequin.Node.TweenPosition(feet, seconds);
        Mannequin.Node.TweenScale(new(scale, scale, 1f), seconds);
    }
}
