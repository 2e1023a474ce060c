/*
 * Paints a card face from one reward and opens the matching detail window on request. Show has to
 * run first, because it stores the reward that ViewDetail later reads. ViewDetail opens no window
 * itself: it dispatches one of two signals, chosen by the kind of reward.
 */
namespace Vitrail.Economy;

/// <summary>The face of a card: a reward's picture, name and rarity.</summary>
public sealed class ItemInfo3DCoreView : View
{
    public const int IconSize = 108;

    [Child]
    private readonly Sprite sp_item;

    [Child]
    private readonly Sprite sp_fragment;

    [Child]
    private readonly Label lb_quantity;

    [Child]
    private readonly Label lb_itemName;

    [Child]
    private readonly Label lb_rarity;

    private AbsRewardLogic? itemInfo;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; set; }

    [Inject]
    private ShowEquipmentInfoPopupSignal ShowEquipmentInfoPopupSignal { get; set; }

    public void Show(AbsRewardLogic reward)
    {
        itemInfo = reward;
        var (heroId, rarity) = (Hero.CharacterId(), reward.Rarity());
        Get<Shape>()!.Form = new CardFaceForm(Look.Rarity((int)rarity));
        // A pet supplies its own icon name for shop cards; other rewards derive theirs from the
        // hero's id and the config.
        sp_item.Show(reward.AtlasName(), reward is PetRewardLogic pet ? pet.IconNameShopCard() : reward.IconName(heroId, ConfigManager));
        sp_item.FitInto(IconSize, IconSize);
        RewardUtils.ShowFragmentIcon(sp_fragment, RewardUtils.GetFragmentIcon(reward));
        // The empty string clears the quantity of a reward shown earlier in the same view.
        lb_quantity.Text = reward.ShowQuantity() ? reward.Quantity().ToNumberQuantityFormat() : "";
        lb_itemName.Text = reward.NameText(heroId, ConfigManager);
        (lb_rarity.Text, lb_rarity.Color) = (rarity.LocalizedName(), rarity.TextColor());
    }

    public void ViewDetail()
    {
        // An equipment reward matches only if its Granted piece is not null; otherwise the type
        // test below decides. Before the first Show itemInfo is null, both tests fail and nothing
        // opens.
        if (itemInfo is EquipmentRewardLogic { Granted: { } piece })
            ShowEquipmentInfoPopupSignal.Dispatch(new(piece, Hero, EquipmentInfoContext.Cardshop));
        else if (itemInfo?.GetRewardType() is RewardType.EquipmentEssence or RewardType.EquipmentFragment or RewardType.Nectar)
            ShowItemTooltipPopupSignal.Dispatch(new(Owner, itemInfo, Hero, ConfigManager, showQuantity: true));
    }
}
