/*
 * Fills the widgets of a reward cell and decides what a press on it opens. ShowReward asks the
 * reward for everything it displays, so new kinds of reward need no change there. The fragment
 * mark is separate: GetFragmentIcon chooses it and ShowFragmentIcon draws it. IsAllowShowTooltip
 * does not guard ShowRewardTooltip, so callers have to ask it first.
 */
namespace Vitrail.Player;

/// <summary>Cells and tooltips of rewards.</summary>
public static partial class RewardUtils
{
    /// <summary>
    /// Sets each of the widgets on every call, so a cell can be reused for another reward without
    /// keeping traces of the last one. Only lbEnhance may be missing.
    /// </summary>
    public static void ShowReward(
        AbsRewardLogic reward,
        CharacterId characterId,
        ConfigManager configManager,
        Label lbName,
        Label? lbEnhance,
        Label lbQuantity,
        Sprite spBgRarity,
        Sprite spBgName,
        Sprite spBorderRarity,
        Sprite spIcon
    )
    {
        EquipmentUtils.ShowLbEnhance(lbEnhance, 0);
        EquipmentUtils.ShowBgRarity(spBgRarity, reward.Rarity());
        EquipmentUtils.ShowBorderRarity(spBorderRarity, reward.Rarity());
        EquipmentUtils.ShowBgNameRarity(spBgName, reward.Rarity());
        spIcon.Show(reward.AtlasName(), reward.IconName(characterId, configManager));
        lbName.Text = reward.NameText(characterId, configManager);
        // White is used when the reward's text type has no style of its own.
        lbName.Color = reward.NameTextType().HudTextInfo()?.color ?? Color.White;
        // The label is emptied for rewards without an amount, as it could still hold the number of
        // an earlier reward.
        lbQuantity.Text = reward.ShowQuantity() ? reward.Quantity().ToNumberQuantityFormat() : "";
    }

    /// <summary>
    /// Goes by class, so fragments of a certain slot and of any slot get the same mark.
    /// </summary>
    public static FragmentType GetFragmentIcon(AbsRewardLogic reward) =>
        reward is EquipmentFragmentRewardLogic or RandomEquipmentFragmentRewardLogic ? FragmentType.Equipment : FragmentType.None;

    /// <summary>The mark over icons of things that are only parts.</summary>
    public static void ShowFragmentIcon(Sprite sprite, FragmentType type)
    {
        // The name follows from the enum value: Equipment gives icon_equipmentFragment_overlay.
        sprite.Show(AtlasNames.ATLAS_ELEMENT, $"icon_{type.ToString().ToLowerInvariant()}Fragment_overlay");
        // None hides the whole object. It is switched on again for other types, which matters when
        // a cell is reused.
        sprite.Owner.Active = type != FragmentType.None;
    }

    /// <summary>Whether a press explains it.</summary>
    public static bool IsAllowShowTooltip(AbsRewardLogic reward) =>
        reward
            is not (
                BloodBonusAdsRewardLogic
                or ExpRewardLogic
                or CharacterRewardLogic
                or PackRewardLogic
                or RecurringRewardLogic
                or NewEquipmentFragmentRewardLogic
            );

    /// <summary>Equipment has a window of its own.</summary>
    public static void ShowRewardTooltip(
        SceneObject clicked,
        AbsRewardLogic reward,
        MainCharacterData hero,
        ConfigManager configManager,
        ShowItemTooltipPopupSignal showItemTooltip,
        ShowEquipmentInfoPopupSignal showEquipmentInfo
    )
    {
        // Only an exact piece matches. An ObscureRewardLogic is no EquipmentRewardLogic and gets
        // the ordinary tooltip.
        if (reward is EquipmentRewardLogic piece)
            showEquipmentInfo.Dispatch(new(new(piece.equipmentConfigId, -1), hero, EquipmentInfoContext.Info));
        else
            showItemTooltip.Dispatch(new(clicked, reward, hero, configManager, showQuantity: true));
    }

    /// <summary>Empty when it isn't counted or isn't known.</summary>
    public static string GetCurrentOwned(AbsRewardLogic reward, MainCharacterData hero) =>
        reward.Owned(hero)?.ToNumberQuantityFormat() ?? "";
}
