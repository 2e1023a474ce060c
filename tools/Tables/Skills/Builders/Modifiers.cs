namespace Vitrail.Tables;

/// <summary>The records of lasting changes.</summary>
public static class Modifiers
{
    /// <summary>Seconds; longer than any battle.</summary>
    public static readonly float WholeBattle = Units.Seconds(Units.WholeBattle);

    /// <summary>Adds to a stat that is a share, beside the changes by other skills. Attack and defence are AtkScale and DefScale.</summary>
    public static StatsModifierConfig Stat(StatsType stat, double share, float seconds) => new()
    {
        statsType = $"{stat}", statsModifierOperator = nameof(StatsModifierOperator.Addition), statsModifierValue = Units.Number(share), duration = seconds,
    };

    /// <summary>Heals a share of the full health in steps. Every dose counts.</summary>
    public static HealingModifierConfig Healing(double share, float seconds, float interval) =>
        new() { percent = Units.Number(share), isTotal = true, duration = seconds, interval = interval, stack = true };

    /// <summary>Names the icon in the row of status effects; empty for none. Without it, <see cref="StatusIcons"/> finds one.</summary>
    public static BaseModifierConfig Iconed(this BaseModifierConfig modifier, string icon)
    {
        if (modifier is StatsModifierConfig stats) stats.icon = icon;
        else modifier.ico = icon;
        return modifier;
    }

    /// <summary>Adds an effect that follows the carrier.</summary>
    public static BaseModifierConfig Showing(this BaseModifierConfig modifier, string effect, float seconds)
    {
        var attachment = new VfxAction.RelativePositionAttachment { followCaster = true };
        modifier.vfx.Add(new() { ttl = seconds, vfx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect(effect), attachment = attachment } });
        return modifier;
    }
}
