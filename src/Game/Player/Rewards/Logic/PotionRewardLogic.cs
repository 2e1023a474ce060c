/*
 * Represents an amount of one potion. The potion's id, written in upper case, completes the terms
 * for its name, description and notice, and in lower case it completes the icon name. The
 * description also tells how strong the potion is, which Effect reads from the skill configuration
 * for the hero's group. Granting sends id, amount and reason through AddPotionSignal.
 */
namespace Vitrail.Player;

public sealed class PotionRewardLogic(PotionConfigId potionConfigId, int value) : AmountRewardLogic(value)
{
    public PotionConfigId potionConfigId = potionConfigId;

    /// <summary>The end of all its terms.</summary>
    private string Key => $"{potionConfigId}".ToUpperInvariant();

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        string.Format(LocalizationText.GetString($"OBTAINED_POTION_NOTIFY_{Key}"), Quantity().ToNumberQuantityFormat());

    public override string IconName(CharacterId characterId, ConfigManager configManager) =>
        IconNames.ICON_POTION + $"{potionConfigId}".ToLowerInvariant();

    public override string AtlasName() => AtlasNames.SHOP_ICON;

    /// <summary>
    /// The id's number is used directly as the enum value, so potion ids have to follow the
    /// numbering of Rarity. The cast does not check the range.
    /// </summary>
    public override Rarity Rarity() => (Rarity)potionConfigId.id;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => RewardType();

    public override string RewardType() => LocalizationText.GetString($"POTION_{Key}");

    public override RewardType GetRewardType() => Player.RewardType.Potion;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        $"{LocalizationText.GetString($"POTION_DESC_{Key}")} {Effect(characterId, configManager)}";

    /// <summary>
    /// Ignores the amount, so that two stacks of the same potion can be merged into one.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) =>
        other is PotionRewardLogic potion && potion.potionConfigId.Equals(potionConfigId);

    public override long? Owned(MainCharacterData hero) => hero.potionData.GetPotion(potionConfigId);

    /// <summary>
    /// Gives the text on restoring, or an empty one when the hero's group has no such skill or the
    /// skill has no stats.
    /// </summary>
    private string Effect(CharacterId characterId, ConfigManager configManager)
    {
        // Find returns a default tuple when nothing matches, which makes skill null; the next step
        // relies on that.
        var (_, skill) = configManager
            .GetConfig<PotionConfig>()
            .GetAllSkills(potionConfigId.potionType, characterId.GroupId)
            .Find(potion => potion.Id.Equals(potionConfigId));
        return skill != null && configManager.GetConfig<HeroConfig>().FindSkillStats(skill, out var stats)
            ? string.Format(LocalizationText.GetString("POTION_RESTORES"), EquipmentUtils.PercentNumber(stats.powerScale))
            : "";
    }

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<AddPotionSignal>().Dispatch(potionConfigId, Quantity(), reason);
}
