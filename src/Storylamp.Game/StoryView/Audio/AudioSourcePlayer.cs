using Storylamp.Engine.Audio;
using Storylamp.Engine.Loop;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Plays one clip at a time out of those it knows by name, and goes softly from one to the next. It is told apart whether
/// the clip pauses or has come to its end.
/// </summary>
public sealed class AudioSourcePlayer
{
    private const string Channel = "AudioSourcePlayer";
    private const double MusicFadeDuration = 0.6;

    private readonly AudioSource _source;
    private readonly FrameLoop _loop;
    private readonly Dictionary<string, AudioClip> _audioClipByName = [];
    private Task? _fade;
    private float _fadeTargetVolume;
    private float _nextClipTargetVolume;
    private bool _previousClipFadingOutIsInProgress;
    private bool _isPlaying;
    private int _changes;

    public AudioSourcePlayer(AudioSource source, FrameLoop loop)
    {
        (_source, _loop) = (source, loop);
        _source.Volume = 0;
        loop.Updating += ReportTime;
    }

    /// <summary>Raised in every frame that plays, with the position in seconds.</summary>
    public event Action<double>? changeCurrentTimeEvent;

    public event Action<bool>? changeIsCompletedEvent;

    public event Action? audioHasReachedTheEndEvent;

    /// <summary>Whether the clip stands at its end.</summary>
    public bool IsCompleted { get; private set; }

    /// <summary>The clip's length in seconds.</summary>
    public double CurrentClipTotalTime => _source.Clip?.Length ?? 0;

    private int MaxTimeSamples => (_source.Clip?.SampleCount ?? 1) - 1;

    /// <summary>Makes a clip known; the first one of a name stays.</summary>
    public void AddAudioClip(AudioClip clip) => _audioClipByName.TryAdd(clip.Name.ToLowerInvariant(), clip);

    public void Clear() => _audioClipByName.Clear();

    /// <param name="fadeOutDuration">In seconds; null for the usual one, 0 for none.</param>
    /// <param name="fadeInDuration">In seconds; null for the usual one, 0 for none.</param>
    public void ChangeClip(string clipName, float? fadeOutDuration, float? fadeInDuration, bool loop)
    {
        if (!_audioClipByName.TryGetValue(clipName.ToLowerInvariant(), out var clip))
            Ovrix.LogError(clipName.Length == 0 ? "Audio clip name is null or empty" : $"Audio clip with the name «{clipName}» is not found", Channel);
        else
            _loop.Start(() => ChangeClip(clip, fadeOutDuration, fadeInDuration, loop));
    }

    /// <summary>Fades the volume. While one clip goes, the next one is told how loud to come.</summary>
    public void FadeToTargetVolume(float target, double? duration = null)
    {
        if (_previousClipFadingOutIsInProgress)
            _nextClipTargetVolume = target;
        else
            _loop.Start(() => FadeToTargetVolumeAsync(target, duration));
    }

    public void Play()
    {
        _isPlaying = _source.Clip != null;
        _source.Play();
    }

    public void Resume() => Play();

    public void Pause()
    {
        _isPlaying = false;
        _source.Pause();
    }

    public void Repeat()
    {
        SetCurrentClipProgress(0);
        Play();
    }

    public void Stop()
    {
        _changes++;
        _isPlaying = false;
        _source.Clip = null;
    }

    /// <summary>Forgets the clips at once: those that come while the last one fades are the next story's.</summary>
    public void StopAndClear(bool fadeOut)
    {
        Clear();
        if (fadeOut)
            _loop.Start(FadeAndStop);
        else
            Stop();
    }

    /// <summary>Goes to a place of the clip, from 0 to 1.</summary>
    public void SetCurrentClipProgress(double progress)
    {
        var sample = (int)((MaxTimeSamples + 1) * progress);
        if (sample < MaxTimeSamples)
            _source.TimeSamples = sample;
        SetCompleted(sample >= MaxTimeSamples);
    }

    private async Task ChangeClip(AudioClip clip, float? fadeOutDuration, float? fadeInDuration, bool loop)
    {
        var change = ++_changes;
        _nextClipTargetVolume = 1;
        if (fadeOutDuration == 0)
        {
            _source.Volume = 0;
        }
        else
        {
            _previousClipFadingOutIsInProgress = true;
            await FadeToTargetVolumeAsync(0, fadeOutDuration);
            _previousClipFadingOutIsInProgress = false;
        }
        // Another clip was asked for in the meantime, or silence.
        if (change != _changes)
            return;
        (_source.Clip, _source.Loop) = (clip, loop);
        SetCurrentClipProgress(0);
        Play();
        if (fadeInDuration == 0)
            _source.Volume = _nextClipTargetVolume;
        else
            await FadeToTargetVolumeAsync(_nextClipTargetVolume, fadeInDuration);
    }

    private async Task FadeAndStop()
    {
        var change = ++_changes;
        await FadeToTargetVolumeAsync(0, null);
        if (change == _changes)
            Stop();
    }

    // There is one fade at a time: another request only changes where it goes, and ends with it.
    private async Task FadeToTargetVolumeAsync(float target, double? duration)
    {
        if (_source.Volume == target && _fade == null)
            return;
        _fadeTargetVolume = target;
        await (_fade ??= Fade(duration ?? MusicFadeDuration));
    }

    private async Task Fade(double duration)
    {
        while (_source.Volume != _fadeTargetVolume)
        {
            await _loop.NextFrame();
            var step = (float)(_loop.DeltaTime / duration);
            _source.Volume = _source.Volume < _fadeTargetVolume
                ? Math.Min(_source.Volume + step, _fadeTargetVolume)
                : Math.Max(_source.Volume - step, _fadeTargetVolume);
        }
        _fade = null;
    }

    private void ReportTime()
    {
        if (!_isPlaying)
            return;
        if (_source.IsPlaying)
        {
            changeCurrentTimeEvent?.Invoke(_source.Time);
            return;
        }
        SetCompleted(true);
        audioHasReachedTheEndEvent?.Invoke();
    }

    private void SetCompleted(bool isCompleted)
    {
        if (isCompleted == IsCompleted)
            return;
        IsCompleted = isCompleted;
        if (isCompleted)
        {
            Pause();
            _source.TimeSamples = MaxTimeSamples;
        }
        changeIsCompletedEvent?.Invoke(isCompleted);
    }
}
