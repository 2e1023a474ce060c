namespace Vitrail.Economy;

/// <summary>The vendor's stock for one hero. Times are seconds since 1970.</summary>
public sealed class ShopVendorData
{
    public List<ShopVendorItemData> itemDatas = [];

    /// <summary>When the period of this stock began.</summary>
    public int lastTimeAppearInSeconds;

    /// <summary>Early refreshes since the last change of day.</summary>
    public int refreshCount;
    public int lastTimeAppearFreeTokenInSeconds;

    public void UpdateListItem(List<ShopVendorItemData> items, int startTime)
    {
        itemDatas = items;
        lastTimeAppearInSeconds = startTime;
    }

    public void Refresh() => refreshCount++;

    public void ResetRefreshCount() => refreshCount = 0;

    public void UpdateFreeTokenTimer(int seconds) => lastTimeAppearFreeTokenInSeconds = seconds;
}
