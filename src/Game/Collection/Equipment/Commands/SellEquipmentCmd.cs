namespace Vitrail.Collection;

/// <summary>Sells a piece. The screens keep worn and locked pieces from getting here.</summary>
public sealed class SellEquipmentSignal : Signal<SellEquipmentParameter>;

/// <param name="UpdateUi">Announces the sale to the screens and plays its sound.</param>
/// <param name="ShowReward">Shows the reward popup.</param>
public sealed record SellEquipmentParameter(EquipmentCollectData EquipmentCollectData, bool UpdateUi, bool ShowReward);

public sealed class SellEquipmentCmd : AbsEquipmentCmd
{
    [Inject]
    private SellEquipmentParameter Parameter { get; set; }

    [Inject]
    private OnSellEquipmentSignal OnSellEquipmentSignal { get; set; }

    [Inject]
    private RemoveEquipmentSignal RemoveEquipmentSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        var piece = Parameter.EquipmentCollectData;
        if (!CheckOwned(piece))
            return;

        // The refund depends on the sub-stats, which are removed with the piece.
        var rewards = new AddRewardParameter(
            RewardUtils.Merge(EquipmentUtils.GetSellRewards(piece, Hero, ConfigManager)),
            () => { },
            Parameter.ShowReward,
            AddReason.SellEquipment
        );
        rewards.RemoveItemEmpty();
        RemoveEquipmentSignal.Dispatch(piece);
        AddRewardFromItemInfoSignal.Dispatch(rewards.SetShowType(ShowRewardType.AllItem));
        Metrics.Equipment.SendEquipmentSell(Hero, ConfigManager, piece.equipmentConfigId.equipmentType, piece.equipmentConfigId.rarity);
        if (!Parameter.UpdateUi)
            return;
        OnSellEquipmentSignal.Dispatch(piece);
        SoundManager.instance.PlaySfx(Sfx.SellEquipment);
    }
}
