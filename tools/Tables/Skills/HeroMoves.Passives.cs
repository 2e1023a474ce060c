/*
 * Declares what a hero's worn helmets, chest armor, wings and set bonus do without a button press.
 * DeclareMechanics calls DeclarePassives, which goes through the four kinds in turn; each picks
 * its skills with Worn and gives them a class and modifiers. Lasting stats go through Raise.
 * Reactions go through Boost or Mend, where an event built by On raises ReactionEvent and the
 * entries keyed to that id answer it.
 */
using static Vitrail.Battle.EventBasedSkill;
using static Vitrail.Battle.SkillCategory;
using static Vitrail.Tables.Modifiers;

namespace Vitrail.Tables;

// The modifiers of worn passives have the amount 1, which their class multiplies by the power of the skill's level.
public abstract partial class HeroMoves
{
    /// <summary>
    /// Boost takes the next number, 2, for its stacked modifier, so a reacting skill that needs a
    /// further id has to start above that.
    /// </summary>
    protected const int ReactionEvent = 1;

    private const string ScaledStats = "Character1PassiveStat", ScaledReactions = "Character1PassiveEventStats";
    private const float BoostSeconds = 6;

    /// <summary>Raises <see cref="ReactionEvent"/> at most once in some frames.</summary>
    protected static Event On(EventName name, int cooldown = 0, IEnumerable<string>? skills = null) => new()
    {
        name = $"{name}", skillIds = [.. skills ?? []], cooldown = new EventBasedSkill.TimeCooldown { duration = cooldown }, actions = [new EventIdAction { id = ReactionEvent }],
    };

    protected static Info Reacting(Event reaction) => new() { events = [reaction] };

    /// <summary>
    /// The modifier starts at frame 0 and lasts for WholeBattle, so nothing has to renew it.
    /// </summary>
    private static void Raise(SkillBuilder skill, StatsType stat) => skill.Class(ScaledStats).Self(0, Stat(stat, 1, WholeBattle));

    /// <summary>A new boost replaces the last one.</summary>
    private static void Boost(SkillBuilder skill, Event reaction, StatsType stat, string effect)
    {
        // The one event now has two actions: id 1 plays the effect, and a stack of modifier 2 is
        // what the stat entry below waits for. On builds a new Event for each call, so adding to
        // its actions changes no other skill.
        reaction.actions.Add(new StackedModifier { modifierId = ReactionEvent + 1, stack = 1 });
        skill.Class(ScaledReactions, Reacting(reaction)).Self(When.Event(ReactionEvent + 1), Stat(stat, 1, BoostSeconds))
            .Effect(When.Event(ReactionEvent), $"Passives/{effect}", follows: true);
    }

    /// <summary>
    /// Needs no stacked modifier, because the healing is given no duration and so leaves nothing to
    /// replace.
    /// </summary>
    private static void Mend(SkillBuilder skill, Event reaction) => skill.Class(ScaledReactions, Reacting(reaction))
        .Self(When.Event(ReactionEvent), Healing(1)).Effect(When.Event(ReactionEvent), "Passives/Mending", follows: true);

    private static void WhileHealth(SkillBuilder skill, StatsType stat, float threshold, bool isBelow) =>
        skill.Class<HealthBoundSkill>(new HealthBoundSkill.Info { statsType = stat, threshold = threshold, isBelow = isBelow });

    /// <summary>The ids of the first skills of a category, in all styles.</summary>
    private IEnumerable<string> Ids(SkillCategory category, int count = 1) =>
        from style in Styles from number in Enumerable.Range(1, count) select new SkillId(Group, category, number, (int)style).StringValue;

    private void DeclarePassives()
    {
        DeclareHelmets();
        DeclareChestArmor();
        DeclareWings();
        // OwnSet picks both the skill's number here and the case in DeclareSetBonus, so the two
        // stay in step.
        DeclareSetBonus(Worn(SkillCategory.Passive, EquipmentSkills.OfSets + Hero.OwnSet));
    }

    private void DeclareHelmets()
    {
        // The position decides the item: index 0 becomes number 1 and index 4 number 5. Reordering
        // the array would hand the stats to other helmets.
        StatsType[] stats = [StatsType.AtkScale, StatsType.HealingUpScale, StatsType.DamageReductionScale, StatsType.CriticalChanceScale, StatsType.SkillScale];
        foreach (var (index, stat) in stats.Index()) Raise(Worn(PassiveStat, index + 1), stat);
    }

    private void DeclareChestArmor()
    {
        Boost(Worn(PassiveEvent, 1), On(EventName.KillEnemy), StatsType.AtkScale, "Might");
        Mend(Worn(PassiveEvent, 2), On(EventName.KillEnemy));
        // Blows can come in quick series, so this reaction has a cooldown, while the others keep
        // the default of 0.
        Boost(Worn(PassiveEvent, 3), On(EventName.OnBeHit, cooldown: 15), StatsType.DamageReductionScale, "Guard");
        // Ids counts only to 1 by default, so the trigger is the first dash and the first air dash
        // of each style.
        Boost(Worn(PassiveEvent, 4), On(EventName.CastSkill, skills: [.. Ids(SkillCategory.Dash), .. Ids(SkillCategory.AirDash)]), StatsType.CriticalChanceScale, "Focus");
        Worn(PassiveEvent, 5).Class("Character1PassiveEvent5Level1").Self(0, new AetherOnDamagedModifierConfig { aether = 1, duration = WholeBattle });
    }

    private void DeclareWings()
    {
        // These fill the numbers 1 to 4. A stat added here would become number 5, which the line
        // after the loop already takes.
        StatsType[] stats = [StatsType.AetherGainUpScale, StatsType.BossDamageScale, StatsType.DamageReductionScale, StatsType.DamageUpScale];
        foreach (var (index, stat) in stats.Index()) Raise(Worn(SkillCategory.Passive, index + 1), stat);
        Worn(SkillCategory.Passive, 5).Class<MaxHealthSkill>();
    }

    private void DeclareSetBonus(SkillBuilder skill)
    {
        switch (Hero.OwnSet)
        {
            case 1:
                // The class and the entry on the enemy must name the same event id, or the burn
                // would not be applied. Its duration of 0.7 outlasts one interval of 0.5 but not
                // two.
                skill.Class<ApplyModifierOnHitSkill>(new ApplyModifierOnHitSkill.Info { eventIdOfModifier = ReactionEvent, modifierLevelBased = Battle.ModifierType.DamageOverTime })
                    .OnEnemy(When.Event(ReactionEvent), new DamageOverTimeModifierConfig { damageScale = 1, interval = 0.5f, duration = 0.7f }.Showing("Flames", 0.7f));
                break;
            case 2:
                Mend(skill, On(EventName.CastSkill, skills: Ids(SkillCategory.Skill, SkillsOfWeapon)));
                break;
            case 3:
                WhileHealth(skill, StatsType.DamageReductionScale, threshold: 0.5f, isBelow: true);
                break;
            case 4:
                skill.Class<PunisherSkill>(new PunisherSkill.Info { healthThreshold = 0.3f });
                break;
            // Catches any set number without a case, 0 included.
            default:
                skill.Class<DominanceSkill>(new DominanceSkill.Info { distance = 2.5f });
                break;
        }
    }
}
