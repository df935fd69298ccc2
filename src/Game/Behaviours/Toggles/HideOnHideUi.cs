namespace Quarn.Behaviours;

/// <summary>Marks a node in the world as a control. It does nothing itself.</summary>
public sealed class HideOnHideUi : Component;
