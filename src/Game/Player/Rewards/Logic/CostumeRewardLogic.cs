/*
 * Rewards one costume, whose appearance is looked up in the costume config when the reward is
 * created. Icon, name and set line are then asked of that visual for the given character, while
 * the grant only passes the id on to AddCostumeSignal.
 */
namespace Vitrail.Player;

public sealed class CostumeRewardLogic(CostumeConfigId configId, ConfigManager configManager) : AbsRewardLogic
{
    public CostumeConfigId configId = configId;

    /// <summary>
    /// Found from the id given to the constructor, so assigning configId later doesn't change it.
    /// Null is allowed: the texts and the icon name are then empty and the rarity is Common.
    /// </summary>
    private readonly VisualCostumeInfo? visual = configManager.GetConfig<CostumeConfig>().GetVisual(configId.visualId);

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        NameText(characterId, configManager).ToUpperInvariant();

    public override string IconName(CharacterId characterId, ConfigManager configManager) => visual?.IconName(characterId) ?? "";

    public override string AtlasName() => AtlasNames.COSTUME_ICON;

    public override Rarity Rarity() => visual?.Rarity ?? Collection.Rarity.Common;

    public override string NameText(CharacterId characterId, ConfigManager configManager) =>
        visual == null ? "" : LocalizationText.GetString(visual.LocalizeName(characterId));

    public override HUDTextType NameTextType() => HUDTextType.NORMAL_DAMAGE;

    public override string RewardType() => LocalizationText.COSTUME;

    public override RewardType GetRewardType() => Player.RewardType.Costume;

    /// <summary>The line of its set.</summary>
    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        visual == null ? "" : LocalizationText.GetString(visual.LocalizeDesc(characterId));

    /// <summary>
    /// Both the costume type and the visual must match, so another costume of the same type is no
    /// copy.
    /// </summary>
    public override bool IsCopy(MainCharacterData hero) => hero.inventoryData.GetCostume(configId.costumeType, configId.visualId) != null;

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddCostumeSignal>().Dispatch(configId, reason);
}
