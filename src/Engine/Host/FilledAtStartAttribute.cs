namespace Quarn;

/// <summary>
/// Has the static tables of a class filled on another thread while the game starts, not in the first step that needs them. They
/// may depend on nothing but constants.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FilledAtStartAttribute : Attribute;
