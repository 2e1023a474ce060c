/*
 * Runs as a stagger whose lifetime follows the target's ExtraStunDuration stat on each update. For
 * a hero it also attaches a StunBreakModifier, which lowers that stat on input, and removes it on
 * exit. If the spawned effect has a material with a cutoff, that serves as a progress bar.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A stagger that holds its loop animation for a time that the target's stats can change.</summary>
public sealed class StunModifier(StunInfo info, ModifierContext context) : StaggerModifier(new(info.Config), context, info.Config.duration)
{
    private Material? progressBar;

    /// <summary>The loop shows a standing figure.</summary>
    protected override bool ShouldPlayAnimation => !IsExtendingLying;
    protected override float LyingExtension => info.Config.duration;

    public override void OnTargetBeHit(Skill sourceSkill, Character caster)
    {
        if (info.Config.cancelByHitTarget && !IsSourceSkill(sourceSkill))
            Lifetime.End();
    }

    public override void OnModifierHitTarget(Modifier modifier, Character target, int damage)
    {
        if (info.Config.cancelByHitTarget)
            Lifetime.End();
    }

    protected override void OnDelayedAttachAsMain()
    {
        base.OnDelayedAttachAsMain();
        if (OfTarget<StatsComponent>().BasicStatsFromConfig.ShowRole() != EntityRole.Hero)
            return;
        var stunBreak = new StunBreakModifier(new(ModifierAssets.StunBreak), Context);
        Carrier.AddModifier(stunBreak);
        UndoOnExit(() => Carrier.RemoveModifier(stunBreak));
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        var lifetime = (DurationBasedLifetime)Lifetime;
        // A missing stat counts as no extra time. This is set before the remaining time is read,
        // so the bar shows the changed length.
        lifetime.DynamicExtraDuration = FindTargetStats(StatsType.ExtraStunDuration)?.BakedFloatValue ?? 0;
        // With a duration of 2 s and 0.5 s left, the cutoff is 0.75. The check avoids a division
        // by zero.
        if (info.Config.duration > 0)
            progressBar?.SetFloat(Material.Cutoff, 1 - lifetime.ShowRemainingDuration() / info.Config.duration);
    }

    protected override void OnVfxTemplateSpawn(Vfx.SpawnTemplate vfx)
    {
        // If several renderers match, the last one becomes the bar.
        foreach (var renderer in vfx.Vfx?.Owner.GetAllInChildren<Renderer>() ?? [])
            if (renderer.SharedMaterials is [var material, ..] && material.Has(Material.Cutoff))
                progressBar = renderer.Material;
    }
}
