/*
 * Lets a shop pack appear among other rewards by answering their questions from its
 * PackItemProductInfo. Name, description and icon are looked up per hero at the time of the call,
 * so one instance can be shown for different heroes. RewardUtils.FindReward creates these from a
 * table number, without forCharacterData.
 */
namespace Vitrail.Player;

/// <summary>A pack shown as one item. The caller grants its contents.</summary>
/// <param name="forCharacterData">Whose pack it is, when not that of the hero in play.</param>
public sealed class PackRewardLogic(PackItemProductInfo productInfo, MainCharacterData? forCharacterData = null) : AbsRewardLogic
{
    public PackItemProductInfo ProductInfo { get; } = productInfo;

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(LocalizationText.OBTAINED_PACK_NOTIFY, LocalizationText.GetString(ProductInfo.Name(characterId)));

    /// <summary>
    /// The hero given at construction takes precedence; the one passed in only counts when there is
    /// none.
    /// </summary>
    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        ProductInfo.Icon(forCharacterData?.CharacterId() ?? characterId);

    public override string AtlasName() => AtlasNames.SHOP_ICON;

    public override Rarity Rarity() => Collection.Rarity.Magic;

    public override string NameText(CharacterId characterId, ConfigManager configManager)
    {
        var name = LocalizationText.GetString(ProductInfo.Name(characterId));
        // Packs of type Set get the word for costume in front of their name, while other packs
        // show the name alone.
        return ProductInfo.GetPackType() == PackItemProductInfo.PackType.Set ? $"{LocalizationText.COSTUME} {name}" : name;
    }

    public override string RewardType() => LocalizationText.GetString("PACK");

    public override RewardType GetRewardType() => Player.RewardType.PackItem;

    public override string Desc(CharacterId characterId, ConfigManager configManager) => ProductInfo.Describe(characterId);

    /// <summary>
    /// Only the product id decides, not the hero the pack is for. StackThenSoft and Merge use this
    /// to recognise a pack they have already listed.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) => other is PackRewardLogic pack && pack.ProductInfo.Id == ProductInfo.Id;
}
