using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>The file of one skill. Frames pass at 30 a second, multiplied by <see cref="scaleTime"/>.</summary>
public class SkillFrameConfig
{
    /// <summary>A name from <see cref="SkillClasses"/>.</summary>
    public string skillClassName = nameof(DefaultSkill);

    /// <summary>The caster's clip; null or empty for none.</summary>
    public string? animationName;
    public float scaleTime = 1;

    /// <summary>Not scaled by <see cref="scaleTime"/>.</summary>
    public float lifetimeInSeconds = 1;
    public int channelingExitFrame;

    /// <summary>When the caster may leave the skill's state.</summary>
    public int stateExitFrame;

    /// <summary>An attack pressed between these two frames continues the combo.</summary>
    public int acceptWindowStartFrame;
    public int acceptWindowEndFrame;

    /// <summary>Between these two frames the attack may hand over to the next state.</summary>
    public int attackStateWindowStartFrame;
    public int attackStateWindowEndFrame;

    /// <summary>The JSON of <see cref="extrasObject"/>, line by line.</summary>
    public List<string> extras = [];

    /// <summary>The JSON of <see cref="eventCollection"/>, line by line.</summary>
    public List<string> events = [];

    /// <summary>The timeline, one entry per phase. Shared by all casts of the skill.</summary>
    [JsonIgnore]
    public List<EventCollection> eventCollection = [];

    /// <summary>The settings record of the skill's class; null if the class or the file has none.</summary>
    [JsonIgnore]
    public object? extrasObject;

    /// <summary>Replaces a file that is missing or wrong.</summary>
    [JsonIgnore]
    public bool IsStandIn { get; init; }

    public float ChannelingDuration() => Seconds(channelingExitFrame);

    public float StateExitTime() => Seconds(stateExitFrame);

    public float AcceptWindowStartTimeInSeconds() => Seconds(acceptWindowStartFrame);

    public float AcceptWindowEndTimeInSeconds() => Seconds(acceptWindowEndFrame);

    public float AttackStateWindowStartTimeInSeconds() => Seconds(attackStateWindowStartFrame);

    public float AttackStateWindowEndTimeInSeconds() => Seconds(attackStateWindowEndFrame);

    public ComboAttackAcceptWindow ComboAcceptWindow(Stats attackSpeed) =>
        new(AcceptWindowStartTimeInSeconds(), AcceptWindowEndTimeInSeconds(), attackSpeed);

    public ComboAttackStateWindow ComboStateWindow(Stats attackSpeed) =>
        new(AttackStateWindowStartTimeInSeconds(), AttackStateWindowEndTimeInSeconds(), attackSpeed);

    public List<EventCollection> ParseEventCollection() =>
        events.Count == 0 ? [] : Json.Read<List<EventCollection>>(string.Concat(events)) ?? [];

    public void DeserializeEventCollection() => eventCollection = ParseEventCollection();

    public void SerializeEventCollection() => events = [.. Json.WriteLines(eventCollection)];

    /// <summary>Copies what the file stores, not the parsed records.</summary>
    public SkillFrameConfig Clone() => Json.Copy(this);

    private float Seconds(int frames) => FrameAndSecondsConverter._30Fps.FramesToSeconds(frames) / scaleTime;
}
