namespace Quarn.Core;

/// <summary>This value belongs into the robot's <c>state</c> file. Its <c>expect</c> can read any public value.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class ReportedAttribute : Attribute;
