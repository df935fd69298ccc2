/*
 * Start draws a frame by chance only while StartFrame is NotChosen, and the record carries that
 * number through the save file, so a loaded thing shows its old frame again.
 */
namespace Quarn.Objects;

/// <summary>Shows one frame of an animation, chosen by chance once and then kept for good.</summary>
public sealed class RandomizeFrame : VornComponent
{
    public const int NotChosen = -1;

    [Authored] public bool Enabled;
    [Authored] public MeshAnimator? Animator;

    public int StartFrame { get; set; } = NotChosen;

    public void Start()
    {
        if (!Enabled || Animator is null) return;

        if (StartFrame == NotChosen) StartFrame = Game.Random.Range(0, Animator.FrameCount);
        Animator.Jump(StartFrame);
    }
}

public readonly record struct SerializableRandomizeFrame(int SavedRandomFrame)
{
    /// <summary>
    /// Copies NotChosen too if Start has not drawn yet.
    /// </summary>
    public static SerializableRandomizeFrame Of(RandomizeFrame frame) => new(frame.StartFrame);

    public SerializableRandomizeFrame Exchange(SaveData file) => new(file.Int(SavedRandomFrame));

    /// <summary>
    /// Only stores the number; Start must run afterwards to show it.
    /// </summary>
    public void Load(RandomizeFrame frame) => frame.StartFrame = SavedRandomFrame;
}
