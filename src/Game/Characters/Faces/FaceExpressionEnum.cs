namespace Quarn.Characters;

/// <summary>Each value is the number of the frame that shows the expression in a face's animations.</summary>
public enum FaceExpressionEnum { Neutral = 0, Blink = 1, Happy = 2, Surprised = 3, Sleepy = 4, Sick = 5, Angry = 6 }
