/*
 * Fills the texts and three stat lines from one pack: its first costume, its second, and the bonus
 * of the set. The last two have content only if the pack is a set with a configured bonus;
 * otherwise they are given null.
 */
namespace Vitrail.Collection;

/// <summary>A pack's name, description and bonuses. The last line is the set's.</summary>
public sealed class CostumeLore : View
{
    /// <summary>
    /// The popup's template makes this many lines, and Show uses indexes 0 to 2, so a lower number
    /// would make it throw.
    /// </summary>
    public const int LineCount = 3;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbDescription;

    [Child]
    private readonly List<CostumeStatView> views;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(PackCostumeInfo pack)
    {
        CostumeUtils.ShowPackName(lbTitle, pack, ConfigManager);
        lbDescription.Text = LocalizationText.GetString(pack.DescriptionName);
        var isSet = pack.TabType == CostumeTabType.Set;
        var hasSetBonus = isSet && CostumeUtils.GetSetBonus(pack, ConfigManager) != null;
        var products = pack.Ids.ConvertAll(ConfigManager.GetConfig<CostumeConfig>().GetCostume);
        // For a set, the first costume is labelled as helmet and the second as armor, so the order
        // of pack.Ids matters.
        views[0].Set(products.FirstOrDefault(), isSet ? CostumeTabType.Helmet : pack.TabType);
        views[1].Set(hasSetBonus ? products.ElementAtOrDefault(1) : null, CostumeTabType.Armor);
        if (hasSetBonus)
            views[2].SetBonusOf(pack, Hero, ConfigManager);
        else
            views[2].Set(null);
    }
}
