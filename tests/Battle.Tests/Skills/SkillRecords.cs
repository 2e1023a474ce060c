/*
 * Builds skill records for tests from short calls: events are made from a trigger and an action,
 * gathered into phases, and phases into a skill config. The tags given to timed and id-based
 * events let a test tell from the notes which event fired.
 */
global using static Vitrail.Game.Tests.SkillRecords;

namespace Vitrail.Game.Tests;

/// <summary>Short forms for the records of a skill.</summary>
public static class SkillRecords
{
    /// <summary>An action whose effect is easy to see on a caster who faces right.</summary>
    public static FacingDirectionAction TurnLeft => new();

    /// <summary>
    /// The tag repeats the frame, so At(10, Shot) carries the tag "10".
    /// </summary>
    public static BaseEvent At(float frame, BaseAction action, bool relative = false) =>
        new()
        {
            tag = $"{frame}",
            trigger = new TimelineTrigger { frame = frame, relative = relative },
            action = action,
        };

    public static BaseEvent On(int id, BaseAction action) =>
        new()
        {
            tag = $"#{id}",
            trigger = new EventBasedTrigger { id = id },
            action = action,
        };

    public static BaseEvent Manual(string cookie, BaseAction action) =>
        new()
        {
            trigger = new ManualTrigger { cookie = cookie },
            action = action,
        };

    public static EventCollection Phase(params BaseEvent[] events) => new() { events = [.. events] };

    /// <summary>A default skill of one phase.</summary>
    public static SkillFrameConfig Timeline(params BaseEvent[] events) => new() { eventCollection = [Phase(events)] };

    public static SkillFrameConfig OfClass<T>(object? extras, params EventCollection[] phases)
        where T : DefaultSkill =>
        new()
        {
            // The skill class is passed on by its simple name, without namespace, so T only has to
            // derive from DefaultSkill.
            skillClassName = typeof(T).Name,
            extrasObject = extras,
            eventCollection = [.. phases],
        };
}
