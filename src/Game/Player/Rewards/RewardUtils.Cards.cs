/*
 * Describes cards for random equipment. A card's row in RewardConfig is found by its id, and
 * CardOf sorts the row's type into a few groups, each with a part of an icon name and a part of a
 * term. The icon, name and description are built from these parts, and GetTooltipParameter gathers
 * them for the tooltip. Rows that are missing lead to empty texts instead of an exception.
 */
namespace Vitrail.Player;

/// <summary>Cards that hold a random piece of equipment. The kind of piece decides their picture and texts.</summary>
public static partial class RewardUtils
{
    /// <summary>
    /// Passed with Aspect.ByWidth, so it sets the width of the icon in the tooltip.
    /// </summary>
    private const int CardIconWidth = 48;

    /// <summary>
    /// For an unknown id the tooltip is still created: its rarity is Common, and icon, name and
    /// description are empty. Only the type text remains.
    /// </summary>
    public static ShowItemTooltipParameter GetTooltipParameter(int randomEquipmentId, ConfigManager configManager, SceneObject clicked)
    {
        var card = configManager.GetConfig<RewardConfig>().GetEquipmentRewardInfo(randomEquipmentId);
        return new(
            clicked,
            new(
                GetRandomEquipmentIcon(randomEquipmentId, configManager),
                AtlasNames.ICON_ATLAS,
                (int)(card?.Rarity ?? Rarity.Common),
                GetRandomEquipmentCardName(card),
                GetRandomEquipmentCardType(card),
                GetRandomEquipmentCardDesc(card),
                new(Engine.Aspect.ByWidth, CardIconWidth)
            )
        );
    }

    /// <summary>Empty for an id that is not in the table.</summary>
    public static string GetRandomEquipmentIcon(int id, ConfigManager configManager) =>
        configManager.GetConfig<RewardConfig>().GetEquipmentRewardInfo(id) is { } card
            ? $"icon_card{CardOf(card.RewardType).Icon}_normal"
            : "";

    public static string GetRandomEquipmentCardName(EquipmentRewardInfo? card) => CardText(card, "CARD_NAME");

    public static string GetRandomEquipmentCardDesc(EquipmentRewardInfo? card) => CardText(card, "CARD_DESC");

    /// <summary>
    /// The same text for every card, even for null.
    /// </summary>
    public static string GetRandomEquipmentCardType(EquipmentRewardInfo? card) => LocalizationText.GetString("RANDOM_EQUIPMENT_CARD_TYPE");

    /// <summary>
    /// Tells the group of the slot, not the slot itself. Slots not named here, such as rings and
    /// amulets, share the last text. ObscureRewardLogic uses it once its slot is known.
    /// </summary>
    public static string GetRandomEquipmentTooltipDesc(EquipmentType type) =>
        LocalizationText.GetString(
            type switch
            {
                EquipmentType.Weapon or EquipmentType.Wing => "PIECE_OF_EQUIPMENT_ATK",
                EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant => "PIECE_OF_EQUIPMENT_DEF",
                _ => "PIECE_OF_EQUIPMENT_HP",
            }
        );

    /// <summary>
    /// Joins rarity, group and ending into a term. A Common row of type Ring with the ending
    /// CARD_NAME gives COMMON_ACCESSORY_CARD_NAME.
    /// </summary>
    private static string CardText(EquipmentRewardInfo? card, string end) =>
        card == null ? "" : LocalizationText.GetString($"{card.Rarity}_{CardOf(card.RewardType).Term}_{end}".ToUpperInvariant());

    /// <summary>
    /// Icon goes between "icon_card" and "_normal", so it brings its own underscore: Wing gives
    /// icon_card_wing_normal. An unlisted type has an empty part and gives icon_card_normal, yet
    /// shares its term with All.
    /// </summary>
    private static (string Icon, string Term) CardOf(EquipmentRewardType type) =>
        type switch
        {
            EquipmentRewardType.Weapon => ("_weapon", "WEAPON"),
            EquipmentRewardType.Helmet or EquipmentRewardType.ChestArmor or EquipmentRewardType.Pant => ("_armor", "ARMOR"),
            EquipmentRewardType.Amulet or EquipmentRewardType.Ring => ("_accessory", "ACCESSORY"),
            EquipmentRewardType.Wing => ("_wing", "WING"),
            EquipmentRewardType.All => ("_random", "RANDOM_EQUIPMENT"),
            _ => ("", "RANDOM_EQUIPMENT"),
        };
}
