/*
 * Keeps a picture at the camera's upper left corner, slides it in once the scene has completely
 * loaded, and enlarges it while held. SetUpForSize gives it mesh and size, Update advances slide
 * and scale, and the parser's events keep isHeld. Release decides whether a touch counts as a
 * press and then leaves for the news.
 */
using Quarn.Navigation;

namespace Quarn.Online;

/// <summary>A picture that slides in at the start screen's upper left, grows from that corner, and leads to the news.</summary>
public sealed class OvraMixButton : Component, IUpdate
{
    public enum Size { Small = 0, Medium = 1, Large = 2 }

    const float LerpTime = 0.25f;
    const float GrowthRate = 6f;
    const float ShrinkRate = 12f;

    /// <summary>On a child, beside the parser of its touches.</summary>
    [Authored] public MeshRenderer Picture = null!;

    float currentLerpTime;
    float pushScaleMod;
    bool isHeld;

    public void SetUpForSize(Size size, Texture picture)
    {
        var height = size switch { Size.Small => 4.4f, Size.Medium => 6.4f, _ => Game.MainCamera!.WorldRect.Height };
        pushScaleMod = size == Size.Large ? 1.05f : 1.15f;
        Picture.Mesh = WebImage.QuadOf(picture);
        // The width follows the picture's proportions: 800 by 400 at a height of 4.4 becomes 8.8
        // wide.
        Picture.Node.LocalScaleXY = new(height * picture.Width / picture.Height, height);
        Slide();
    }

    public void Update(float dt)
    {
        var screen = Game.MainCamera!.WorldRect;
        Node.Position2D = new(screen.Min.X, screen.Max.Y);
        if (LoadingManager.HasCompletelyLoadedScene && currentLerpTime < LerpTime)
        {
            currentLerpTime = MathF.Min(currentLerpTime + dt, LerpTime);
            Slide();
        }

        // Covers a share of the remaining gap each step. Growing from 1 to 1.15 with dt 0.02 takes
        // 0.12 of 0.15, giving 1.018; shrinking takes twice that share.
        var (scale, target) = (Node.LocalScaleX, isHeld ? pushScaleMod : 1f);
        Node.LocalScaleXY = new(Maths.Lerp(scale, target, dt * (scale > target ? ShrinkRate : GrowthRate)));
    }

    protected override void Created()
    {
        var parser = Picture.Node.Need<TouchInputParser>();
        parser.OnPick += (_, _) => isHeld = true;
        // Once the finger has slid off, coming back does not restore the hold; that takes a new
        // pick.
        parser.OnMove += (_, inside) => isHeld &= inside;
        parser.OnForceRelease += (_, _) => isHeld = false;
        parser.OnRelease += Release;
    }

    void Slide()
    {
        var half = Picture.Node.LocalScaleXY / 2f;
        // A picture 8 wide moves from x -4, wholly left of the corner, to 4, its left edge on it.
        // The top stays at the node's origin, so scaling the node grows it from the corner.
        Picture.Node.LocalXY = new(float.Lerp(-half.X, half.X, currentLerpTime / LerpTime), -half.Y);
    }

    void Release(Touch touch, bool inside)
    {
        // Read before isHeld is cleared; a cancelled touch only lets go.
        var isPressed = isHeld && inside && touch.Phase != TouchPhase.Cancelled;
        isHeld = false;
        if (!isPressed || StartScreenUIManager.IsCovered || LoadingManager.ScreenIsFading) return;

        Node.Get<ClipAnimation>()?.Play();
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
        SceneExit.LeaveFor(NubiNewsCallback.SceneTitle);
        OnePerScene<BramkitVisibilityController>.Find()?.HideBramkit();
        OnePerScene<PlayButton>.Find()?.SetAsPressed();
    }
}
