using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// What a hero has in duels. The caster keeps a share of his damage: the skill's power scale. The deduction grows with his bonuses, because
/// the damage formula adds them up; a fixed one would let each bonus count several times. The player's opponent reads one who opens
/// again and again without following up: <see cref="ReadEvent"/> makes him stand firm.
/// </summary>
public class DuelSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    public const int ReadEvent = 1;

    private const int OpeningsUntilRead = 3;

    /// <summary>Openings further apart don't count together.</summary>
    private const float SecondsBetweenOpenings = 0.9f;

    /// <summary>The share of a blow that is left against one who stands firm.</summary>
    private const float FirmShare = 0.2f;

    private int openings;
    private Skill? lastOpening;
    private float lastBlow;
    private bool isBeaten;

    protected override Stats BonusStats => StatsComponent.CharacterStats.FindStats(StatsType.PvPDamageScale)!;

    /// <summary>Whether a hero has read his opponent's attacks. Only this skill brings about that state, whatever else makes him heavier.</summary>
    public static bool StandsFirm(Character hero)
    {
        foreach (var modifier in hero.GetListModifiers())
            if (modifier is BaseModifier { Source: DuelSkill })
                return true;
        return false;
    }

    public override void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory)
    {
        SetBonus(0);
        var bonuses = BonusStats.BakedFloatValue + StatsComponent.CharacterStats.FindStats(StatsType.DamageUpScale)!.BakedFloatValue;
        var share = GetFinalValueOfPowerScale() * (StandsFirm(target) ? FirmShare : 1);
        SetBonus((share - 1) * (1 + bonuses));
    }

    public override void OnDamageDealtEvent(Character hittingCaster)
    {
        if (isBeaten || Entity.GetComponent<EntityTagComponent>() is not { IsPlayer2: true })
            return;
        hittingCaster.ShowChannelingSkillId(out var blow);
        var isOpening = blow is { Category: SkillCategory.DashAttack } or { Category: SkillCategory.NormalAttack, MinorId: 1 };
        if (!isOpening || Elapsed - lastBlow > SecondsBetweenOpenings)
            openings = 0;
        // One cast can hit several times.
        if (isOpening && hittingCaster.ChannelingSkill != lastOpening)
            openings++;
        (lastOpening, lastBlow) = (hittingCaster.ChannelingSkill, Elapsed);
        if (openings >= OpeningsUntilRead)
            TriggerEventWithId(ReadEvent);
    }

    /// <summary>Ends the effects of <see cref="ReadEvent"/> when the opponent is beaten; they would last through the finishing move.</summary>
    public override void OnCastSkill(SkillId skillId)
    {
        if (skillId.Category != SkillCategory.GuardBreak)
            return;
        isBeaten = true;
        InterruptModifiers();
    }
}
