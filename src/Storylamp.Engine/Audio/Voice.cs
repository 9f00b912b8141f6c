namespace Storylamp.Engine.Audio;

/// <summary>
/// One sounding run through a clip. It never jumps in loudness: a change of volume takes a few milliseconds, a voice that
/// starts within its clip fades in, and one that is let go fades out by itself.
/// </summary>
internal sealed class Voice
{
    private const int RampFrames = AudioMixer.SampleRate / 50;

    private readonly AudioClip _clip;
    private readonly AudioSamples _samples;
    private readonly AudioGroup _group;
    private readonly double _speed;
    private float _gain;
    private float _targetGain;
    private int _rampLeft;

    /// <summary>The samples of all times that it went round.</summary>
    private long _turns;

    private bool _released;

    public Voice(AudioClip clip, AudioGroup group, double position, bool loop, float volume)
    {
        (_clip, _samples, _group, Position, Loop, Volume) = (clip, clip.Lend(), group, position, loop, volume);
        _speed = (double)clip.SampleRate / AudioMixer.SampleRate;
        IsPlaying = clip.SampleCount > 0;
        if (position == 0) _gain = _targetGain = volume * group.Gain;
    }

    /// <summary>In samples of the clip.</summary>
    public double Position { get; private set; }

    public bool Loop { get; set; }

    public float Volume { get; set; }

    /// <summary>False once the clip has played to its end.</summary>
    public bool IsPlaying { get; private set; }

    public void Release() => _released = true;

    /// <summary>Adds the next stretch to the buffer; false when there is nothing more to come.</summary>
    public bool AddTo(Span<float> stereo)
    {
        AimGain();
        _samples.Follow(_turns + (long)Position);
        short[] samples = _samples.Values;
        int channels = _clip.Channels, right = channels > 1 ? 1 : 0, count = _clip.SampleCount, held = samples.Length / channels;
        long ready = _samples.ReadyCount;
        for (int i = 0; i < stereo.Length && IsPlaying; i += 2)
        {
            // A clip that is still being decoded waits for its next moments.
            if (_turns + Position + 1 >= ready) return true;
            if (_rampLeft > 0) _gain += (_targetGain - _gain) / _rampLeft--;
            else if (_released) return false;
            int at = (int)Position;
            float part = (float)(Position - at), gain = _gain / short.MaxValue;
            int next = at + 1 < count || Loop ? at + 1 : at;
            (at, next) = ((int)((_turns + at) % held) * channels, (int)((_turns + next) % held) * channels);
            stereo[i] += gain * (samples[at] + (part * (samples[next] - samples[at])));
            stereo[i + 1] += gain * (samples[at + right] + (part * (samples[next + right] - samples[at + right])));
            Advance(1);
        }
        return IsPlaying;
    }

    public bool Skip(long frames)
    {
        AimGain();
        _gain = _targetGain;
        _rampLeft = 0;
        if (IsPlaying) Advance(frames);
        return IsPlaying && !_released;
    }

    private void AimGain()
    {
        float target = _released ? 0 : Volume * _group.Gain;
        if (target == _targetGain) return;
        (_targetGain, _rampLeft) = (target, RampFrames);
    }

    private void Advance(long frames)
    {
        Position += frames * _speed;
        if (Position < _clip.SampleCount) return;
        if (!Loop)
        {
            IsPlaying = false;
            return;
        }
        double over = Position % _clip.SampleCount;
        _turns += (long)Math.Round(Position - over);
        Position = over;
    }
}
