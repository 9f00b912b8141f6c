namespace Storylamp.Game.StoryView;

/// <summary>
/// What somebody does who says nothing: their weight goes from one foot to the other, and they look up at whoever is there.
/// Nobody does it together with others.
/// </summary>
/// <param name="name">Who it is.</param>
/// <param name="isPlaying">Whether they play the piano, and go with what they play.</param>
internal sealed class Idleness(string name, bool isPlaying)
{
    private static readonly string[] Standing = ["shifts", "looks", "shifts", "looks", "nods"];

    private readonly Random _random = new(name.Sum(letter => letter));
    private double _left = 1.5;
    private int _side = 1;

    /// <summary>Does nothing for a while, since something else moves them.</summary>
    public void Wait() => _left = isPlaying ? 0.8 : 1.2 + (2.2 * _random.NextDouble());

    /// <summary>The movement that they begin now, if there is one.</summary>
    public (string Name, float Strength)? Take(double seconds)
    {
        _left -= seconds;
        if (_left > 0)
            return null;
        Wait();
        var strength = (float)(0.8 + (0.5 * _random.NextDouble()));
        if (isPlaying)
        {
            _left += 3;
            return ("sways", strength);
        }
        var movement = Standing[_random.Next(Standing.Length)];
        if (movement == "shifts")
            strength *= _side = -_side;
        return (movement, strength);
    }
}
