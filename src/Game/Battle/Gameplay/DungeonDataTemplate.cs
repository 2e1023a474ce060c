namespace Vitrail.Battle;

/// <summary>Whether the loser of this battle may continue by watching a video: at most once.</summary>
public sealed class DungeonDataTemplate
{
    private const int MaximumNumberOfViewAds = 1;

    public bool EnableViewAds { get; set; }
    public int ViewCount { get; set; }

    public bool ViewAdsAvailable => EnableViewAds && ViewCount < MaximumNumberOfViewAds;
}
