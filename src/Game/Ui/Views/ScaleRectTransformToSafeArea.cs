namespace Quarn.Ui;

/// <summary>Makes the view beside it, which fills the screen, keep clear of the screen's notches and bars.</summary>
public sealed class ScaleRectTransformToSafeArea : Component
{
    protected override void Created()
    {
        var view = Node.Need<VornView>();
        (view.UseSafeAreaInsetsX, view.UseSafeAreaInsetsY) = (true, true);
    }
}
