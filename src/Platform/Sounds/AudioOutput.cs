using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lumo.Platform.Sounds;

/// <summary>Plays a mixer through the sound card. Without one the game goes on in silence, and every sound still takes its time.</summary>
public sealed unsafe class AudioOutput : IDisposable
{
    private const int MOST_AT_ONCE = 8192;

    private readonly AudioMixer mixer;
    private readonly float[] buffer = new float[MOST_AT_ONCE * 2];
    private readonly GCHandle self;
    private SDL_AudioStream* stream;
    private double silentSamples;

    public AudioOutput(AudioMixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
        QuietAlsa.Install();
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Open();
    }

    public bool HasDevice => stream is not null;

    /// <summary>Sound cards came or went. From one that goes to the next the sound moves by itself, as long as there is a next one.</summary>
    public void ChangeCards(bool hasAny)
    {
        if (hasAny == HasDevice)
            return;
        if (hasAny)
        {
            Open();
            return;
        }
        Close();
        Log.LogWarning("The sound card is gone: the game goes on in silence until there is one again");
    }

    /// <summary>Lets time pass for the sounds that no device plays. Called on each frame.</summary>
    public void Update(float seconds)
    {
        if (HasDevice)
            return;
        silentSamples = Math.Min(silentSamples + seconds * AudioClip.RATE, MOST_AT_ONCE);
        var samples = (int)silentSamples;
        silentSamples -= samples;
        mixer.Render(buffer.AsSpan(0, samples * 2));
    }

    public void Dispose()
    {
        if (!self.IsAllocated)
            return;
        Close();
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioClip.RATE };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Pull, GCHandle.ToIntPtr(self));
        if (stream is null)
            Log.LogWarning($"There is no sound: {SDL_GetError()}");
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    private void Close()
    {
        if (stream is not null)
            SDL_DestroyAudioStream(stream);
        stream = null;
    }

    // On the sound card's thread: no exception may leave it, and nothing may be allocated.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Pull(nint user, SDL_AudioStream* stream, int needed, int total)
    {
        if (GCHandle.FromIntPtr(user).Target is not AudioOutput output)
            return;
        for (var floats = needed / sizeof(float) & ~1; floats > 0;)
        {
            var part = output.buffer.AsSpan(0, Math.Min(floats, output.buffer.Length));
            output.mixer.Render(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
            floats -= part.Length;
        }
    }
}
