using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The system's default loudspeakers. When the default changes, SDL moves the stream over by itself.</summary>
public sealed unsafe class SdlSoundDevice : ISoundDevice
{
    const int BytesPerFrame = 2 * sizeof(float);
    const int WishedHelpingFrames = 256; // About 6 ms. The driver may choose another size.

    SDL_AudioStream* stream;
    bool hasDriver;

    /// <summary>Call this on the main thread, where SDL should be initialised.</summary>
    public SdlSoundDevice()
    {
        AlsaMessages.Silence();
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{WishedHelpingFrames}");
        StartDriver();
    }

    public bool IsPresent
    {
        get
        {
            int count;
            SDL_free(SDL_GetAudioPlaybackDevices(&count));
            return count > 0;
        }
    }

    public int HelpingFrames { get; private set; }

    /// <summary>A stream that has failed reports itself as full, so that the feeder soon gives it up as stuck.</summary>
    public int WaitingFrames => SDL_GetAudioStreamQueued(stream) is >= 0 and var bytes ? bytes / BytesPerFrame : int.MaxValue;

    public bool TryOpen()
    {
        if (!StartDriver() || !IsPresent) return false;

        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.SampleRate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream is null) return false;

        int deviceFrames;
        var isKnown = SDL_GetAudioDeviceFormat(SDL_GetAudioStreamDevice(stream), &format, &deviceFrames);
        HelpingFrames = isKnown ? deviceFrames * Mixer.SampleRate / format.freq : WishedHelpingFrames;
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_HIGH); // .NET's own priorities do nothing on Linux.
        SDL_ResumeAudioStreamDevice(stream);
        return true;
    }

    public void Write(ReadOnlySpan<float> stereo)
    {
        fixed (float* samples = stereo) SDL_PutAudioStreamData(stream, (nint)samples, stereo.Length * sizeof(float));
    }

    public void Close()
    {
        SDL_DestroyAudioStream(stream);
        stream = null;
    }

    bool StartDriver() => hasDriver = hasDriver || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
}
