/*
 * Fills the guarantee row from the pack's configuration and the hero's draw counters. The text is
 * set only in Show, so it must be called again after draws.
 */
namespace Vitrail.Economy;

/// <summary>Says which rarities of a pack are certain, and within how many draws.</summary>
public sealed class GuaranteeView : View
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lbGuaranteeHigher;

    /// <summary>
    /// Null where the row was built without the lower line.
    /// </summary>
    [Child]
    private readonly Label? lbGuaranteeLower;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(ShopCardPackType packType)
    {
        var config = ConfigManager.GetConfig<ShopCardConfig>();
        var (higher, lower) = (config.GetHigherGuaranteeConfig(packType), config.GetLowerGuaranteeConfig(packType));
        // A guarantee of 10 with 3 draws counted leaves 7. The result never falls below 1.
        var remaining = Math.Max(1, higher.Element2 - Hero.shopCardData.GetDrawCount(packType, higher.Element1));
        lbGuaranteeHigher.Text = Line("ARCANA_GUARANTEE_1", higher.Element1, Colored(higher.Element1, $"{remaining}"));
        // States the configured number of draws, not what remains.
        lbGuaranteeLower?.Text = Line("ARCANA_GUARANTEE_2", lower.Element1, $"{lower.Element2}");
        itemView.ShowRandomEquipment(TypeOf(packType), higher.Element1, playStyle: 0, quantity: 1);
    }

    private static string Line(string key, Rarity rarity, string draws) =>
        string.Format(LocalizationText.GetString(key), Colored(rarity, rarity.LocalizedName()), draws);

    /// <summary>
    /// Wraps the text in inline colour tags for the label.
    /// </summary>
    private static string Colored(Rarity rarity, string text) => $"[{rarity.TextColor()}]{text}[-]";

    /// <summary>
    /// Armor and accessories are represented by one typical piece; Aeon falls through to a weapon.
    /// </summary>
    private static EquipmentType TypeOf(ShopCardPackType packType) =>
        packType switch
        {
            ShopCardPackType.Armor => EquipmentType.ChestArmor,
            ShopCardPackType.Accessory => EquipmentType.Amulet,
            ShopCardPackType.Wing => EquipmentType.Wing,
            _ => EquipmentType.Weapon,
        };
}
