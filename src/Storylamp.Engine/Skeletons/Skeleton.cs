using Avalonia;

namespace Storylamp.Engine.Skeletons;

/// <summary>
/// One moving figure. It plays one animation at a time, and glides from one to the next. Over it, it can make a gesture, and
/// hold itself in some way.
/// </summary>
public sealed class Skeleton
{
    private const float MixDuration = 0.4f;

    /// <summary>How far below its pivot the end is of what hangs there.</summary>
    private const double Length = 300;

    /// <summary>How soon it comes to rest: 0 never does, and 1 without swinging back.</summary>
    private const double Damping = 0.2;

    /// <summary>How far it swings to each side at most, as a share of its length.</summary>
    private const double MostSwing = 0.16;

    private readonly SkeletonData _data;
    private readonly Dictionary<string, int> _boneIndices;
    private readonly Dictionary<string, SlotData> _slots;
    private readonly BoneKey[] _pose;
    private readonly BoneKey[] _mixedFrom;
    private readonly BoneKey[] _held;
    private readonly BoneKey[] _heldBefore;
    private readonly Matrix[] _matrices;
    private readonly (double Swing, double Speed, double End)[] _hanging;
    private AnimationData? _animation;
    private AnimationData? _gesture;
    private AnimationData? _bearing;
    private float _time;
    private float _gestureTime;
    private float _gestureStrength;
    private float _bearingTime;
    private float _bearingStrength;
    private float _sinceChange;
    private bool _loops;

    public Skeleton(SkeletonData data)
    {
        _data = data;
        _boneIndices = data.bones.Select((bone, index) => (bone.name, index)).ToDictionary(pair => pair.name, pair => pair.index);
        _slots = data.slots.ToDictionary(slot => slot.name);
        _pose = [.. data.bones.Select(_ => new BoneKey())];
        (_mixedFrom, _held, _heldBefore) = ([.. _pose], [.. _pose], [.. _pose]);
        _hanging = new (double, double, double)[_pose.Length];
        _matrices = new Matrix[_pose.Length];
        Place();
        for (var i = 0; i < _hanging.Length; i++)
            _hanging[i].End = EndOf(i);
    }

    public string? AnimationName => _animation?.name;

    /// <summary>The movement that it makes on top of that now; null for none.</summary>
    public string? GestureName => _gesture?.name;

    /// <summary>Goes over to an animation; one that plays already plays on. False when there is none of that name.</summary>
    public bool Play(string name, bool loop = true)
    {
        var animation = Array.Find(_data.animations, animation => animation.name == name);
        if (animation == null)
            return false;
        _loops = loop;
        if (animation == _animation)
            return true;
        GlideFromHere();
        // Movements of one length are variations of each other: the breath goes on where it was.
        if (_animation?.duration != animation.duration)
            _time = 0;
        _animation = animation;
        return true;
    }

    /// <summary>Makes a movement once, on top of what it plays. False when there is none of that name.</summary>
    /// <param name="name">The movement.</param>
    /// <param name="strength">How far it goes: 1 as it is authored, and below 0 the other way.</param>
    public bool Gesture(string name, float strength = 1)
    {
        if (Array.Find(_data.animations, animation => animation.name == name) is not { } gesture)
            return false;
        if (_gesture != null)
            GlideFromHere();
        (_gesture, _gestureTime, _gestureStrength) = (gesture, 0, strength);
        return true;
    }

    /// <summary>Makes a movement on top of all that it does, and stays as that ends until it holds itself in another way.</summary>
    /// <param name="name">The movement; one that is not over yet goes on.</param>
    /// <param name="strength">How far it goes: 1 as it is authored.</param>
    /// <returns>Whether there is one of that name.</returns>
    public bool Hold(string name, float strength = 1)
    {
        if (Array.Find(_data.animations, animation => animation.name == name) is not { } bearing)
            return false;
        if (bearing == _bearing && _bearingTime < bearing.duration)
            return true;
        _held.CopyTo(_heldBefore, 0);
        (_bearing, _bearingTime, _bearingStrength) = (bearing, 0, strength);
        return true;
    }

    /// <summary>Leaves behind for a moment what hangs, since the whole figure was moved aside.</summary>
    public void Carry(double distance)
    {
        for (var i = 0; i < _hanging.Length; i++)
            _hanging[i].End -= distance;
    }

    public void Update(float seconds)
    {
        if (_animation == null)
            return;
        _time += seconds;
        _sinceChange += seconds;
        if (_time >= _animation.duration)
            _time = _loops && _animation.duration > 0 ? _time % _animation.duration : _animation.duration;
        Array.Fill(_pose, new BoneKey());
        foreach (var track in _animation.bones)
            _pose[_boneIndices[track.bone]] = At(track.keys, _time);
        var mixed = Math.Min(_sinceChange / MixDuration, 1);
        for (var i = 0; mixed < 1 && i < _pose.Length; i++)
            _pose[i] = _mixedFrom[i].Towards(_pose[i], mixed);
        AddGesture(seconds);
        AddBearing(seconds);
        Place();
        Swing(seconds);
    }

    /// <summary>Where the slot's picture goes from its place on the canvas.</summary>
    public Matrix MatrixOf(string slot) =>
        _slots.TryGetValue(slot, out var data) ? _matrices[_boneIndices[data.bone]] : Matrix.Identity;

    /// <summary>How much is seen of the slot's picture.</summary>
    public double AlphaOf(string slot) => _slots.TryGetValue(slot, out var data) ? _pose[_boneIndices[data.bone]].alpha : 1;

    /// <summary>How far the bone of a slot has moved up or down by itself, and where its pivot is on the canvas.</summary>
    public (double Y, double Pivot) RiseOf(string slot) =>
        _slots.TryGetValue(slot, out var data) ? (_pose[_boneIndices[data.bone]].y, _data.bones[_boneIndices[data.bone]].y) : default;

    /// <summary>How far aside a slot's picture swings for each unit that it hangs down from its pivot, and where that is on the canvas.</summary>
    public (double Swing, double Pivot) SwingOf(string slot) =>
        _slots.TryGetValue(slot, out var data) ? (_hanging[_boneIndices[data.bone]].Swing, _data.bones[_boneIndices[data.bone]].y) : default;

    public bool IsShown(string slot)
    {
        if (!_slots.TryGetValue(slot, out var data) || !data.isHidden)
            return true;
        var times = _animation?.slots.FirstOrDefault(track => track.slot == slot)?.shown ?? [];
        return times.Count(time => time <= _time) % 2 == 1;
    }

    /// <summary>
    /// Whether any point of a slot's picture lies further than a distance from where it was drawn. A calm breath moves less
    /// than a pixel in many frames; whoever draws only what can be seen saves most of them.
    /// </summary>
    /// <param name="slot">The slot.</param>
    /// <param name="picture">The picture's place on the canvas.</param>
    /// <param name="drawn">What <see cref="MatrixOf"/> was when it was drawn.</param>
    /// <param name="distance">In units of the canvas.</param>
    public bool HasMoved(string slot, Rect picture, Matrix drawn, double distance)
    {
        var now = MatrixOf(slot);
        ReadOnlySpan<Point> corners = [picture.TopLeft, picture.TopRight, picture.BottomLeft, picture.BottomRight];
        foreach (var corner in corners)
        {
            var way = corner.Transform(now) - corner.Transform(drawn);
            if ((way.X * way.X) + (way.Y * way.Y) > distance * distance)
                return true;
        }
        return false;
    }

    private static BoneKey At(BoneKey[] keys, float time)
    {
        var next = Array.FindIndex(keys, key => key.time > time);
        if (next <= 0)
            return keys[next < 0 ? ^1 : 0];
        var (from, to) = (keys[next - 1], keys[next]);
        var share = (time - from.time) / (to.time - from.time);
        return from.Towards(to, (1 - MathF.Cos(share * MathF.PI)) / 2);
    }

    private void GlideFromHere()
    {
        _pose.CopyTo(_mixedFrom, 0);
        _sinceChange = _animation == null ? MixDuration : 0;
    }

    private void AddGesture(float seconds)
    {
        _gestureTime += seconds;
        if (_gestureTime >= _gesture?.duration)
            _gesture = null;
        foreach (var track in _gesture?.bones ?? [])
        {
            var index = _boneIndices[track.bone];
            _pose[index] = _pose[index].With(new BoneKey().Towards(At(track.keys, _gestureTime), _gestureStrength));
        }
    }

    private void AddBearing(float seconds)
    {
        if (_bearing == null)
            return;
        _bearingTime += seconds;
        var mixed = Math.Min(_bearingTime / MixDuration, 1);
        for (var i = 0; i < _held.Length; i++)
            _held[i] = _heldBefore[i].Towards(new BoneKey(), mixed);
        foreach (var track in _bearing.bones)
        {
            var index = _boneIndices[track.bone];
            _held[index] = _held[index].With(new BoneKey().Towards(At(track.keys, _bearingTime), _bearingStrength));
        }
        for (var i = 0; i < _held.Length; i++)
            _pose[i] = _pose[i].With(_held[i]);
    }

    /// <summary>What hangs follows its pivot like a pendulum.</summary>
    private void Swing(float seconds)
    {
        for (var i = 0; i < _pose.Length; i++)
        {
            if (_data.bones[i] is not { swing: > 0 } bone)
                continue;
            var end = EndOf(i);
            var (swing, speed, last) = _hanging[i];
            swing = Math.Clamp(swing - ((end - last) / Length), -MostSwing, MostSwing);
            var (rate, slowing) = (Math.Tau / bone.swing, Math.Tau / bone.swing * Damping);
            var push = speed + (slowing * swing);
            var (sine, cosine) = Math.SinCos(rate * seconds);
            var left = Math.Exp(-slowing * seconds);
            _hanging[i] = (left * ((swing * cosine) + (push / rate * sine)), left * ((speed * cosine) - (((slowing * push) + (rate * rate * swing)) / rate * sine)), end);
        }
    }

    /// <summary>Where something would end that hangs on the bone and never swings.</summary>
    private double EndOf(int bone) => new Point(_data.bones[bone].x, _data.bones[bone].y + Length).Transform(_matrices[bone]).X;

    private void Place()
    {
        for (var i = 0; i < _pose.Length; i++)
        {
            var (bone, pose) = (_data.bones[i], _pose[i]);
            var own = Matrix.CreateTranslation(-bone.x, -bone.y)
                * Matrix.CreateScale(pose.scaleX, pose.scaleY)
                * Matrix.CreateRotation(Matrix.ToRadians(pose.angle))
                * Matrix.CreateTranslation(bone.x + pose.x, bone.y + pose.y);
            _matrices[i] = _boneIndices.TryGetValue(bone.parent, out var parent) ? own * _matrices[parent] : own;
        }
    }
}
