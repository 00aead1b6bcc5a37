using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Plays the mixer's sound on the machine's usual device, whichever that is at the time; without any the sound runs on unheard.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int Channels = 2;

    /// <summary>Seconds between two tries to find a sound server that has gone.</summary>
    private const double TryEvery = 2;

    /// <summary>Samples that a PulseAudio server keeps in store. PipeWire, when it plays that part, is often late with SDL's usual 1024.</summary>
    private const string Store = "3072";

    private readonly GCHandle _self;
    private float[] _buffer = new float[4096];
    private SDL_AudioStream* _stream;
    private bool _connected;

    /// <summary>Seconds; none while no device was lost.</summary>
    private double? _untilNextTry;

    public SoundDevice()
    {
        _self = GCHandle.Alloc(this);
        Alsa.KeepQuiet();
        Connect();
    }

    public Mixer Mixer { get; } = new();

    /// <summary>Takes the usual device when there was none before. SDL moves by itself from one device to the next.</summary>
    public void Open()
    {
        if (_stream != null || !_connected) return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundTake.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Refill, GCHandle.ToIntPtr(_self));
        if (_stream != null) SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>A device has gone, and perhaps its sound server with it, to which SDL never returns by itself.</summary>
    public void Reconnect() => _untilNextTry ??= 0;

    /// <summary>Looks for what was lost, and lets sounds go on that no device asks for: after a long frame where they were, like the game.</summary>
    public void Advance(double seconds)
    {
        if ((_untilNextTry -= seconds) <= 0)
        {
            Disconnect();
            Connect();
            _untilNextTry = _connected ? null : TryEvery;
        }
        if (_stream == null) Mix((int)(Math.Min(seconds, Clock.LongestFrame) * SoundTake.Rate) * Channels);
    }

    public void Dispose()
    {
        Disconnect();
        _self.Free();
    }

    private void Connect()
    {
        _connected = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (_connected)
        {
            // Always by the same way: another one would take the sound card away from a server that is just starting.
            string? way = SDL_GetCurrentAudioDriver();
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, way);
            if (way == "pulseaudio") SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, Store);
        }
        Open();
    }

    private void Disconnect()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        if (_connected) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _stream = null;
        _connected = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Refill(nint device, SDL_AudioStream* stream, int bytes, int _)
    {
        var mixed = ((SoundDevice)GCHandle.FromIntPtr(device).Target!).Mix(bytes / sizeof(float));
        fixed (float* samples = mixed) SDL_PutAudioStreamData(stream, (nint)samples, mixed.Length * sizeof(float));
    }

    private Span<float> Mix(int samples)
    {
        if (_buffer.Length < samples) _buffer = new float[samples];
        var mixed = _buffer.AsSpan(0, samples);
        Mixer.Mix(mixed);
        return mixed;
    }
}
