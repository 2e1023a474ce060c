namespace Vitrail.Tables;

/// <summary>What fires an event. A plain number is a frame of 1/30 s, counted from the start of the phase.</summary>
public readonly record struct When(double Frame, int? EventId = null, string? Cookie = null)
{
    public bool IsTimed => EventId == null && Cookie == null;

    public static implicit operator When(double frame) => new(frame);

    /// <summary>Whenever the id is raised: by a landing, a timer, the end of a shot or the skill's class.</summary>
    public static When Event(int id) => new(0, EventId: id);

    /// <summary>When the skill's class fires it; the class finds it by the cookie.</summary>
    public static When Manual(string cookie = "") => new(0, Cookie: cookie);

    public When Earlier(double frames) => this with { Frame = Math.Max(0, Frame - frames) };

    public BaseTrigger ToTrigger(bool isRelative) =>
        EventId is { } id ? new EventBasedTrigger { id = id }
        : Cookie != null ? new ManualTrigger { cookie = Cookie }
        : new TimelineTrigger { frame = Units.Number(Frame), relative = isRelative };
}
