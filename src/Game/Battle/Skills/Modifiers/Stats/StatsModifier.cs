/*
 * Puts one value modifier on a stat of the target while attached and takes it off on exit. The
 * constructor finds the stat or throws, OnDelayedAttachAsMain applies the value through
 * ModifyStats, and SetPowerScale swaps it for a rescaled one. For HpScale, changes are followed by
 * a health update, and some also fill health. OnUpdate ends the lifetime early once the hero is in
 * another combo style than the configured one.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Changes one stat of the target: its buff stat where it has one, otherwise its character stat.</summary>
public sealed class StatsModifier : BaseModifier, PowerScalable
{
    private const int AnyStyle = -1;

    private readonly StatsModifierConfig config;
    private readonly Stats stats;
    private ValueModifier? valueModifier;
    private float powerScale = 1;

    public StatsModifier(StatsInfo info, ModifierContext context)
        : base(info, context, info.Config.duration)
    {
        config = info.Config;
        StatsType = config.ShowStatsType();
        stats =
            OfTarget<StatsComponent>().BuffStats.FindStats(StatsType)
            ?? FindTargetStats(StatsType)
            ?? throw new InvalidOperationException($"Cannot find stats of type {StatsType}");
    }

    public StatsType StatsType { get; }
    public override string Name => base.Name + StatsType;
    public override int SubType => (int)StatsType;
    public override bool IsBuff => true;

    private bool RecoversHealth =>
        StatsType == StatsType.HpScale && config.recoverHp && Context.Skill?.ShowCastingSource().Src == config.skillCastingSource;

    public override bool ShouldStackingBy(Modifier other) => config.stack;

    public float CalculateValue() => config.statsModifierValue * powerScale;

    /// <summary>Passives are scaled right after they attach, so health that the attach filled stays full.</summary>
    public void SetPowerScale(float value)
    {
        powerScale = value;
        // Before the attach only the scale is stored, and OnDelayedAttachAsMain picks it up.
        // IsFullHealth is read before ModifyStats runs, because the new value may move the maximum
        // away from the current health.
        if (IsApplied)
            ModifyStats(fillHealth: RecoversHealth && TargetHealth.IsFullHealth);
    }

    protected override void OnDelayedAttachAsMain()
    {
        ModifyStats(RecoversHealth);
        UndoOnExit(() =>
        {
            RemoveValueModifier();
            RefreshHealth();
        });
    }

    protected override void OnUpdate(float dt)
    {
        // A target without a StateMachineHero yields null, which equals no style, so a modifier
        // bound to a style ends on its first update there.
        if (
            config.compatibleStyle != AnyStyle
            && config.compatibleStyle != OfTarget<HeroStateMachineComponent>().StateMachineHero?.ShowCurrentComboStyle()
        )
            Lifetime.End();
    }

    private void ModifyStats(bool fillHealth)
    {
        // Removing the old value first makes a repeated call replace it: a config value of 10
        // rescaled from 1 to 1.5 leaves 15 on the stat, not 25.
        RemoveValueModifier();
        valueModifier = stats.AddModifier(config.ShowStatsModifierOperator(), CalculateValue());
        // Health is updated before MaxHealth is read below, so the fill uses the maximum that
        // follows from the new value.
        RefreshHealth();
        if (!fillHealth)
            return;
        TargetHealth.RecoverHealthBy(TargetHealth.MaxHealth, saveInHistory: false);
        RefreshHealth();
    }

    private void RemoveValueModifier()
    {
        if (valueModifier != null)
            stats.RemoveModifier(valueModifier);
        valueModifier = null;
    }

    private void RefreshHealth()
    {
        if (StatsType == StatsType.HpScale)
            TargetHealth.Update();
    }
}
