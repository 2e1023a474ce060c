/*
 * Turns sets and their bonuses into what the screens show. GetTitleFromStat and GetValueFromStat
 * give the two halves of a bonus line, while SetIconEquip and SetIconNonEquip fill one slot, the
 * first from a given list of ids and the second from all the pieces the hero owns.
 */
namespace Vitrail.Collection;

public static partial class SetEquipmentUtils
{
    public static string GetNameOfSet(int setId, ConfigManager configManager) =>
        LocalizationText.GetString(GetConfig(configManager).GetNameOfSet(setId));

    /// <summary>The name of a stat, or the whole description of a passive skill.</summary>
    public static string GetTitleFromStat(SetEquipmentStatData bonus, MainCharacterData hero, ConfigManager configManager)
    {
        var table = EquipmentUtils.GetEquipmentGenerationConfig(hero.CharacterId(), configManager);
        // A plain stat ends here, and so does a passive skill without a row in the hero's table,
        // which then shows the name of its stat type.
        if (bonus.SkillId is not { } id || !table.GetDict(id.Category).TryGetValue($"Skill{id.MinorId}_{id.Level}", out var row))
            return EquipmentUtils.ToStatTypeLocalize(bonus.Type);
        // The bonus is a share, so 0.125 is shown as 12.5%.
        return string.Format(
            LocalizationText.GetString($"SET_ITEM_{id}".ToUpperInvariant()),
            $"{(row.DamageScaleBonus * 100).ToReadable("0.##")}%"
        );
    }

    /// <summary>
    /// Empty for a passive skill, whose title already contains its number.
    /// </summary>
    public static string GetValueFromStat(SetEquipmentStatData bonus) =>
        bonus.IsPassiveSkill ? "" : $"+ {EquipmentUtils.ShowLbStatValue(bonus.StatValue, bonus.Type)}";

    /// <summary>Shows the entry of that type, or its empty slot.</summary>
    public static void SetIconEquip(
        EquipmentView view,
        EquipmentType type,
        List<EquipmentConfigId> configIds,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        if (configIds.Find(id => id.equipmentType == type) is { } found)
            view.Show(found, hero.CharacterId(), configManager);
        else
            view.ShowEmpty(type);
    }

    /// <summary>Shows the hero's rarest piece of that type and visual, or the empty slot.</summary>
    public static void SetIconNonEquip(
        EquipmentView view,
        EquipmentType type,
        int visualId,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        // Null if the hero owns no such piece; among equal rarities the first one found is kept.
        var best = hero
            .inventoryData.equipmentCollectDatas.Values.Where(piece =>
                piece.equipmentConfigId.equipmentType == type && piece.equipmentConfigId.visualId == visualId
            )
            .MaxBy(piece => piece.equipmentConfigId.rarity);
        // Set in both cases, so that a view used again does not keep the click state of its last
        // piece.
        view.EnableClick(best != null);
        if (best == null)
        {
            view.ShowEmpty(type);
            return;
        }
        view.Show(best, hero, configManager);
        view.ShowEquipped(EquipmentUtils.IsEquipEquipment(best, hero));
    }
}
