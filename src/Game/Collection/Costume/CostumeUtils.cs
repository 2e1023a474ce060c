namespace Vitrail.Collection;

/// <summary>The rules and display helpers of costumes. A bundle id is a visual id as a pack lists it.</summary>
public static class CostumeUtils
{
    public static bool HasCostumeFromBundleId(int visualId, MainCharacterData hero, ConfigManager configManager) =>
        GetCostumeFromBundleId(visualId, hero, configManager) != null;

    public static CostumeCollectData? GetCostumeFromBundleId(int visualId, MainCharacterData hero, ConfigManager configManager) =>
        GenerateCostumeConfigId(visualId, hero, configManager) is { } id
            ? hero.inventoryData.GetCostume(id.costumeType, id.visualId)
            : null;

    /// <summary>Null if the table has no such visual.</summary>
    public static CostumeConfigId? GenerateCostumeConfigId(int visualId, MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<CostumeConfig>().GetVisual(visualId) is { } visual
            ? new(visual.GetCostumeType(hero.CharacterId()), visual.ID)
            : null;

    /// <summary>The pack's costumes in order; ids without a visual are skipped.</summary>
    public static CostumeConfigId[] GetCostumes(PackCostumeInfo pack, MainCharacterData hero, ConfigManager configManager) =>
        [.. pack.Ids.Select(id => GenerateCostumeConfigId(id, hero, configManager)).OfType<CostumeConfigId>()];

    public static int CountOwned(PackCostumeInfo pack, MainCharacterData hero, ConfigManager configManager) =>
        pack.Ids.Count(id => HasCostumeFromBundleId(id, hero, configManager));

    /// <summary>The pack's set product, if owning all its pieces brings a bonus.</summary>
    public static SetCostumeInfo? GetSetBonus(PackCostumeInfo pack, ConfigManager configManager) =>
        configManager.GetConfig<CostumeConfig>().GetSet(pack.SetId) is { StatValue: not 0 } set ? set : null;

    public static Rarity GetRarity(int visualId, ConfigManager configManager) =>
        configManager.GetConfig<CostumeConfig>().GetVisual(visualId)?.Rarity ?? Rarity.Common;

    public static Rarity GetCostumePackRarity(PackCostumeInfo pack, ConfigManager configManager) =>
        pack.Ids is [var first, ..] ? GetRarity(first, configManager) : Rarity.Common;

    /// <summary>The hero's packs of a tab, rarest first, otherwise in the order of the table.</summary>
    public static List<PackCostumeInfo> GetSortedPacks(CostumeTabType tab, MainCharacterData hero, ConfigManager configManager) =>
        [
            .. configManager
                .GetConfig<CostumeConfig>()
                .GetAllPack(hero.CharacterId(), tab)
                .OrderByDescending(pack => GetCostumePackRarity(pack, configManager)),
        ];

    public static CostumeTabType ConvertToCostumeTabType(CostumeType type) =>
        type switch
        {
            CostumeType.Weapon1 => CostumeTabType.Weapon_I,
            CostumeType.Weapon2 => CostumeTabType.Weapon_II,
            CostumeType.Weapon3 => CostumeTabType.Weapon_III,
            CostumeType.Body => CostumeTabType.Armor,
            CostumeType.Head => CostumeTabType.Helmet,
            _ => CostumeTabType.All,
        };

    /// <summary>1 to 3 for the weapon tabs, otherwise 0.</summary>
    public static int GetWeaponStyle(CostumeTabType tab) =>
        tab is >= CostumeTabType.Weapon_I and <= CostumeTabType.Weapon_III ? tab - CostumeTabType.Weapon_I + 1 : 0;

    public static string GetTabName(CostumeTabType tab) => LocalizationText.GetString($"{tab}".ToUpperInvariant());

    public static void UpdateIconTab(Sprite sprite, CostumeTabType tab) =>
        sprite.Show(
            AtlasNames.ICON_ATLAS,
            GetWeaponStyle(tab) is > 0 and var style ? $"icon_inventory_WeaponStyle{style}" : $"icon_inventory_{tab}"
        );

    public static void UpdateCostumeTextRarity(Label label, Rarity rarity) => label.Color = rarity.ToColor();

    /// <summary>Shows the costume's icon in the frame of its rarity.</summary>
    public static void ShowCostumeIcon(ItemCell cell, int visualId, MainCharacterData hero, ConfigManager configManager)
    {
        var visual = configManager.GetConfig<CostumeConfig>().GetVisual(visualId);
        cell.ShowPicture(AtlasNames.COSTUME_ICON, visual?.IconName(hero.CharacterId()) ?? "", visual?.Rarity ?? Rarity.Common);
    }

    /// <summary>Shows the costume's icon, and its name in the colour of its rarity.</summary>
    public static void ShowCostume(ItemView icon, Label name, CostumeConfigId id, MainCharacterData hero, ConfigManager configManager)
    {
        var reward = new CostumeRewardLogic(id, configManager);
        icon.Show(reward, hero.CharacterId(), configManager);
        name.Text = reward.NameText(hero.CharacterId(), configManager);
        UpdateCostumeTextRarity(name, reward.Rarity());
    }

    /// <summary>Shows a pack's costumes, with a tick on those that the hero owns; icons that are left over are hidden.</summary>
    public static void ShowPieces(List<ItemView> icons, PackCostumeInfo pack, MainCharacterData hero, ConfigManager configManager)
    {
        icons.ForEach(icon => icon.Hide());
        foreach (var (icon, costume) in icons.Zip(GetCostumes(pack, hero, configManager)))
        {
            icon.Show(new CostumeRewardLogic(costume, configManager), hero.CharacterId(), configManager);
            icon.ShowWidgetSelect(hero.inventoryData.HasCostume(costume.costumeType, costume.visualId));
        }
    }

    public static void ShowPackName(Label label, PackCostumeInfo pack, ConfigManager configManager)
    {
        label.Text = LocalizationText.GetString(pack.LocalizationName);
        UpdateCostumeTextRarity(label, GetCostumePackRarity(pack, configManager));
    }
}
