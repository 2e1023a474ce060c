using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A passive that puts modifiers on the targets of its caster's skills.</summary>
/// <param name="alwaysScaled">Kinds of modifier that get the skill's power scale whatever the settings say.</param>
public class ApplyModifierOnHitSkill(DefaultSkill.Dependencies dependencies, params ModifierType[] alwaysScaled)
    : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly List<BaseModifierConfig> modifierConfigs = [];
    private readonly Dictionary<Character, float> lastTimeApplyByCharacter = [];
    private readonly Dictionary<Character, Queue<Modifier>> stackedModifiersByCharacter = [];
    private float lastTimeApply = float.NegativeInfinity;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (
            skillEvent is { action: AddModifierToTargetAction action, trigger: EventBasedTrigger trigger }
            && trigger.id == info.eventIdOfModifier
        )
            modifierConfigs.Add(action.modifierConfig);
    }

    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        if (!Counts(otherSkill) || !TryStartCooldowns(target))
            return;
        bool? universalRoll = info.universalSucessRate != 0 ? BattleUtils.RandomHit(info.universalSucessRate) : null;
        foreach (var config in modifierConfigs)
        {
            // The roll comes first, because some kinds act as soon as they are created.
            if (!(universalRoll ?? BattleUtils.RandomHit(config.successRate)))
                return;
            if (CreateModifier(config, target, damageScale: 1) is not { } modifier)
                continue;
            SetPowerScale(modifier);
            Add(modifier, target);
        }
    }

    private bool Counts(Skill skill) =>
        !info.filter || info.applyOnAllSkill || Caster.SkillId(skill, out var id) && info.skillIds.Contains(id!.StringValue);

    /// <summary>A hit that the target's cooldown rejects still restarts the global one.</summary>
    private bool TryStartCooldowns(Character target)
    {
        if (Elapsed - lastTimeApply < info.cooldown)
            return false;
        lastTimeApply = Elapsed;
        if (lastTimeApplyByCharacter.TryGetValue(target, out var time) && Elapsed - time < info.targetCd)
            return false;
        lastTimeApplyByCharacter[target] = Elapsed;
        return true;
    }

    private void SetPowerScale(Modifier modifier)
    {
        var type = modifier.Type;
        var isLevelBased = type == info.modifierLevelBased;
        if (alwaysScaled.Contains(type) || isLevelBased && type is ModifierType.MovementSpeed2 or ModifierType.Stats)
            ApplyPowerScale(modifier);
        else if (isLevelBased && type is ModifierType.DamageOverTime or ModifierType.Shock)
            modifier.SetPowerScaleFromEquipmentSkill(GetFinalValueOfPowerScale());
    }

    private void Add(Modifier modifier, Character target)
    {
        if (info.targetStack < 2)
        {
            target.AddModifier(modifier);
            return;
        }
        target.StackBuff(modifier);
        var stack = stackedModifiersByCharacter.GetOrAdd(target);
        stack.Enqueue(modifier);
        if (stack.Count > info.targetStack)
            target.RemoveModifier(stack.Dequeue());
    }

    public class Info
    {
        /// <summary>The id of the add-modifier events to apply.</summary>
        public int eventIdOfModifier;

        /// <summary>Seconds between two applications, whatever the target.</summary>
        public float cooldown;

        /// <summary>Seconds between two applications to one target.</summary>
        public float targetCd;

        /// <summary>The most modifiers on one target. Below 2 they are added by the normal rules.</summary>
        public int targetStack = 5;

        /// <summary>Only hits of <see cref="skillIds"/> count, unless <see cref="applyOnAllSkill"/> is set.</summary>
        public bool filter;
        public bool applyOnAllSkill;
        public List<string> skillIds = [];

        /// <summary>Unless 0, one roll with this chance replaces those of the modifiers.</summary>
        public float universalSucessRate;

        /// <summary>The kind of modifier that gets the skill's power scale.</summary>
        public ModifierType modifierLevelBased;

        /// <summary>Stored, but without effect.</summary>
        public bool modifierStatReadFromConfig;
    }
}
