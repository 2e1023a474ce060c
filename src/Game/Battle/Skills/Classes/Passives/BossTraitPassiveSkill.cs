using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Each hit renews a first debuff and counts a stack. The hit that fills the stack swaps it for a second debuff, and
/// nothing stacks while that one lasts.
/// </summary>
public class BossTraitPassiveSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly List<BaseModifierConfig> debuff1 = [];
    private readonly List<BaseModifierConfig> debuff2 = [];
    private readonly Dictionary<Character, Tracker> trackers = [];

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent is not { action: AddModifierToTargetAction action, trigger: EventBasedTrigger trigger })
            return;
        if (trigger.id == info.eventId1)
            debuff1.Add(action.modifierConfig);
        if (trigger.id == info.eventId2)
            debuff2.Add(action.modifierConfig);
    }

    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        var tracker = trackers.GetOrAdd(target);
        if (otherSkill == this || IsOngoing(tracker.Debuff2, target))
            return;
        if (tracker.Debuff1 is [{ } previous, ..] && !IsOngoing(previous, target))
            tracker.Reset();
        foreach (var modifier in tracker.Debuff1.OfType<Modifier>())
            target.RemoveModifier(modifier);

        if (++tracker.StackCount < info.stackCount)
        {
            tracker.Debuff1 = Add(debuff1, target);
            return;
        }
        tracker.Reset();
        tracker.Debuff2 = Add(debuff2, target).FirstOrDefault();
    }

    public override void OnKillEnemy(Character deadCharacter) => trackers.GetValueOrDefault(deadCharacter)?.Reset();

    public int ShowStackCount(Character character) => trackers.GetValueOrDefault(character)?.StackCount ?? 0;

    public int ShowMaxStackCount() => info.stackCount;

    /// <summary>Seconds left of the first debuff; 0 without one, -1 if it has no duration.</summary>
    public float ShowStackRemainingDuration(Character character)
    {
        if (trackers.GetValueOrDefault(character)?.Debuff1 is not [{ } modifier, ..])
            return 0;
        return modifier.ShowLifetimes()[0] is DurationBasedLifetime lifetime ? Math.Max(0, lifetime.ShowRemainingDuration()) : -1;
    }

    private static bool IsOngoing(Modifier? modifier, Character target) => target.GetListModifiers().Contains(modifier);

    private List<Modifier?> Add(List<BaseModifierConfig> configs, Character target) =>
        configs.ConvertAll(config =>
        {
            var modifier = CreateModifier(config, target, damageScale: 0);
            if (modifier != null)
                target.AddModifier(modifier);
            return modifier;
        });

    public class Info
    {
        /// <summary>The hit of this number brings the second debuff.</summary>
        public int stackCount = 4;

        /// <summary>The ids of the add-modifier events of each debuff. The first event of an id decides how long it lasts.</summary>
        public int eventId1 = -1;
        public int eventId2 = -1;
    }

    private sealed class Tracker
    {
        public int StackCount { get; set; }

        /// <summary>In the order of the events; null for one that had no effect.</summary>
        public List<Modifier?> Debuff1 { get; set; } = [];
        public Modifier? Debuff2 { get; set; }

        public void Reset()
        {
            StackCount = 0;
            Debuff1.Clear();
        }
    }
}
