namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>
    /// Fills a list with the rarities that there are, the highest first and everything last. Returns what each entry means.
    /// </summary>
    public static IReadOnlyList<EquipmentRarityFilter> InitPopupListRarity(DropDown popupList, ConfigManager configManager)
    {
        var highest = (int)MaxRarity(configManager);
        EquipmentRarityFilter[] filters = [.. Enum.GetValues<EquipmentRarityFilter>().Where(filter => (int)filter <= highest).Reverse()];
        var texts = Array.ConvertAll(filters, TextOf);
        popupList.SetItems(texts, texts[^1]);
        return filters;

        static string TextOf(EquipmentRarityFilter filter)
        {
            var style = filter == EquipmentRarityFilter.All ? HUDTextType.TextDefaultColor : filter.ToRarity().ToHudTextType();
            return Markup.Colored(LocalizationText.GetString(filter.ToString().ToUpperInvariant()), ColorOf(style));
        }
    }
}
