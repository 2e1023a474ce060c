/*
 * Finds the merges of equal pieces and either previews or performs them. Execute sorts the pieces
 * into two lists, those used up and those kept, works out the stacked refunds and then branches on
 * ForceInvoke: a preview goes to the parameter's callback, a real merge to Merge. The helper
 * methods read both lists, so the lists must be complete before the refunds are collected. The
 * refunds in turn must be collected before a rarity is raised or a piece is removed.
 */
namespace Vitrail.Collection;

/// <summary>Turns every three equal pieces into one of the next rarity.</summary>
public sealed class MergeEquipmentSignal : Signal<MergeEquipmentParameter>;

/// <param name="ReturnCollectionCallback">Receives the preview: the refunds, then the resulting pieces.</param>
/// <param name="ForceInvoke">True merges; false changes nothing and only delivers the preview.</param>
public sealed record MergeEquipmentParameter(Action<List<AbsRewardLogic>> ReturnCollectionCallback, bool ForceInvoke)
{
    /// <summary>Filled by a preview with the pieces that the merge would use up.</summary>
    public List<EquipmentCollectData> UsedUp { get; init; } = [];
}

public sealed class MergeEquipmentCmd : AbsEquipmentCmd
{
    /// <summary>
    /// Holds the kept piece of each merge, which goes up one rarity; the list below holds the
    /// pieces that are used up.
    /// </summary>
    private readonly List<EquipmentCollectData> upgradeCollectDatas = [];
    private readonly List<EquipmentCollectData> removeCollectDatas = [];

    [Inject]
    private MergeEquipmentParameter Parameter { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private OnMergeEquipmentSignal OnMergeEquipmentSignal { get; set; }

    [Inject]
    private RemoveEquipmentSignal RemoveEquipmentSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        foreach (var merge in EquipmentUtils.FindMerges(Hero, ConfigManager))
        {
            removeCollectDatas.AddRange(merge.UsedUp);
            upgradeCollectDatas.Add(merge.Kept);
        }
        // CollectRefunds is lazy, and Stack runs through it here, while the pieces still have
        // their old rarity and sub-stats. Enumerated after the merge, it would see changed pieces.
        var refunds = Stack(CollectRefunds());
        if (Parameter.ForceInvoke)
        {
            Merge(refunds);
            return;
        }
        Parameter.UsedUp.AddRange(removeCollectDatas);
        // Only the preview adds the bonus here; Merge passes the refunds on without it.
        refunds.ForEach(AddBonus);
        Parameter.ReturnCollectionCallback([.. refunds, .. upgradeCollectDatas.Select(PreviewOf)]);
    }

    /// <summary>
    /// Describes the result as a new reward of the next rarity, so a preview leaves the kept piece
    /// untouched.
    /// </summary>
    private static EquipmentRewardLogic PreviewOf(EquipmentCollectData piece)
    {
        var id = piece.equipmentConfigId;
        return new(new(id.equipmentType, id.rarity.Increase(), id.visualId));
    }

    /// <summary>
    /// Folds rewards of the same kind into one entry, in order of first appearance, and drops those
    /// with no quantity. Blood rewards of 100, 0 and 50 become a single one of 150. The first
    /// reward of a kind is itself increased, so the input should not be used again.
    /// </summary>
    private static List<AbsRewardLogic> Stack(IEnumerable<AbsRewardLogic> rewards)
    {
        var stacked = new List<AbsRewardLogic>();
        foreach (var reward in rewards.Where(reward => reward.Quantity() > 0))
        {
            if (stacked.Find(reward.IsSameInfo) is { } same)
                same.IncreaseQuantity(reward.Quantity());
            else
                stacked.Add(reward);
        }
        return stacked;
    }

    /// <summary>The kept pieces give their catalysts back too, because their sub-stats are drawn anew.</summary>
    private IEnumerable<AbsRewardLogic> CollectRefunds()
    {
        // Only the used-up pieces return Blood and materials here. For the kept ones, RaiseRarity
        // stores the refund on the piece instead.
        foreach (var piece in removeCollectDatas)
        {
            yield return new BloodRewardLogic(EquipmentUtils.GetRefund(piece, Hero.CharacterId(), ConfigManager).blood);
            foreach (var material in EquipmentUtils.ReturnMaterialEquipment(piece, ConfigManager))
                yield return material;
        }
        foreach (var piece in removeCollectDatas.Concat(upgradeCollectDatas))
            yield return EquipmentUtils.ReturnCatalystSell(piece, Hero, ConfigManager, returnBaseCatalyst: false);
    }

    /// <summary>Worn pieces that take part have lost their bonuses before the refunds are paid.</summary>
    private void AddBonus(AbsRewardLogic refund) =>
        refund.IncreaseQuantity(
            RewardUtils.GetEquipmentBonus(
                refund,
                AddReason.Merge,
                Hero,
                ConfigManager,
                lost: [.. removeCollectDatas, .. upgradeCollectDatas]
            )
        );

    private void Merge(List<AbsRewardLogic> refunds)
    {
        if (upgradeCollectDatas.Count == 0)
            Tell(EquipmentUtils.NothingToMerge);
        // Worked out before the removal below, which takes the pieces out of the hero's slots, so
        // that GetMainWeapon can still find a used-up main weapon.
        var shouldRefreshView = removeCollectDatas.Exists(piece =>
            piece.equipmentConfigId.equipmentType == EquipmentType.Wing || piece == EquipmentUtils.GetMainWeapon(Hero)
        );
        // Comes first so that ObtainEquipment receives the pieces at their new rarity.
        upgradeCollectDatas.ForEach(RaiseRarity);
        upgradeCollectDatas.ForEach(GlobalData.ObtainEquipment);
        removeCollectDatas.ForEach(RemoveEquipmentSignal.Dispatch);
        // Stack has dropped empty refunds, so there may be nothing to pay, and then no reward is
        // requested.
        if (refunds.Count > 0)
            AddRewardFromItemInfoSignal.Dispatch(
                new AddRewardParameter(refunds, () => { }, showPopup: true, AddReason.Merge).SetShowType(ShowRewardType.AllItem)
            );
        foreach (var piece in upgradeCollectDatas)
            AchievementLogic?.UpdateMetric(MetricName.MERGE_EQUIPMENT, 1, CookiesOf(piece.equipmentConfigId));
        OnMergeEquipmentSignal.Dispatch(shouldRefreshView);
        SendMetrics();
    }

    private void RaiseRarity(EquipmentCollectData piece)
    {
        var id = piece.equipmentConfigId;
        // The levels were paid for at the old rarity.
        piece.refund = EquipmentUtils.GetRefund(piece, Hero.CharacterId(), ConfigManager);
        id.IncreaseRarity();
        // The rarity has already been raised, so the loop includes the slot of the rarity just
        // gained. If the new rarity is Uncommon, there is one pass. Rarities without a slot are
        // skipped.
        for (var rarity = Rarity.Uncommon; rarity <= id.rarity; rarity++)
            if (Hero.inventoryData.GetSubStat(piece, rarity) is { } slot)
                SubStatsUtils.AddRandomSubStat(slot, id.visualId, ConfigManager);
    }

    private void SendMetrics()
    {
        var raised = upgradeCollectDatas.ConvertAll(piece => piece.equipmentConfigId);
        // The type with the most merged pieces; on a tie, MaxBy returns the first one in the order
        // of the enum values.
        var type = Enum.GetValues<EquipmentType>().MaxBy(type => raised.Count(id => id.equipmentType == type));
        // The default keeps Max from throwing on an empty list.
        var rarity = raised.Select(id => id.rarity).DefaultIfEmpty(Rarity.Common).Max();
        Metrics.Equipment.SendEquipmentMerge(Hero, ConfigManager, type, rarity, raised.Count);
    }
}
