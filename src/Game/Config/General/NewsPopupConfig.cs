namespace Vitrail.Configuration;

/// <summary>What the news show on each day of a week.</summary>
public sealed class NewsPopupConfig : Config
{
    public Dictionary<string, NewsProductInfo> news = [];

    public void OnMapValue(string text) { }

    /// <summary>Days count from 1.</summary>
    public NewsProductInfo? GetNewsInfo(int day) => news.Values.FirstOrDefault(info => info.Id == day);

    /// <summary>Pages that have no number of their own count as the first.</summary>
    public List<NewsPopupTabType> GetListTab(int day)
    {
        if (GetNewsInfo(day) is { } info)
            return [.. info.OrderValue.Select(page => Enum.TryParse<NewsPopupTabType>(page, out var tab) ? tab : NewsPopupTabType.Blood)];
        Log.Error("config null!");
        return [];
    }
}
