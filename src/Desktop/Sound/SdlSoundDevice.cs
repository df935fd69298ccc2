using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The system's default loudspeakers. When the default changes, SDL moves the stream over by itself.</summary>
public sealed unsafe class SdlSoundDevice : ISoundDevice
{
    const int BytesPerFrame = 2 * sizeof(float);
    const string DeviceFrames = "256"; // About 6 ms. Only a wish: the driver has the last word.
    const int SpareFrames = 512; // About 12 ms, to bridge a garbage collection or a late wake-up.

    SDL_AudioStream* stream;
    int framesToKeep;
    bool hasDriver;

    /// <summary>Make it on the main thread, where SDL likes to be started.</summary>
    public SdlSoundDevice()
    {
        AlsaMessages.Silence();
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, DeviceFrames);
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

    public bool IsHungry => SDL_GetAudioStreamQueued(stream) is >= 0 and var bytes && bytes < framesToKeep * BytesPerFrame;

    public bool TryOpen()
    {
        if (!StartDriver() || !IsPresent) return false;

        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.SampleRate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream is null) return false;

        int deviceFrames;
        var isKnown = SDL_GetAudioDeviceFormat(SDL_GetAudioStreamDevice(stream), &format, &deviceFrames);
        framesToKeep = SpareFrames + (isKnown ? deviceFrames * Mixer.SampleRate / format.freq : SpareFrames);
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
