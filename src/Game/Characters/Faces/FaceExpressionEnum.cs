namespace Quarn.Characters;

/// <summary>The number of each is the frame that shows it, in every animation of a face.</summary>
public enum FaceExpressionEnum { Neutral = 0, Blink = 1, Happy = 2, Surprised = 3, Sleepy = 4, Sick = 5, Angry = 6 }
