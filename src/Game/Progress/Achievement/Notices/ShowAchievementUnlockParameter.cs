namespace Vitrail.Progress;

public sealed class ShowAchievementUnlockPopupSignal : Signal<ShowAchievementUnlockParameter>;

/// <summary>A small notice of a completed achievement or of an item picked up in battle.</summary>
public sealed class ShowAchievementUnlockParameter : AbsShowPopupParameter
{
    public ShowAchievementUnlockParameter(AchievementItem item)
    {
        desc = Describe("UNLOCK_ACHIEVEMENT_NOTIFY", Rarity.Common, AchievementUtils.GetAchievementName(item));
        goal = AchievementUtils.GetAchievementDescription(item);
        atlasName = AtlasNames.ICON_ATLAS;
        iconName = AchievementUtils.GetAchievementIcon(item);
    }

    /// <summary>A find of a battle that still has to be won.</summary>
    public ShowAchievementUnlockParameter(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager)
    {
        desc = Describe("FOUND_UNTIL_WIN", reward.Rarity(), reward.NameText(hero.CharacterId(), configManager));
        lbQuantity = reward.ShowQuantity() ? reward.Quantity().ToNumberQuantityFormat() : "";
        atlasName = reward.AtlasName();
        iconName = reward.IconName(hero.CharacterId(), configManager);
        FragmentType = RewardUtils.GetFragmentIcon(reward);
    }

    public string desc { get; }

    /// <summary>What the achievement asked for; empty for a find.</summary>
    public string goal { get; } = "";
    public string lbQuantity { get; } = "";
    public string atlasName { get; }
    public string iconName { get; }
    public FragmentType FragmentType { get; } = FragmentType.None;

    /// <summary>The popup calls it when it has closed by itself.</summary>
    public Action? OnClose { get; set; }

    private static string Describe(string term, Rarity rarity, string name)
    {
        var color = EquipmentUtils.GetHudConfigForRarity(rarity)?.color ?? Color.White;
        return $"{LocalizationText.GetString(term)}\n[{LogHelper.ColorToHex(color)[1..]}]{name}";
    }
}
