/*
 * Stands for equipment whose look, and perhaps slot, is still open. The constructor gives the base
 * class a term and icon chosen by slot, and Desc replaces the base's list of chances with one
 * fixed text. Options opens one level at a time: without a slot it yields another
 * ObscureRewardLogic per slot, and with a slot it yields one exact piece per look that can be
 * drawn.
 */
namespace Vitrail.Player;

/// <summary>A piece of equipment of which only the rarity is certain, and perhaps the slot.</summary>
/// <param name="slot">Null for any.</param>
/// <param name="playStyle">Of a weapon; 0 for any.</param>
public sealed class ObscureRewardLogic(Rarity rarity, EquipmentType? slot, int playStyle = 0)
    : RandomRewardLogic(
        slot == null ? "RANDOM_EQUIPMENT" : $"RANDOM_{slot}".ToUpperInvariant(),
        slot == null ? "icon_randomPiece_common" : EquipmentUtils.GetRandomEquipmentIcon(slot.Value, playStyle),
        AtlasNames.EQUIPMENT_ICON
    )
{
    public override Rarity Rarity() => rarity;

    public override string RewardType() =>
        slot == null ? EquipmentUtils.ShowLbRarity(rarity) : EquipmentUtils.GetKindOfRarity($"{slot}", rarity);

    public override RewardType GetRewardType() => Player.RewardType.Obscure;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        slot == null ? LocalizationText.GetString("PIECE_OF_ANY_KIND") : RewardUtils.GetRandomEquipmentTooltipDesc(slot.Value);

    /// <summary>
    /// The result depends on the hero only once a slot is known, because only then are looks drawn.
    /// The per-slot rewards keep the rarity and take playStyle 0, which leaves the weapon style
    /// open.
    /// </summary>
    protected override IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) =>
        slot == null
            ? Array.ConvertAll(Enum.GetValues<EquipmentType>(), each => new ObscureRewardLogic(rarity, each))
            : EquipmentUtils
                .LooksToDraw(slot.Value, playStyle, characterId, configManager)
                .ConvertAll(look => new EquipmentRewardLogic(new(slot.Value, rarity, look)));
}
