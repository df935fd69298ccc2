namespace Quarn.Characters;

/// <summary>The number is the frame of every face animation.</summary>
public enum FaceExpressionEnum { Neutral, Blink, Happy, Surprised, Sleepy, Sick, Angry }
