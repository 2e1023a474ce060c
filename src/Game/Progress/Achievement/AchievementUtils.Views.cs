/*
 * Turns achievement rows and tabs into what the screens show: texts, icon names, progress, and
 * reward views. The methods that return a string can be used alone, while those that take a
 * Sprite, bar or view write the result into it. Progress, rewards and chests come from the rule
 * methods in the other half of the class, so the screens and the claims agree.
 */
namespace Vitrail.Progress;

public static partial class AchievementUtils
{
    public static string GetAchievementName(AchievementItem item) => SplitLocalizeText(item.Name, item.Values);

    public static string GetAchievementDescription(AchievementItem item) => SplitLocalizeText(item.Desc, item.Values);

    /// <summary>Fills "{0}" and the following places with the values, which are terms themselves or numbers.</summary>
    public static string SplitLocalizeText(string key, params string?[] values)
    {
        // With the values "1500" and "boss", {0} becomes the formatted number and {1} the text
        // found under the key BOSS.
        var text = LocalizationText.GetString(key);
        foreach (var (i, value) in values.Index())
            text = text.Replace($"{{{i}}}", Shown(value));
        return text;

        // A null or empty value erases its placeholder. Digits too large for an int fail the parse
        // and are looked up as a term.
        static string Shown(string? value) =>
            string.IsNullOrEmpty(value) ? ""
            : int.TryParse(value, out var number) ? number.ToNumberQuantityFormat()
            : LocalizationText.GetString(value.ToUpperInvariant());
    }

    public static string GetAchievementIcon(AchievementItem item) => $"icon_achievement_group_{item.Group}";

    public static void GetAchievementIcon(Sprite sprite, AchievementItem item) =>
        sprite.Show(AtlasNames.ICON_ATLAS, GetAchievementIcon(item));

    /// <summary>
    /// A tab that isn't listed gives "", not an exception.
    /// </summary>
    public static string GetAchievementTabIcon(AchievementTabType tab) =>
        tab switch
        {
            AchievementTabType.MonthlyQuest => "icon_achievement_tab_monthly",
            AchievementTabType.WeeklyQuest => "icon_achievement_tab_weekly",
            AchievementTabType.DailyQuest => "icon_achievement_tab_daily",
            AchievementTabType.Achievement => "icon_achievement_tab_achievement",
            AchievementTabType.Challenge => "icon_achievement_tab_challenge",
            _ => "",
        };

    public static void GetAchievementTabIcon(Sprite sprite, AchievementTabType tab)
    {
        sprite.Show(AtlasNames.ICON_ATLAS, GetAchievementTabIcon(tab));
        sprite.UseNaturalSize();
    }

    public static void UpdateProgress(ProgressBar bar, Label label, AchievementItem item, AchievementLogic logic)
    {
        var requirement = logic.GetRequirement(item);
        bar.Value = GetAchievementProgressRatio(item, logic);
        // Progress is capped at the requirement, so 12 of 10 reads 10/10, in step with the bar,
        // whose ratio stops at 1.
        label.Text = $"{Math.Min(logic.GetProgress(item), requirement).ToNumberQuantityFormat()}/{requirement.ToNumberQuantityFormat()}";
    }

    public static void UpdateReward(ItemView view, AchievementItem item, MainCharacterData hero, ConfigManager configManager)
    {
        // Without a reward the view is hidden, so that a reused row doesn't keep the item of an
        // earlier one.
        if (GetReward(item, configManager) is { } reward)
            view.ShowWithTooltip(reward, hero, configManager);
        else
            view.Hide();
    }

    /// <summary>
    /// A tab without a chest passes on an empty list.
    /// </summary>
    public static void UpdateBigReward(
        IReadOnlyList<ItemView> views,
        AchievementTabType tab,
        MainCharacterData hero,
        ConfigManager configManager
    ) => views.ShowRewards(GetBigRewards(tab, configManager), hero, configManager);
}
