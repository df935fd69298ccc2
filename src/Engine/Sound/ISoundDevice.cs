namespace Quarn.Engine;

/// <summary>Loudspeakers that may be missing, or go missing. Only the sound thread calls them.</summary>
public interface ISoundDevice
{
    /// <summary>False once an open device was unplugged.</summary>
    bool IsPresent { get; }

    /// <summary>Whether so little is waiting to be played that it needs more now.</summary>
    bool IsHungry { get; }

    bool TryOpen();

    /// <summary>Left and right in turn, at the mixer's rate.</summary>
    void Write(ReadOnlySpan<float> stereo);

    void Close();
}
