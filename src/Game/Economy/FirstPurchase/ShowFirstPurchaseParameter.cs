namespace Vitrail.Economy;

// NotBuilt.Yet(): Revere and OnClose.
public sealed class ShowFirstPurchaseParameter(PackCategory category, ShowFirstPurchaseParameter.Source source) : AbsShowPopupParameter
{
    public enum Source
    {
        MainScene = 0,
        Shop = 1,
    }

    public PackCategory PackCategory { get; } = category;
    public Source SourceOfOpen { get; } = source;

    /// <summary>The bundle to open at; null for the first.</summary>
    public int? BundleId { get; init; }
}
