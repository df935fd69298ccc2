namespace Quarn.Qa;

/// <summary>A line that the robot does not understand, cannot do, or finds untrue.</summary>
public sealed class RobotException(string message) : Exception(message);
