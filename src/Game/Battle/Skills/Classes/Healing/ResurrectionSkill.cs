namespace Vitrail.Battle;

/// <summary>Brings a dead hero back, with its passives, its buffs and a share of its health.</summary>
public class ResurrectionSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCast(Skills.Character caster)
    {
        caster.InterruptOngoingModifiers();
        base.OnCast(caster);
        CastPassiveSkills();
        StartAutoCastSkill();
        var healingUp = StatsComponent.CharacterStats.FindStats(StatsType.HealingUpScale)?.BakedFloatValue ?? 0;
        var share = GetFinalValueOfPowerScale() * Context.Extras<Info>().hpRecoveryPercent * (healingUp + 1);
        Entity.GetComponent<HealthComponent>()!.Revive(share);
    }

    private void CastPassiveSkills()
    {
        var skills = EquippedSkillsComponent.EquippedSkills;
        foreach (var passive in skills.GetPassiveSkills().Concat(skills.GetBuffSkills()))
        {
            // The recovery is a passive too, but only a thrown hero can cast it.
            if (!Caster.IsSkillCastable(passive.SkillId))
                continue;
            try
            {
                Caster.CastSkill(passive.SkillId, SkillCastingSource.FromResurrection());
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    private void StartAutoCastSkill()
    {
        if (!CasterArgs.Contains(TemplateArgsName.MainCharacterData))
            return;
        EquipmentSkillUtils.CastSkillIfSkillIsAutoCast(
            Entity,
            AutoCastAction.AutoCastWith.Resurrect,
            CasterArgs.GetEntry<MainCharacterData>(TemplateArgsName.MainCharacterData),
            CasterArgs.GetEntry<ConfigManager>(TemplateArgsName.ConfigManager)
        );
    }

    public class Info
    {
        /// <summary>A fraction of the maximum health, before the power and healing scales.</summary>
        public float hpRecoveryPercent;
    }
}
