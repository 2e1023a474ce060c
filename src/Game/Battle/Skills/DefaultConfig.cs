/*
 * Combines a skill's frame file, its table rows and the caster's attack-speed stat into the values
 * that a running cast asks for. The two combo windows are fixed at construction, while the other
 * values are worked out on each read.
 */
namespace Vitrail.Battle;

/// <summary>What one cast reads of its skill's file and table rows.</summary>
public sealed class DefaultConfig(
    SkillFrameConfig asset,
    SkillCastingSource castingSource,
    SkillId skillId,
    SkillStatsConfig.SkillResources? resources,
    HeroConfig.SkillStats? skillStats,
    Stats attackSpeed
) : Skill.Config
{
    /// <summary>Only this hero's combo runs faster with the attack-speed stat.</summary>
    private const int GroupWithAttackSpeed = 3;

    public float Duration => asset.lifetimeInSeconds;
    public float ChannelingDuration => asset.ChannelingDuration();
    public float StateBindingDuration => asset.StateExitTime();
    /// <summary>
    /// Computed once, so a change of attack speed during the cast does not move this window or the
    /// next one.
    /// </summary>
    public AcceptWindow InputAcceptWindow { get; } = asset.ComboAcceptWindow(attackSpeed);
    public AttackStateWindow AttackStateWindow { get; } = asset.ComboStateWindow(attackSpeed);
    /// <summary>
    /// A normal attack of group 3 with a stat of 1.2 gives 1.2; other skills give 1.
    /// </summary>
    public float AttackSpeed =>
        skillId is { GroupId: GroupWithAttackSpeed, Category: SkillCategory.NormalAttack } ? attackSpeed.BakedFloatValue : 1;

    public bool IsActiveSkill => skillId.Category.ShowParentSkillCategory() == ParentSkillCategory.Active;
    public CollectionOfInteractions ModifierInteractionCollection => ModifierConfigs.ModifierAssets.Interactions;

    /// <summary>Null for a skill that costs nothing.</summary>
    public SkillStatsConfig.SkillResources? Resources => resources;
    public HeroConfig.SkillStats? SkillStats => skillStats;

    public SkillCastingSource ShowSkillCastingSource() => castingSource;

    public SkillId ShowSkillId() => skillId;
}
