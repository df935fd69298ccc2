/*
 * Ties the owner's toggle to a surface. Enable hooks the surface's attach and detach events, and
 * the handlers turn the toggle on or off for characters, ignoring other things. Disable has to
 * undo Enable, or the surface would go on calling the handlers.
 */
namespace Quarn.Behaviours;

/// <summary>Switches its owner on when somebody sits or stands on a surface, and off when somebody leaves it.</summary>
public sealed class RemoteControlled : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public WorldSurface? Surface;

    /// <summary>Whoever arrives shows <see cref="Expression"/> for <see cref="ExpressionTime"/> seconds.</summary>
    [Authored] public bool ChangeExpression;

    [Authored] public FaceExpressionEnum Expression;
    [Authored] public float ExpressionTime;

    public void Enable()
    {
        if (!Enabled || Surface is null) return;

        Surface.DepthSorting.OnAttachPost += OnAttach;
        Surface.DepthSorting.OnDetachPost += OnDetach;
    }

    public void Disable()
    {
        // Runs even if Enable returned early, since removing a handler that was not added does
        // nothing.
        Surface?.DepthSorting.OnAttachPost -= OnAttach;
        Surface?.DepthSorting.OnDetachPost -= OnDetach;
    }

    TappableObject GetTappableObject() => (Owner as ISwitchable)?.Toggle
        ?? throw new ContentException($"{Node.Path}'s owner is not a type that has a tappable!", Node.Source);

    void OnAttach(ComponentContainer thing)
    {
        if (thing is not Character sitter) return;

        // A sitter that is still settling switches the owner silently and is given no expression.
        var silently = sitter.IsSettling;
        if (ChangeExpression && !silently) sitter.FaceAnimator.SetExpressionTemporarily(Expression, ExpressionTime);
        GetTappableObject().TurnOn(silently);
    }

    void OnDetach(ComponentContainer thing)
    {
        if (thing is Character && GetTappableObject() is { IsOn: true } toggle) toggle.TurnOff();
    }
}
