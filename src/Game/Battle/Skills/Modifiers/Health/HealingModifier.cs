/*
 * Computes the share per heal once, in the constructor, and spends it from OnUpdate. The first
 * update heals at once through hasHealed; later heals come when intervalElapsed reaches the
 * interval, until elapsed reaches the duration.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Heals in its first update and then once per interval. Without an interval it heals once.</summary>
public sealed class HealingModifier : BaseModifier, PowerScalable
{
    private readonly HealingModifierConfig config;
    private readonly float sharePerTick;
    private float amplifier;
    private float powerScale = 1;
    private float elapsed;
    private float intervalElapsed;
    private bool hasHealed;

    public HealingModifier(HealingInfo info, ModifierContext context)
        : base(info, context, info.Config.duration)
    {
        config = info.Config;
        // The added one is the immediate first heal. Duration 5 and interval 1 give 6 ticks, so a
        // total of 0.3 becomes 0.05 each.
        var ticks = config.interval > 0 ? Numbers.ToInt(config.duration / config.interval) + 1 : 1;
        sharePerTick = config.isTotal ? config.percent / ticks : config.percent;
        // Read once here; later changes of the caster's stats do not reach this modifier, only
        // SetAmplifier does.
        amplifier = context.Caster.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.HealingUpScale)?.BakedFloatValue ?? 0;
    }

    public override bool IsBuff => true;

    public void SetPowerScale(float value) => powerScale = value;

    public void SetAmplifier(float value) => amplifier = value;

    /// <summary>Those that came earlier in the same frame leave before their first update, so they heal now.</summary>
    public override void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others)
    {
        base.OnReplaceOtherModifiers(target, others);
        // A zero step adds no time, so a modifier that has already healed does nothing here.
        foreach (var other in others.OfType<HealingModifier>())
            other.OnUpdate(0);
    }

    protected override void OnUpdate(float dt)
    {
        if (elapsed >= config.duration)
            return;
        if (!hasHealed)
            Heal();
        elapsed += dt;
        intervalElapsed += dt;
        if (config.interval <= 0 || intervalElapsed < config.interval)
            return;
        intervalElapsed = 0;
        Heal();
    }

    private void Heal()
    {
        hasHealed = true;
        // Amplifier 0.5, power scale 2 and a share of 0.05 recover 0.15.
        TargetHealth.RecoverHealthByPercent((amplifier + 1) * powerScale * sharePerTick, saveInHistory: true);
        // The flat addition is neither scaled nor split among ticks; each heal adds it in full.
        if (config.addition != 0)
            TargetHealth.RecoverHealthBy(config.addition, saveInHistory: true);
    }
}
