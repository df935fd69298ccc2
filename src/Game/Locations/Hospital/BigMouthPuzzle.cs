/*
 * Checks every tooth against the dragged brushes in each step, adds foam where it is missing, and
 * counts the teeth that have it. The count decides when the tongue comes out, and whether any
 * tooth was touched drives BrushPhase, which PlaySound then reads. Brushes enter and leave a
 * shared list in the game's state as they are turned on and off. Foam under a tooth's node is the
 * only record that it was brushed, so other children there would count too.
 */
namespace Quarn.Locations;

/// <summary>A giant set of teeth. A dragged brush leaves foam on each tooth; when all have foam, the tongue comes out.</summary>
public sealed class BigMouthPuzzle : ComponentContainer, IUpdate
{
    public enum BrushPhaseEnum { None, Start, Brushing, End }

    /// <summary>Put on a brushed tooth. It must not be saved: the teeth are dirty again at the next visit.</summary>
    [Authored] public Template Foam = null!;

    /// <summary>A tooth counts as brushed while its node has a child.</summary>
    [Authored] public CollisionArea[] Teeth = [];

    [Authored] public EffectObject Tongue = null!;
    [Authored] public PlayRandomClip BrushSoundStart = new();
    [Authored] public PlaySoundLoop BrushSoundMoving = new();
    [Authored] public PlayRandomClip BrushSoundEnd = new();
    [Authored] public ParticleSystem? Sparkles;

    [Reported] public BrushPhaseEnum BrushPhase { get; private set; }

    [Reported] public int BrushedTeeth { get; private set; }

    static List<GiantToothbrush> Brushes => Game.State<List<GiantToothbrush>>();

    public static void AddBrushArea(GiantToothbrush brush) => Brushes.Add(brush);

    public static void RemoveBrushArea(GiantToothbrush brush) => Brushes.Remove(brush);

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        // With no teeth, 0 of 0 would count as finished and bring the tongue out in the first
        // step.
        if (Teeth.Length == 0 || Teeth.Any(HasFoam)) complain("A big mouth needs teeth, and their nodes must have no children.");
        if (Foam?.Root.Get<ComponentContainer>() is not { MySaveState.IgnoreSerialize: true })
            complain("A big mouth's Foam must be an \"Unsaved layer\".");
    }

    public void Update(float dt)
    {
        var isTouched = false;
        BrushedTeeth = 0;
        foreach (var tooth in Teeth)
        {
            if (IsBeingBrushed(tooth))
            {
                // Set for teeth that already have foam too, so the brushing sound goes on over
                // them.
                isTouched = true;
                if (!HasFoam(tooth)) Lather(tooth);
            }
            // Asked again after Lather, so that new foam can count in this same step.
            if (HasFoam(tooth)) BrushedTeeth++;
        }

        // The tongue's own switch keeps this from repeating in each step. If it is switched off
        // while all teeth have foam, the next step brings it out again.
        if (BrushedTeeth == Teeth.Length && !Tongue.Tappable.IsOn)
        {
            Tongue.Tappable.TurnOn();
            Sparkles?.Play();
        }

        UpdateBrushPhase(isTouched);
        PlaySound();
    }

    static bool HasFoam(CollisionArea tooth) => tooth.Node.Children.Count > 0;

    static bool IsBeingBrushed(CollisionArea tooth)
    {
        foreach (var brush in Brushes)
            if (brush.IsDragged && tooth.Touches(brush.BrushArea)) return true;
        return false;
    }

    void Lather(CollisionArea tooth) => Foam.Instantiate(prepare: foam => foam.Position = tooth.Node.Position)
        .Need<ComponentContainer>().AttachTo(tooth.Node);

    // Start and End each last one step.
    void UpdateBrushPhase(bool isTouched)
    {
        // Touched for three steps and then let go, the phase runs Start, Brushing, Brushing, End,
        // None. A touch of a single step gives Start, End, None.
        var wasTouched = BrushPhase is BrushPhaseEnum.Start or BrushPhaseEnum.Brushing;
        if (isTouched) BrushPhase = wasTouched ? BrushPhaseEnum.Brushing : BrushPhaseEnum.Start;
        else BrushPhase = wasTouched ? BrushPhaseEnum.End : BrushPhaseEnum.None;
    }

    void PlaySound()
    {
        switch (BrushPhase)
        {
            case BrushPhaseEnum.Start:
                BrushSoundStart.Play();
                break;
            // The loop waits until the start sound is over, and is not begun again while it plays.
            case BrushPhaseEnum.Brushing when !BrushSoundStart.IsPlaying && !BrushSoundMoving.IsPlaying:
                BrushSoundMoving.Play();
                break;
            case BrushPhaseEnum.End:
                // A short touch can end while the start sound is still playing, so both are
                // stopped.
                BrushSoundStart.Stop();
                BrushSoundMoving.Stop();
                BrushSoundEnd.Play();
                break;
        }
    }
}
