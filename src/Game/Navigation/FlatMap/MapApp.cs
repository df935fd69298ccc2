namespace Quarn.Navigation;

/// <summary>A region of the flat map. One that belongs to another product hides itself.</summary>
public sealed class MapApp : Component
{
    [Authored] public string AppConfigurationId = "com.vornfesk.xxx";
    [Authored] public CollisionArea AppBounds = null!;

    /// <summary>Half the width that the camera shows of the region; null for the camera's own.</summary>
    [Authored] public float? OverrideCameraZoom;

    public Rect Bounds => AppBounds.LocalRect.Transformed(AppBounds.Node.ToWorld);

    public Vector2 CenterPoint => Bounds.Center;

    protected override void Created() => Node.Active = AppConfigurationId == PlaysetPlugin.CurrentApp.Product.ConfigurationId;
}
