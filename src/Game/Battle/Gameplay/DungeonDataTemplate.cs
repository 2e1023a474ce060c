namespace Vitrail.Battle;

/// <summary>What the loser of this battle may do to continue it beside his free revival.</summary>
public sealed class DungeonDataTemplate
{
    private const int MaximumNumberOfViewAds = 1;

    public bool EnableViewAds { get; set; }
    public int ViewCount { get; set; }

    /// <summary>Once in a battle a revival that is paid for leaves the hero's charge and his amulet's untouched.</summary>
    public bool CanSpareCharge { get; set; } = true;

    /// <summary>The next revival is that one.</summary>
    public bool IsChargeSpared { get; set; }

    /// <summary>A video continues a battle at most once.</summary>
    public bool ViewAdsAvailable => EnableViewAds && ViewCount < MaximumNumberOfViewAds;
}
