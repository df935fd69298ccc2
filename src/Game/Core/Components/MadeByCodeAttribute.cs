namespace Quarn.Core;

/// <summary>The game adds this component itself, so "./build unplaced" does not look for it in the content.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MadeByCodeAttribute : Attribute;
