namespace Vitrail.Collection;

/// <summary>The selected piece of the inventory. It has no mask, so the player can go from piece to piece.</summary>
public sealed class EquipmentComparePopup : AbsPopup<EquipmentCompareParameter>
{
    [Child]
    private readonly EquipmentInfoView infoView;

    [Inject]
    private MainCharacterData Hero { get; set; }

    /// <summary>Null while it is closed.</summary>
    public EquipmentCollectData? Piece { get; private set; }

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
        if (improved.collectId == Piece?.collectId)
            infoView.equipmentStatView.EnhanceSuccess();
    }

    /// <summary>Shows the piece as it is now, or closes if it is gone.</summary>
    public void UpdateStatus()
    {
        if (Piece != null && Hero.inventoryData.Contains(Piece))
            infoView.Show(Piece, new(EquipmentInfoContext.CharacterEquip));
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
        Piece = parameter.RightData ?? parameter.LeftData;
        UpdateStatus();
        infoView.FocusMainButton();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        Piece = null;
    }
}
