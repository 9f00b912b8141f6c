using Storylamp.Game.Operator;

namespace Storylamp.Game.Ads;

/// <summary>Groups players by what a thousand of their advertisements earn, the eCPM.</summary>
[OperatorValue("ad_segments_config")]
public sealed class AdSegmentsConfig
{
    public const string Key = "ad_segments_config";

    public bool enabled;
    public List<Segment> segments = [];

    /// <summary>For those who earn more than all bounds.</summary>
    public string lastSegmentName = "";

    public static AdSegmentsConfig GetDefault() => new()
    {
        enabled = true,
        segments =
        [
            new("Low1", 2.99f), new("Low2", 4.99f), new("Low3", 6.99f),
            new("Med1", 10.99f), new("Med2", 15.99f), new("Med3", 20.99f),
            new("High1", 30.99f), new("High2", 49.99f), new("High3", 99.99f),
        ],
        lastSegmentName = "Huge",
    };

    public string GetSegment(float value) =>
        segments.OrderBy(segment => segment.maxValue).FirstOrDefault(segment => value <= segment.maxValue)?.name ?? lastSegmentName;

    public sealed class Segment(string name, float maxValue)
    {
        public string name = name;

        /// <summary>The highest value that still belongs to it.</summary>
        public float maxValue = maxValue;

        public Segment()
            : this("", 0)
        {
        }
    }
}
