namespace Vitrail.Backend;

/// <summary>One festival's name, pictures and prizes.</summary>
public sealed record FestivalTheme
{
    /// <summary>A key of <see cref="Announcement.All"/>, which gives the name, the description and the banner.</summary>
    public string Id { get; init; } = "";

    /// <summary>A name in Pictures/Textures/BG.</summary>
    public string Background { get; init; } = "";

    /// <summary>A folder in Pictures with the skins of <see cref="EVENT_ASSET_LAYOUT_ID"/>.</summary>
    public string Atlas { get; init; } = "";

    /// <summary>A name in Pictures/AtlasElement, as the next two.</summary>
    public string TokenIcon { get; init; } = "";
    public string SpinIcon { get; init; } = "";
    public string PointIcon { get; init; } = "";
    public RecurringEventRewardData[] Featured { get; init; } = [];
    public PreviewRewardData Preview { get; init; } = new();
    public FestivalQuest[] Quests { get; init; } = [];

    /// <summary>The lists that came before, oldest first. No new round begins with these. A round that did keeps its own.</summary>
    public FestivalQuest[][] FormerQuests { get; init; } = [];
    public RecurringEventChestItemData[] PointChests { get; init; } = [];
    public FestivalSlot[] Slots { get; init; } = [];
    public RecurringEventChestItemData[] SpinChests { get; init; } = [];

    /// <summary>The names are text keys.</summary>
    public RecurringEventShopItemServerData[] Shop { get; init; } = [];
}

/// <summary>Counts from the hero's first visit, and can be claimed from its day on.</summary>
/// <param name="Metric">The name of a <see cref="MetricName"/>.</param>
public sealed record FestivalQuest(int Day, string Metric, int Goal, RecurringEventRewardData[] Rewards, bool ForVideo = false);

/// <param name="Tier">A <see cref="RewardSpinTier"/>.</param>
/// <param name="Weight">Its chance against the other slots.</param>
/// <param name="Instead">Takes the place of a companion that the hero owns.</param>
public sealed record FestivalSlot(int Tier, int Weight, RecurringEventRewardData Reward, RecurringEventRewardData? Instead = null);
