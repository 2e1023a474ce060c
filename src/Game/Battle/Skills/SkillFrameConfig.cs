namespace Vitrail.Battle;

/// <summary>How one skill runs, as the people who make skills write it. Frames pass at 30 a second, divided by <see cref="scaleTime"/>.</summary>
public class SkillFrameConfig
{
    /// <summary>The class that runs the skill.</summary>
    public string skillClassName = "DefaultSkill";

    /// <summary>What the caster shows; empty for nothing.</summary>
    public string? animationName;
    public float scaleTime = 1;
    public float lifetimeInSeconds = 1;
    public int channelingExitFrame;

    /// <summary>When the caster is free to do something else.</summary>
    public int stateExitFrame;

    /// <summary>Between these two frames an attack goes on into the next one of its combo.</summary>
    public int acceptWindowStartFrame,
        acceptWindowEndFrame;
    public int attackStateWindowStartFrame,
        attackStateWindowEndFrame;

    /// <summary>Lines of a record that only the skill's class understands.</summary>
    public List<string> extras = [];

    /// <summary>Lines of the timeline.</summary>
    public List<string> events = [];

    /// <summary>The timeline, phase by phase.</summary>
    public List<EventCollection> ParseEventCollection() =>
        events.Count == 0 ? [] : Json.Read<List<EventCollection>>(string.Concat(events)) ?? [];
}
