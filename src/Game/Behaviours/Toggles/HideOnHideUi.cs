namespace Quarn.Behaviours;

/// <summary>Marks a node in the world as a control, which a picture without controls should leave out. It does nothing itself.</summary>
public sealed class HideOnHideUi : Component;
