namespace Vitrail.Tables;

/// <summary>
/// Declares one skill: its table row and its file. Times are frames of 1/30 s, lengths are units from the caster's feet,
/// and the caster looks to the right. Events of the same frame fire in the order in which they are written.
/// </summary>
public sealed partial class SkillBuilder(MoveList owner, SkillId id, int playStyle)
{
    /// <summary>A press from this frame on is remembered until the chain can go on.</summary>
    private const int FirstAcceptedFrame = 1;

    private readonly SkillFrameConfig file = new();
    private readonly List<List<(When When, BaseEvent Event)>> phases = [[]];

    /// <summary>The last frame that something needs the skill to run.</summary>
    private double lastFrame = 1;
    private int? chainFrame;
    private string? icon;

    public SkillId Id => id;
    public int PlayStyle => playStyle;
    public SkillRow Row { get; private set; } = new();

    /// <summary>A <see cref="ChargeSkill"/> itself shifts its later phases to the moment of the release.</summary>
    private bool IsCharged => file.extrasObject is ChargeSkill.Info;

    /// <summary>Multiplies the caster's attack for one whole cast; for a passive, its amount.</summary>
    public SkillBuilder Power(double power) => WithRow(Row with { Power = power });

    public SkillBuilder Gains(int aether) => WithRow(Row with { AetherGained = aether });

    public SkillBuilder Costs(Cost? cost) => WithRow(Row with { Cost = cost });

    /// <summary>Shows the skill's modifiers in the row of status effects. Not for what lasts the whole battle: the row has only five places.</summary>
    public SkillBuilder Icon(string name)
    {
        icon = name;
        return this;
    }

    /// <summary>Cast without leaving the current state.</summary>
    public SkillBuilder Instant() => WithRow(Row with { IsInstant = true });

    /// <param name="extras">The class's settings record.</param>
    public SkillBuilder Class<TSkill>(object? extras = null) where TSkill : DefaultSkill => Class(typeof(TSkill).Name, extras);

    /// <summary>For a class that is registered under another name than its own.</summary>
    public SkillBuilder Class(string name, object? extras = null)
    {
        (file.skillClassName, file.extrasObject) = (name, extras);
        return this;
    }

    /// <summary>Plays a clip from the cast on and holds the caster for some frames.</summary>
    public SkillBuilder Clip(string name, int frames)
    {
        file.animationName = name;
        return Holds(frames);
    }

    /// <summary>Ends the channeling early; the state stays bound. The finishing move waits for a guard break's channeling.</summary>
    public SkillBuilder Channels(int frames)
    {
        file.channelingExitFrame = frames;
        return this;
    }

    public SkillBuilder Holds(int frames)
    {
        file.stateExitFrame = file.channelingExitFrame = frames;
        return Lasts(frames);
    }

    /// <summary>Keeps the skill running at least so long. Hits and shots do that by themselves.</summary>
    public SkillBuilder Lasts(double frames)
    {
        lastFrame = Math.Max(lastFrame, frames);
        return this;
    }

    /// <summary>From this frame on the next attack or skill may begin; an earlier press waits for it.</summary>
    public SkillBuilder Chain(int frame)
    {
        chainFrame = frame;
        return this;
    }

    /// <summary>Begins the next phase. A plain skill switches to it at its first hit and drops what has not fired yet.</summary>
    public SkillBuilder NextPhase()
    {
        phases.Add([]);
        return this;
    }

    /// <summary>Adds any action as a record.</summary>
    public SkillBuilder Do(When when, BaseAction action)
    {
        phases[^1].Add((when, new() { trigger = when.ToTrigger(isRelative: phases.Count > 1 && !IsCharged), action = action }));
        return Lasts(when.Frame + 1);
    }

    /// <summary>Changes the record of the last event, for what the builder has no word for.</summary>
    public SkillBuilder Adjust<TAction>(Action<TAction> change) where TAction : BaseAction
    {
        change((TAction)phases[^1][^1].Event.action);
        return this;
    }

    /// <summary>Tags the last event, for a class that looks for the tag.</summary>
    public SkillBuilder Tag(string tag)
    {
        phases[^1][^1].Event.tag = tag;
        return this;
    }

    /// <summary>Changes the file's own fields, such as its windows.</summary>
    public SkillBuilder AdjustFile(Action<SkillFrameConfig> change)
    {
        change(file);
        return this;
    }

    public SkillFrameConfig Build()
    {
        file.lifetimeInSeconds = Units.Seconds(lastFrame);
        if (chainFrame is { } chain)
        {
            (file.acceptWindowStartFrame, file.attackStateWindowStartFrame) = (FirstAcceptedFrame, chain);
            file.acceptWindowEndFrame = file.attackStateWindowEndFrame = file.stateExitFrame;
        }
        if (phases.Count > 1 && phases.SkipLast(1).Any(phase => phase.Count == 0))
            throw new InvalidOperationException($"{id}: a phase without events would shift the later ones");
        phases.ForEach(ShareDamage);
        file.eventCollection = [.. phases.Where(phase => phase.Count > 0).Select(phase => new EventCollection { events = InFiringOrder(phase) })];
        foreach (var modifier in SkillValidator.RecordsOf(file).Select(entry => entry.Record).OfType<BaseModifierConfig>())
            if (modifier is { ico: BaseModifierConfig.NO_ICON } and not StatsModifierConfig { icon: not BaseModifierConfig.NO_ICON } && (icon ?? StatusIcons.Of(modifier)) is { } name)
                modifier.Iconed(name);
        return file;
    }

    /// <summary>The game fires the events of one frame from the last to the first.</summary>
    private static List<BaseEvent> InFiringOrder(List<(When When, BaseEvent Event)> phase) =>
        [.. phase.GroupBy(entry => entry.When, entry => entry.Event).SelectMany(same => same.Key.Cookie == null ? same.Reverse() : same)];

    private SkillBuilder WithRow(SkillRow row)
    {
        Row = row;
        return this;
    }
}
