namespace Vitrail.Collection;

/// <summary>The selected piece of the inventory. It has no mask, so the player can go from piece to piece.</summary>
public sealed class EquipmentComparePopup : AbsPopup<EquipmentCompareParameter>
{
    [Child]
    private readonly EquipmentInfoView infoView;

    private EquipmentCollectData? piece;

    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override bool EnableBack => true;

    public override void ExecuteBack() => Hide();

    public void OnEquipEquipment()
    {
        if (Owner.Active)
            Hide(Owner);
    }

    /// <summary>Follows an enhancement or an evolution.</summary>
    public void OnEnhanceEquipment(EquipmentCollectData improved)
    {
        UpdateStatus();
        if (improved.collectId == piece?.collectId)
            infoView.equipmentStatView.EnhanceSuccess();
    }

    /// <summary>Shows the piece as it is now, or closes if it is gone.</summary>
    public void UpdateStatus()
    {
        if (piece != null && Hero.inventoryData.Contains(piece))
            infoView.Show(piece, new(EquipmentInfoContext.CharacterEquip));
        else
            Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        infoView.ListenOnClose(Hide);
    }

    protected override void OnShowPopup(EquipmentCompareParameter parameter)
    {
        piece = parameter.RightData ?? parameter.LeftData;
        UpdateStatus();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        piece = null;
    }
}
