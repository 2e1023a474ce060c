using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>A gift for each day on which the player logs in.</summary>
public sealed class DailyLoginConfig : Config
{
    private const int DaysOfWeek = 7;

    [JsonInclude]
    private Dictionary<string, DailyLoginGift> item = [];
    private readonly List<DailyLoginGift> cache = [];
    private int numDailyLoginAllow,
        numWeekAllow;

    public void OnMapValue(string text)
    {
        cache.AddRange(item.Values);
        cache.Sort(CompareDailyLoginGift);
        numDailyLoginAllow = cache.Count;
        numWeekAllow = (cache.Count - 1) / DaysOfWeek;
    }

    /// <summary>By day, the first one first; shared by all callers.</summary>
    public List<DailyLoginGift> GetDailyLoginGifts() => cache;

    public int GetNumDailyLoginAllow() => numDailyLoginAllow;

    /// <summary>The last week, counted from 0.</summary>
    public int GetNumWeekAllow() => numWeekAllow;

    public static int CompareDailyLoginGift(DailyLoginGift a, DailyLoginGift b) => a.Day.CompareTo(b.Day);
}

/// <summary>The second reward replaces a companion or a hero whom the player already has.</summary>
public sealed class DailyLoginGift
{
    [JsonInclude]
    private int day,
        value,
        value2,
        quantity,
        quantity2;

    [JsonInclude]
    private string rewardType,
        rewardType2,
        rarity;

    [JsonInclude]
    private bool enableAds;

    /// <summary>From 1.</summary>
    public int Day => day;
    public ItemType ItemType => rewardType.ToItemType();
    public ItemType ItemType2 => rewardType2.ToItemType();
    public Rarity Rarity => rarity.ToRarity();
    public int Value => value;
    public int Value2 => value2;
    public int Quantity => quantity;
    public int Quantity2 => quantity2;

    /// <summary>Whether a video doubles it.</summary>
    public bool EnableAds => enableAds;
}
