/*
 * Groups the enums for skills set off by events and has no state or behaviour; inside this class
 * the plain name ActionType means the nested enum, not the one of the namespace.
 */
namespace Vitrail.Battle;

public class EventBasedSkill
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

    public class Event
    {
        public enum HealthTriggerType
        {
            EachFrame = 0,
            EachHit = 1,
            OneTime = 2,
        }
    }
}
