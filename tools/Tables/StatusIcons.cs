namespace Vitrail.Tables;

/// <summary>The icons in the row of a hero's status effects. Bonuses have the colours of the buffs, penalties are violet or bear a wound's colour.</summary>
public sealed class StatusIcons : ITableGenerator
{
    /// <summary>Not for the moments of safety that most skills give.</summary>
    public static readonly string Immunity = Name("Immunity");

    public static readonly string Might = Name("AtkScaleUp");
    public static readonly string Guard = Name("DamageReductionScaleUp");

    private const string Violet = "c08cff";

    private static readonly Dictionary<string, (string Motif, string Color)> Pictures = new()
    {
        ["Immunity"] = ("wing", "ffe9a8"),
        ["Bound"] = ("snare", Violet),
        ["Slow"] = ("halt", Violet),
        ["Haste"] = ("dash", "6fd8f5"),
        ["Bleeding"] = ("drop", "f0465e"),
        ["Damage"] = ("skull", "8ee06a"),
        ["Shock"] = ("lightning", "8fd0ff"),
        ["Healing"] = ("heart", "6cc26a"),
        ["Shield"] = ("pane", "6fd8f5"),
        ["AtkScaleUp"] = ("sword", "f0b043"),
        ["AtkScaleDown"] = ("broken-sword", Violet),
        ["DefScaleUp"] = ("shield", "f0b043"),
        ["DamageReductionScaleUp"] = ("shield", "f0b043"),
        ["DefScaleDown"] = ("broken-shield", Violet),
        ["CriticalChanceScaleUp"] = ("star", "f7d34f"),
    };

    /// <summary>The icon of a modifier that names none; null or empty for what lasts the whole battle or only a moment.</summary>
    public static string? Of(BaseModifierConfig modifier) =>
        modifier switch
        {
            ShackleModifierConfig => Name("Bound"),
            MoveSpeedModifierConfig speed => Name(speed.percentage < 0 ? "Slow" : "Haste"),
            BleedModifierConfig => Name("Bleeding"),
            ShockModifierConfig => Name("Shock"),
            DamageOverTimeModifierConfig => Name("Damage"),
            HpShieldModifierConfig => Name("Shield"),
            HealingModifierConfig { duration: >= 1 } healing when healing.duration < Modifiers.WholeBattle => Name("Healing"),
            StatsModifierConfig { statsType: nameof(StatsType.Immune) } => "",
            StatsModifierConfig stats when stats.duration < Modifiers.WholeBattle => Name(stats.statsType + (stats.statsModifierValue < 0 ? "Down" : "Up")),
            _ => null,
        };

    public IEnumerable<(string Name, object Table)> Generate() =>
        Pictures.Select(picture => ($"Pictures/{AtlasNames.ICON_SKILL}/{Name(picture.Key)}", SkillIcons.Draw(picture.Value.Motif, picture.Value.Color)));

    private static string Name(string effect) => $"icon_status_{effect}";
}
