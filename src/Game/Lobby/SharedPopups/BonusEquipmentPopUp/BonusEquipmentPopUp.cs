/*
 * Fills a tooltip bubble with one localized sentence about an equipment bonus and places it beside
 * the clicked object. OnShowPopup formats the raw bonus, asks NameOf for the stat's name and puts
 * both into the BONUS_TOOLTIP text. NameOf looks the stat up in StatKeys and has its own answers
 * for stats that are missing there.
 */
namespace Vitrail.Lobby;

/// <summary>Explains the bonus that a piece of equipment gives.</summary>
public sealed class BonusEquipmentPopUp : AbsBubblePopup<ShowBonusEquipmentPopupParameter>
{
    private const string Highlight = "[FFB062]";

    /// <summary>
    /// A stat without an entry here falls through to the special cases in NameOf, so a new stat
    /// needs both an entry and a text under its key.
    /// </summary>
    private static readonly Dictionary<StatsType, string> StatKeys = new()
    {
        [StatsType.AtkScale] = "BONUS_E_ATKSCALE",
        [StatsType.Atk] = "BONUS_E_ATK",
        [StatsType.CriticalDmgScale] = "BONUS_E_CRIT_DMG_SCALE",
        [StatsType.CriticalChanceScale] = "BONUS_E_CRIT_CHANCE_SCALE",
        [StatsType.CDReductionScale] = "BONUS_E_CD_REDUC_SCALE",
        [StatsType.DamageUpScale] = "BONUS_E_DMG_UP_SCALE",
        [StatsType.PvEDamageScale] = "BONUS_E_PVE_DMG_SCALE",
        [StatsType.SkillScale] = "BONUS_E_SKILL_SCALE",
        [StatsType.PiercingScale] = "BONUS_E_PIERCING_SCALE",
        [StatsType.Piecing] = "BONUS_E_PIERCING",
        [StatsType.Aether] = "BONUS_E_AETHER",
        [StatsType.DefScale] = "BONUS_E_DEFSCALE",
        [StatsType.Def] = "BONUS_E_DEF",
        [StatsType.DamageReductionScale] = "BONUS_E_DMG_REDUC_SCALE",
        [StatsType.CriticalDmgResistScale] = "BONUS_E_CRIT_RESIST_SCALE",
        [StatsType.SkillResistScale] = "BONUS_E_SKILL_RESIST_SCALE",
        [StatsType.HpScale] = "BONUS_E_HPSCALE",
        [StatsType.Hp] = "BONUS_E_HP",
        [StatsType.HealingUpScale] = "BONUS_E_HEALING_SCALE",
        [StatsType.AetherGainUpScale] = "BONUS_E_AETHER_GAINSCALE",
        [StatsType.PowerUpDropRate] = "BONUS_E_POWERUP_DROP",
        [StatsType.ItemDropRate] = "BONUS_E_ITEM_DROP",
        [StatsType.ExpBonus] = "BONUS_E_EXPBONUS",
        [StatsType.BloodShardBonus] = "BONUS_E_BLOODSHARDBONUS",
    };

    [Child]
    private readonly Label lb_Description;

    protected override void OnShowPopup(ShowBonusEquipmentPopupParameter parameter)
    {
        // Above 1 the value is shown as it is, otherwise as a percentage: 25 stays 25, while 0.15
        // is multiplied to 15 and gets a percent sign. The space at the end separates the amount
        // from the stat name.
        var amount = parameter.bonus > 1 ? $"{parameter.bonus.ToReadable("G7")} " : $"{(parameter.bonus * 100).ToReadable("G7")}% ";
        // "[-]" has to be replaced before "[b]". The text put in for "[b]" itself ends with the
        // colour's closing "[-]", which would be swapped for the equipment name if the order were
        // reversed.
        lb_Description.Text = LocalizationText
            .GetString("BONUS_TOOLTIP")
            .Replace("[-]", $"{Highlight}{parameter.equipmentName}[-]")
            .Replace("[b]", $"{Highlight}+{amount}{NameOf(parameter.bonusStatType)}[-]");
        bubble.PlaceBeside(parameter.ObjectClick);
    }

    private static string NameOf(StatsType stat)
    {
        if (StatKeys.TryGetValue(stat, out var key))
            return LocalizationText.GetString(key);
        // These stats have no text key, so the enum member's own name is shown, such as
        // "MobDamageUp".
        if (stat is StatsType.MobDamageUp or StatsType.MobDamageScale or StatsType.BossDamageScale)
            return $"{stat}";
        // An unknown stat is logged and does not throw, so the popup still opens, with "Error"
        // where the stat name belongs.
        Log.Error("NoBonusTypeMatch");
        return "Error";
    }
}
