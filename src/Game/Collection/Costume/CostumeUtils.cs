namespace Vitrail.Collection;

/// <summary>The rules of costumes.</summary>
public static class CostumeUtils
{
    /// <summary>Whether the hero owns a costume of the shop, by its number there.</summary>
    public static bool HasCostumeFromBundleId(int visualId, MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<CostumeConfig>().GetVisual(visualId) is { } visual
        && hero.inventoryData.HasCostume(visual.GetCostumeType(hero.CharacterId()), visual.ID);
}
