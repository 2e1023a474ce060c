namespace Vitrail.Collection;

/// <summary>Accepts the costumes that a tab's grid lists; the tab of sets has no grid.</summary>
public sealed class GetCostumeByTypeRule(CostumeTabType tab) : IGetCollectDataRule
{
    public bool IsSuitableConditions(ICollectData item) =>
        item is CostumeCollectData costume
        && (tab == CostumeTabType.All || tab == CostumeUtils.ConvertToCostumeTabType(costume.CostumeType));
}
