namespace Vitrail.Battle;

/// <summary>Whether the loser of this battle may pay to continue it, or watch a video: at most once, and only without a free revival.</summary>
public sealed class DungeonDataTemplate
{
    private const int MaximumNumberOfViewAds = 1;

    public bool EnableViewAds { get; set; }
    public int ViewCount { get; set; }

    public bool ViewAdsAvailable => EnableViewAds && ViewCount < MaximumNumberOfViewAds;
}
