using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Something that is paid in one of several ways.</summary>
public interface IShopItemBuyType
{
    ShopItemType ShopType { get; }
}

/// <summary>A bundle on offer. Popups take it as it is.</summary>
public class BundleProductInfo : AbsShowPopupParameter, IShopItemBuyType
{
    [JsonInclude]
    private int id,
        vfxId,
        extraValue,
        sale,
        limit,
        fakeSale;

    [JsonInclude]
    private string localizationNamePack,
        cookie,
        localizationDescPack,
        iconReward,
        buttonIconInScene,
        sku,
        buyType;

    [JsonInclude]
    private bool bestTag,
        extraTag,
        shopFilter,
        isRandom;

    [JsonInclude]
    private double realPrice;

    [JsonInclude]
    private string bgSprite;

    public int Id => id;

    /// <summary>The effect of its popup, counted from 1.</summary>
    public int VFXId => vfxId;

    /// <summary>A term; shops show the digits in it as the amount and look up the rest.</summary>
    public string LocalizationNamePack => localizationNamePack;

    /// <summary>Fills the place in the name's text.</summary>
    public string Cookie => cookie;
    public bool BestTag => bestTag;
    public bool ExtraTag => extraTag;

    /// <summary>Per cent, shown beside the extra tag.</summary>
    public int ExtraValue => extraValue;
    public string LocalizationDescPack => localizationDescPack;
    public string IconName => iconReward;

    /// <summary>The icon of the lobby's button.</summary>
    public string ButtonIconName => buttonIconInScene;
    public string Sku => Configuration.Sku.GetFinalSku(sku);

    /// <summary>In the currency that the bundle is paid in.</summary>
    public double Price => realPrice;
    public ShopItemType ShopType => buyType.Parse<ShopItemType>();

    /// <summary>Whether the tabs of the shop list it.</summary>
    public bool ShopFilter => shopFilter;

    /// <summary>Per cent on top.</summary>
    public int Sale => sale;
    public string BgSprite => bgSprite;

    /// <summary>Purchases of one hero; -1 for any number.</summary>
    public int Limit => limit;

    /// <summary>Per cent by which the price is shown as lowered.</summary>
    public int FakeSale => fakeSale;

    /// <summary>Whether chance decides what is inside.</summary>
    public bool IsRandom => isRandom;

    public void SetBGSprite(string name) => bgSprite = name;
}

/// <summary>An announcement among the offers of the lobby.</summary>
public sealed class AnnouncementBundleProductInfo(QuickPathName featureName, string cookie) : BundleProductInfo
{
    /// <summary>Where it leads.</summary>
    public QuickPathName featureName = featureName;

    /// <summary>The announcement's key.</summary>
    public string cookie = cookie;

    /// <summary>A text key.</summary>
    public string Title { get; init; } = "";
}
