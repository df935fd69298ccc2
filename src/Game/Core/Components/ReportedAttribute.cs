namespace Quarn.Core;

/// <summary>
/// Marks a value for the robot's <c>state</c> file. The robot's <c>expect</c> can read any public value, marked or not.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class ReportedAttribute : Attribute;
