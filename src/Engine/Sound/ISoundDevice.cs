namespace Quarn.Engine;

/// <summary>Loudspeakers that may be missing, or go missing. Only the sound thread calls them.</summary>
public interface ISoundDevice
{
    /// <summary>False once an open device was unplugged.</summary>
    bool IsPresent { get; }

    /// <summary>How many frames the open device takes at a time.</summary>
    int HelpingFrames { get; }

    /// <summary>How many frames were written and not yet taken.</summary>
    int WaitingFrames { get; }

    bool TryOpen();

    /// <summary>Writes frames of interleaved left and right samples, at the mixer's rate.</summary>
    void Write(ReadOnlySpan<float> stereo);

    void Close();
}
