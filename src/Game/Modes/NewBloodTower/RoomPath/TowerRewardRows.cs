namespace Vitrail.Modes;

public static class TowerRewardRows
{
    /// <summary>Previews rewards of the tower's table with their tooltips. Equipment shows as the random piece that it is.</summary>
    public static void ShowTowerRewards(
        this List<ItemView> views,
        NewBloodTowerConfig.RewardInfo[] infos,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        views.ForEach(view => view.Hide());
        foreach (var (view, info) in views.Zip(infos))
        {
            var generated = RewardUtils.GenerateAll(NewBloodTowerUtils.ParseRewards([info], configManager), hero, configManager);
            if (generated is [EquipmentRewardLogic])
                view.ShowEquipmentItemViewIncludeRandom(info.value, info.quantity, configManager, hero);
            else if (generated is [var reward])
                view.ShowWithTooltip(reward, hero, configManager);
        }
    }
}
