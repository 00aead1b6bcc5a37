using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Plays the mixer's sound on the machine's usual device, whichever that is at the time; without any the sound runs on unheard.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int Channels = 2;

    private readonly GCHandle self;
    private float[] buffer = new float[4096];
    private SDL_AudioStream* stream;

    public SoundDevice()
    {
        self = GCHandle.Alloc(this);
        Alsa.KeepQuiet();
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) Open();
    }

    public Mixer Mixer { get; } = new();

    /// <summary>Takes the usual device when there was none before. SDL moves by itself from one device to the next.</summary>
    public void Open()
    {
        if (stream != null) return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundTake.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Refill, GCHandle.ToIntPtr(self));
        if (stream != null) SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Lets sounds go on that no device asks for.</summary>
    public void Advance(double seconds)
    {
        if (stream == null) Mix((int)(seconds * SoundTake.Rate) * Channels);
    }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Refill(nint device, SDL_AudioStream* stream, int bytes, int _)
    {
        var mixed = ((SoundDevice)GCHandle.FromIntPtr(device).Target!).Mix(bytes / sizeof(float));
        fixed (float* samples = mixed) SDL_PutAudioStreamData(stream, (nint)samples, mixed.Length * sizeof(float));
    }

    private Span<float> Mix(int samples)
    {
        if (buffer.Length < samples) buffer = new float[samples];
        var mixed = buffer.AsSpan(0, samples);
        Mixer.Mix(mixed);
        return mixed;
    }
}
