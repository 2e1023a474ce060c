using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>Fires once, at a frame of the skill or of its phase.</summary>
public class TimelineTrigger() : BaseTrigger(TriggerType.Frame)
{
    /// <summary>30 frames make a second.</summary>
    public float frame;

    /// <summary>Counts from the start of the phase instead of the start of the skill.</summary>
    public bool relative;

    /// <summary>How much faster than authored the skill runs; set with each cast.</summary>
    [JsonIgnore]
    public float scaleTime = 1;

    public float ShowScaledFrameInSeconds() => FrameAndSecondsConverter._30Fps.FloatFramesToSeconds(frame) / scaleTime;
}
