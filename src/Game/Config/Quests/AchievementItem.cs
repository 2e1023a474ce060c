using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>An achievement, a challenge or a quest: how often something has to happen, and what it is worth.</summary>
public class AchievementItem
{
    [JsonInclude]
    private int id,
        group,
        metricId,
        count,
        initialValue,
        rewardValue,
        rewardQuantity;

    [JsonInclude]
    private bool display,
        enable;

    [JsonInclude]
    private string name,
        desc,
        icon,
        rewardType = nameof(ItemType.Undefinied);

    [JsonInclude]
    private string cookie1,
        cookie2,
        cookie3,
        cookie4;

    [JsonInclude]
    private string value1,
        value2,
        value3,
        value4,
        value5;

    public int Id => id;

    /// <summary>Lists show one open item of each group. Icon and order come from it too.</summary>
    public int Group => group;

    /// <summary>Whether players see it and can claim it.</summary>
    public bool Display => display;

    /// <summary>Terms; the values fill the places in their texts.</summary>
    public string Name => name;
    public string Desc => desc;
    public string[] Values => [value1, value2, value3, value4, value5];

    /// <summary>The number of a <see cref="MetricName"/>.</summary>
    public int MetricId => metricId;
    public string? Cookie2 => cookie2;
    public string? Cookie3 => cookie3;

    public int Count => count;
    public int InitialValue => initialValue;
    public ItemType RewardType => rewardType.ToItemType();
    public int RewardValue => rewardValue;
    public int RewardQuantity => rewardQuantity;
    public string Icon => icon;
    public bool Enable => enable;
    public int[] PropertyIds { get; private set; } = [];
    public AchievementConfig.PropertyItem[] PropertyItems { get; private set; } = [];

    /// <summary>What the metric's cookies have to be, each beside the name of its column.</summary>
    public Cookie[] RequiredCookies()
    {
        var required = new List<Cookie>();
        var names = GenericCookiesMatcher.cookieNamesByMetricName[metricId];
        string?[] texts = [cookie1, cookie2, cookie3, cookie4];
        for (var i = 0; i < Math.Min(names.Length, texts.Length); i++)
            if (!string.IsNullOrEmpty(texts[i]))
                required.Add(new(names[i], texts[i]!));
        return [.. required];
    }

    public static int Compare(AchievementItem a, AchievementItem b) => a.id.CompareTo(b.id);

    internal AchievementConfig.PropertyItem BuildProperty()
    {
        var property = new AchievementConfig.PropertyItem
        {
            id = id,
            cookies = RequiredCookies(),
            activationValue = count,
            initValue = initialValue,
            metricId = metricId,
        };
        PropertyIds = [id];
        PropertyItems = [property];
        return property;
    }
}
