/*
 * Lets SDL pull the mixer's sound, so no frame loop has to push it. TryOpen starts SDL's audio and
 * opens a stream on the default playback device; a missing library or device gives null, and the
 * caller can fall back. From then on SDL calls Feed on its own thread, which finds the object
 * through a GCHandle and mixes just what is asked for.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Storylamp.Engine.Audio;

/// <summary>Plays on the system's sound device; follows when the player changes it.</summary>
internal sealed unsafe class SdlAudioOutput : IAudioOutput
{
    private const int ChunkFrames = 1024;
    private const int FrameBytes = AudioMixer.Channels * sizeof(float);

    private readonly AudioMixer _mixer;
    private readonly float[] _chunk = new float[ChunkFrames * AudioMixer.Channels];
    private GCHandle _self;
    private SDL_AudioStream* _stream;

    private SdlAudioOutput(AudioMixer mixer) => _mixer = mixer;

    /// <summary>None when the machine has no usable sound.</summary>
    public static SdlAudioOutput? TryOpen(AudioMixer mixer)
    {
        try
        {
            // Has to precede the initialisation, or SDL may take over SIGINT and SIGTERM from the
            // process.
            SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
            if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        }
        catch (Exception error) when (error is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException)
        {
            return null;
        }
        var output = new SdlAudioOutput(mixer);
        if (output.OpenStream()) return output;
        output.Dispose();
        return null;
    }

    public void Update()
    {
    }

    public void Dispose()
    {
        // The handle marks an open output: a second call does nothing, and SDL_QuitSubSystem runs
        // once for the one initialisation.
        if (!_self.IsAllocated) return;
        // Waits for a running callback, so the handle is free afterwards.
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private bool OpenStream()
    {
        // Allocated before the stream, which needs it for Feed, and so that Dispose cleans up even
        // when opening fails.
        _self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = AudioMixer.Channels,
            freq = AudioMixer.SampleRate,
        };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(_self));
        // The device starts paused; Feed is first called after this resume.
        return _stream != null && SDL_ResumeAudioStreamDevice(_stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(IntPtr self, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        var output = (SdlAudioOutput)GCHandle.FromIntPtr(self).Target!;
        // Rounds up to whole frames of 8 bytes: 8200 wanted bytes are 1025 frames, mixed as 1024
        // and then 1.
        for (int frames = (wantedBytes + FrameBytes - 1) / FrameBytes; frames > 0; frames -= ChunkFrames)
        {
            Span<float> chunk = output._chunk.AsSpan(0, Math.Min(frames, ChunkFrames) * AudioMixer.Channels);
            output._mixer.Mix(chunk);
            fixed (float* samples = chunk)
                SDL_PutAudioStreamData(stream, (IntPtr)samples, chunk.Length * sizeof(float));
        }
    }
}
