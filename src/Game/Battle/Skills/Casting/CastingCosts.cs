namespace Vitrail.Battle;

/// <summary>
/// Computes each skill's requirements for a combatant: the configured costs, adjusted by potions, equipment and cooldown reductions.
/// </summary>
public sealed class CastingCosts(
    Skills.Character caster,
    StatsComponent stats,
    EquippedSkillsComponent equippedSkills,
    HeroAndMonsterConfig config
)
{
    /// <summary>The pause between two changes of weapon passes this many times slower than others.</summary>
    private const float SwapScale = 6;

    private readonly bool isHero = stats.BasicStatsFromConfig.ShowRole() == EntityRole.Hero;

    /// <summary>The condition of recovery skills. A grab does not meet it.</summary>
    private readonly CharacterIsInModifierState isThrown = new(
        caster,
        [ModifierType.Launcher, ModifierType.Blast, ModifierType.Knockdown, ModifierType.Ragdoll],
        age: 0,
        [MainModifierState.Air, MainModifierState.Ground]
    );

    /// <summary>One for all ways to change weapons.</summary>
    private TimeCooldownResource? swap;

    public SkillCastingRequirement RequirementOf(SkillId id) =>
        id.Category.ShowParentSkillCategory() is ParentSkillCategory.Combo or ParentSkillCategory.Move
            ? SkillCastingRequirement.None
            : new([.. ResourcesOf(id)], id.Category == SkillCategory.PassiveRecovery ? [isThrown] : []);

    private List<Resource> ResourcesOf(SkillId id)
    {
        if (!config.FindSkillResources(id, out var costs))
        {
            if (isHero && id.Category is SkillCategory.Skill or SkillCategory.Healing)
                DLog.LogError($"Missing SkillResources config for skill of id: {id}");
            return [];
        }
        var (cooldown, reloadTime, chargeCount, aetherRequired) = (
            costs.cooldown,
            costs.chargeReloadTime,
            costs.chargeCount + PotionsFor(id),
            costs.aetherRequired
        );
        if (equippedSkills.SkillsStatsFromEquipments.Find(each => each.Skill.SkillId.Equals(id)).Bonus is { } bonus)
        {
            var left = 1 - stats.CharacterStats.FindStats(StatsType.CDReductionScale)!.BakedFloatValue;
            cooldown = (cooldown - (float)bonus.CooldownReduce) * left;
            reloadTime = (reloadTime - (float)bonus.ChargeReloadTime) * left;
            chargeCount += (int)bonus.ChargeCountBonus;
            aetherRequired -= (int)bonus.AetherReduce;
        }

        // A negative value means that the skill has no such cost.
        var resources = new List<Resource>();
        if (cooldown >= 0)
            resources.Add(
                id.Category is SkillCategory.Swap or SkillCategory.AirSwap
                    ? swap ??= new(cooldown, SwapScale)
                    : new TimeCooldownResource(cooldown)
            );
        if (chargeCount >= 0)
            resources.Add(
                reloadTime >= 0 ? new RecoverableChargeResource(reloadTime, chargeCount) : new NonRecoverableChargeResource(chargeCount)
            );
        if (aetherRequired >= 0 && caster.Entity.GetComponent<AetherComponent>() is { } aether)
            resources.Add(new AetherResource(aether, aetherRequired));
        return resources;
    }

    /// <summary>How many potions the hero has at hand for the skill that drinks them.</summary>
    private int PotionsFor(SkillId id)
    {
        var args = caster.Entity.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;
        if (!isHero || !args.Contains(TemplateArgsName.Potion))
            return 0;
        var (skill, count) = args.GetEntry<(SkillId, int)>(TemplateArgsName.Potion);
        return skill.Equals(id) ? count : 0;
    }
}
