namespace Vitrail.Lobby;

/// <summary>Fills the views of a <c>Kit.Items</c> row.</summary>
public static class ItemViewRows
{
    /// <summary>Hides the views that are left over; rewards that are left over are not shown.</summary>
    public static void ShowRewards(
        this IReadOnlyList<ItemView> views,
        IReadOnlyList<AbsRewardLogic> rewards,
        MainCharacterData hero,
        ConfigManager configManager,
        bool withTooltips = true
    )
    {
        views.ShowRewards(rewards, hero.CharacterId(), configManager);
        if (!withTooltips)
            return;
        foreach (var (view, reward) in views.Zip(rewards))
            view.UpdateClickInfo(reward, hero, configManager);
    }

    /// <summary>Without tooltips, for any hero.</summary>
    public static void ShowRewards(
        this IReadOnlyList<ItemView> views,
        IReadOnlyList<AbsRewardLogic> rewards,
        CharacterId characterId,
        ConfigManager configManager
    )
    {
        for (var i = 0; i < views.Count; i++)
        {
            views[i].DisableCollider();
            if (i < rewards.Count)
                views[i].Show(rewards[i], characterId, configManager);
            else
                views[i].Hide();
        }
    }
}
