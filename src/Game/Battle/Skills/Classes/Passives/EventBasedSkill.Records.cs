namespace Vitrail.Battle;

public partial class EventBasedSkill
{
    public enum EventName
    {
        KillEnemy = 0,
        ReachCombo = 1,
        ReceiveFatalDamage = 2,
        CastSkill = 3,
        OnBeHit = 4,
        HealthTrigger = 5,
        OnCritDamage = 6,
        ModifierAttachTo = 7,
    }

    public enum CooldownType
    {
        TimeCooldown = 0,
        None = 1,
    }

    public enum ActionType
    {
        EventId = 0,
        StackedModifier = 1,
        GloballyStackedModifierCleanup = 2,
        Blood = 3,
    }

    public class Info
    {
        public List<Event> events = [];

        /// <summary>The kind of modifier that gets the skill's power scale, if <see cref="modifierStatReadFromConfig"/> is set.</summary>
        public ModifierType modifierLevelBased;
        public bool modifierStatReadFromConfig;
    }

    public class Event
    {
        public string name = nameof(EventName.KillEnemy);

        /// <summary>The combo count to reach, or the health threshold in percent.</summary>
        public int param;

        /// <summary>Whether health must be above the threshold rather than below, or whether the hit must be critical.</summary>
        public bool boolean = true;

        /// <summary>Only <see cref="HealthTriggerType.EachFrame"/> runs actions.</summary>
        public HealthTriggerType type;

        /// <summary>The casts that count.</summary>
        public List<string> skillIds = [];

        /// <summary>The target of a hit must carry one of these.</summary>
        public List<ModifierType> modifiers = [];
        public Cooldown cooldown = new TimeCooldown();
        public List<Action> actions = [];

        public enum HealthTriggerType
        {
            EachFrame = 0,
            EachHit = 1,
            OneTime = 2,
        }

        public EventName ShowName() => name.Parse<EventName>();
    }

    public abstract class Cooldown(CooldownType kind)
    {
        public string type = kind.ToString();

        public CooldownType ShowType() => type.Parse<CooldownType>();
    }

    public sealed class TimeCooldown() : Cooldown(CooldownType.TimeCooldown)
    {
        /// <summary>Frames.</summary>
        public int duration = 21;
    }

    public sealed class NoCooldown() : Cooldown(CooldownType.None);

    public abstract class Action(ActionType kind)
    {
        public string type = kind.ToString();

        public ActionType ShowType() => type.Parse<ActionType>();
    }

    /// <summary>Fires the skill's events that wait for an id.</summary>
    public sealed class EventIdAction() : Action(ActionType.EventId)
    {
        public int id = -1;

        /// <summary>Percent. Even 0 succeeds once in a hundred.</summary>
        public int successRate = 100;
    }

    /// <summary>Stacks the modifier of an event on the caster; on a full stack the oldest one leaves.</summary>
    public sealed class StackedModifier() : Action(ActionType.StackedModifier)
    {
        /// <summary>Uses the stack that the skill's actions share.</summary>
        public bool globally;
        public int modifierId = -1;
        public int stack = 3;
    }

    /// <summary>Removes the modifiers of the shared stack.</summary>
    public sealed class GloballyStackedModifierCleanup() : Action(ActionType.GloballyStackedModifierCleanup);

    /// <summary>Survives fatal damage.</summary>
    public sealed class Blood() : Action(ActionType.Blood)
    {
        /// <summary>The share of the maximum health that is left, times the skill's power scale.</summary>
        public float health = 0.25f;
    }
}
