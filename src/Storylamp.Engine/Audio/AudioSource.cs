namespace Storylamp.Engine.Audio;

/// <summary>A player of one clip at a time. Its clip, position and volume may be changed at any moment without a click.</summary>
public sealed class AudioSource(AudioGroup group)
{
    private readonly Lock _gate = group.Mixer.Gate;
    private AudioClip? _clip;
    private Voice? _voice;
    private double _position;
    private bool _loop;
    private float _volume = 1;

    /// <summary>Another clip stops what plays and waits at its start for <see cref="Play"/>.</summary>
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            lock (_gate)
            {
                Stop();
                _clip = value;
            }
        }
    }

    public bool Loop
    {
        get => _loop;
        set
        {
            lock (_gate)
            {
                _loop = value;
                _voice?.Loop = value;
            }
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            lock (_gate)
            {
                _volume = Math.Clamp(value, 0, 1);
                _voice?.Volume = _volume;
            }
        }
    }

    /// <summary>False when paused or stopped, and as soon as a clip that does not loop has played to its end.</summary>
    public bool IsPlaying
    {
        get
        {
            lock (_gate) return _voice is { IsPlaying: true };
        }
    }

    /// <summary>The position in samples of the clip. After the clip's end it is 0 again.</summary>
    public int TimeSamples
    {
        get
        {
            lock (_gate) return (int)(_voice is null ? _position : _voice.IsPlaying ? _voice.Position : 0);
        }
        set
        {
            lock (_gate)
            {
                bool wasPlaying = IsPlaying;
                LetGo();
                _position = Math.Clamp(value, 0, Math.Max(0, (_clip?.SampleCount ?? 0) - 1));
                if (wasPlaying) Play();
            }
        }
    }

    /// <summary>The position in seconds.</summary>
    public double Time
    {
        get
        {
            lock (_gate) return _clip is null ? 0 : (double)TimeSamples / _clip.SampleRate;
        }
        set
        {
            lock (_gate) TimeSamples = _clip is null ? 0 : (int)Math.Min(value * _clip.SampleRate, int.MaxValue);
        }
    }

    /// <summary>Plays on from the current position; does nothing without a clip or while playing.</summary>
    public void Play()
    {
        lock (_gate)
        {
            if (_clip is null || IsPlaying) return;
            _position = TimeSamples;
            _voice = new Voice(_clip, group, _position, _loop, _volume);
            group.Mixer.Start(_voice);
        }
    }

    public void Pause()
    {
        lock (_gate)
        {
            _position = TimeSamples;
            LetGo();
        }
    }

    /// <summary>Stops and goes back to the start of the clip.</summary>
    public void Stop()
    {
        lock (_gate)
        {
            LetGo();
            _position = 0;
        }
    }

    private void LetGo()
    {
        _voice?.Release();
        _voice = null;
    }
}
