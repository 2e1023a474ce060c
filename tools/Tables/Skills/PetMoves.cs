using static Vitrail.Tables.Modifiers;

namespace Vitrail.Tables;

/// <summary>
/// A family of companions. Its kinds share the normal attack; each kind's strike, trait and gift on arrival have its sub id as
/// their level. Hits leave the victim within reach of the hero's combo.
/// </summary>
public abstract class PetMoves(int group) : FoeMoves(group)
{
    protected const float GiftSeconds = 10;

    /// <summary>The passive that every kind has, whatever its rarity: it ends the visit. Its power is the visit's length.</summary>
    private const int VisitPassive = 4;
    private const float VisitSeconds = 15;
    private const int GiftFrame = 10;

    public override string Color => "ffe27a";
    public override double HitMargin => 0.3;

    protected override void DeclareMechanics()
    {
        Run(Kinds[0].Speed);
        Shatter("PickUp", "Teleport1", frame: 0);
        Passive(VisitPassive).Power(VisitSeconds).Class<TimerSuicideSkill>(new TimerSuicideSkill.Info { time = 1 }).Aura(0, "Companions/Visit");

        // For a companion that has not learnt its gift yet.
        Arrival(level: 0);
    }

    /// <summary>Every kind's clip has its blow at the same frame.</summary>
    protected SkillBuilder NormalAttack(int frames) => Attack().Power(PetTables.NormalAttackPower).Clip(AnimationName.ATTACK1, frames);

    protected SkillBuilder Strike(int kind, int frames) => Skill(1, kind).Power(PetTables.Strike.Power).Clip("Strike", frames);

    /// <summary>Raises a stat of the hero for the whole visit.</summary>
    protected void Trait(int kind, StatsType stat, string color) =>
        BuffOwner(Passive(1, kind).Icon(IconOf(kind, PetSkillCategory.Trait)).Power(PetTables.Trait.Power), frame: 1, Stat(stat, 1, VisitSeconds).Showing($"Companions/Trait{color}", VisitSeconds));

    protected void Gift(int kind, StatsType stat, string color) => Gift(kind, Stat(stat, 1, GiftSeconds), color, GiftSeconds);

    /// <param name="gift">Has the amount 1, which the skill's power multiplies.</param>
    protected void Gift(int kind, BaseModifierConfig gift, string color, float seconds) =>
        BuffOwner(Arrival(kind).Icon(IconOf(kind, PetSkillCategory.Buff)).Power(PetTables.Gift.Power), GiftFrame, gift.Showing($"Companions/Gift{color}", seconds)).Sound(GiftFrame, "Rune", volume: 0.6);

    private string IconOf(int kind, PetSkillCategory skill) =>
        PetUtils.GetSkillIconName(new(new(Group, SkillCategory.Skill, 1, kind), Rarity.Common, skill));

    private SkillBuilder Arrival(int level) =>
        Add(SkillCategory.Spawn, level: level).Clip(AnimationName.SPAWN, 20).Effect(0, "Companions/Arrival", y: 0.5).Sound(0, "Light", volume: 0.5);

    private static SkillBuilder BuffOwner(SkillBuilder skill, int frame, BaseModifierConfig buff) =>
        skill.Class<OwnerBuffSkill>(new OwnerBuffSkill.Info { activeFrame = frame }).Do(When.Manual(), new AddModifierToTargetAction { modifierConfig = buff });
}
