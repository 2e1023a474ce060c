namespace Vitrail.Collection;

/// <summary>How a stat view shows the stats of a piece.</summary>
public sealed record StatInfoParameter(
    EquipmentInfoContext Context,
    bool IsHighlightMainStat = false,
    bool IsHighlightLastBonusStat = false
);
