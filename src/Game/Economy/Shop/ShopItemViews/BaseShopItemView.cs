/*
 * Shows one offer of the resource shop and grants it when claimed. Show stores the offer with its
 * rewards, fills the labels and icon, and then calls OnShow for the subclass's part. A click on
 * btnBuy goes to the subclass's OnClick, which sees to the payment and can then call Claim. Claim
 * records the purchase, dispatches the rewards, saves, sends the metric and refreshes the shop, in
 * that order.
 */
namespace Vitrail.Economy;

/// <summary>One offer of the resource shop. Subclasses differ in how it is paid.</summary>
public abstract class BaseShopItemView : View
{
    [Child]
    protected readonly ButtonWithPrice2 btnBuy;

    [Child]
    protected readonly Label lbNameCount;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbLeft;

    [Child]
    private readonly Sprite spIcon;

    [Child]
    private readonly Label lbTag;

    [Child]
    private readonly SceneObject obTag;

    public ShopMappingData Offer { get; private set; }
    public SceneObject BuyButton => btnBuy.Button.Owner;

    protected List<AbsRewardLogic> RewardLogics { get; private set; }

    protected BundleProductInfo BundleInfo => Offer.Bundle;

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected Metrics Metrics { get; private set; }

    [Inject]
    protected OnRefreshShopSignal OnRefreshShopSignal { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public void Show(ShopMappingData offer, List<AbsRewardLogic> rewards)
    {
        (Offer, RewardLogics) = (offer, rewards);
        Owner.Name = $"offer_{BundleInfo.Id}";
        Owner.Active = true;
        spIcon.Show(AtlasNames.SHOP_ICON, BundleInfo.IconName);
        ShowName();
        var left = BundleInfo.Limit - Hero.firstBundleData.GetPurchasedCount(BundleInfo.Id);
        // Only a limit above 0 shows a count, so the unlimited -1 leaves the label empty. With a
        // limit of 3 and 5 purchases the difference is -2, shown as 0.
        lbLeft.Text = BundleInfo.Limit > 0 ? string.Format(LocalizationText.GetString("SHOP_PURCHASES_LEFT"), Math.Max(0, left)) : "";
        // Removes the tag of the offer shown before. It precedes OnShow, so that a subclass can
        // set its own there.
        SetTag("");
        OnShow();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += OnClick;
    }

    protected abstract void OnShow();

    protected abstract void OnClick();

    protected void SetTag(string text) => (lbTag.Text, obTag.Active) = (text, text != "");

    /// <summary>Takes the offer as arguments, because the view may show another one by the time it is paid. Returns what was granted.</summary>
    protected List<AbsRewardLogic> Claim(ShopMappingData offer, List<AbsRewardLogic> rewards, bool showPopup)
    {
        // Filled by the ListenRewardAfterGenerate callback. The code below counts on that having
        // happened by the time Dispatch returns; with the list still empty, the metric would be
        // skipped.
        List<AbsRewardLogic> granted = [];
        ShopUtils.SaveHistoryClaimItemInShop(offer.Bundle, Hero);
        AddRewardFromItemInfoSignal.Dispatch(
            new AddRewardParameter(rewards, () => { }, showPopup, AddReason.AdsShop).ListenRewardAfterGenerate(granted.AddRange)
        );
        // Follows both the history entry and the rewards, so that one save holds the two together.
        SaveAndLoadController.SaveFrame();
        if (granted.Count > 0)
            SendMetricShopBuy(offer, granted[0]);
        // Comes last, so that listeners redraw the shop with this purchase already counted.
        OnRefreshShopSignal.Dispatch();
        return granted;
    }

    /// <summary>
    /// Names the kind of a random offer by what was really granted: a ring on the Equipment tab
    /// gives random_accessory. Null means that tab and reward fit no case, and the caller then uses
    /// the reward type from config.
    /// </summary>
    private static string? RandomKindOf(ShopTabType tab, AbsRewardLogic reward) =>
        (tab, reward) switch
        {
            (ShopTabType.Equipment, EquipmentRewardLogic piece) => piece.equipmentConfigId.equipmentType switch
            {
                EquipmentType.Weapon => "random_weapon",
                EquipmentType.Amulet or EquipmentType.Ring => "random_accessory",
                EquipmentType.Wing => "random_wing",
                _ => "random_armor",
            },
            (ShopTabType.Essence, EquipmentEssenceRewardLogic) => "random_essence",
            (ShopTabType.Potion, PotionRewardLogic) => "random_potion",
            _ => null,
        };

    /// <summary>"NAME_500" is the amount 500 and the text of NAME.</summary>
    private void ShowName()
    {
        var name = BundleInfo.LocalizationNamePack;
        lbName.Text = ShopUtils.NameWithoutAmount(BundleInfo);
        // Joins all digits of the key, so the amount must be its only number: A2_500 would read as
        // 2500. Without digits, or beyond the range of int, parsing fails and the label stays
        // empty.
        lbNameCount.Text = int.TryParse(string.Concat(name.Where(char.IsDigit)), out var count) ? count.ToNumberQuantityFormat() : "";
    }

    private void SendMetricShopBuy(ShopMappingData offer, AbsRewardLogic reward)
    {
        var row = ShopUtils.FirstReward(offer.Bundle, ConfigManager)!;
        // A fixed offer, or a random one that RandomKindOf can't name, is reported by the reward
        // type of its first row.
        var itemType = (offer.Bundle.IsRandom ? RandomKindOf(offer.ShopTabType, reward) : null) ?? $"{row.RewardType}";
        Metrics.ShopAndIap.SendShopBuy(
            Hero,
            ConfigManager,
            ShopType.Shop,
            $"{offer.ShopTabType}",
            $"{offer.ShopItemType}",
            itemType,
            row.GetVale(0),
            reward.Quantity()
        );
    }
}
