namespace Vitrail.Collection;

public sealed class ShowAutoEquipEquipmentPopupSignal : Signal<AbsAutoEquipEquipmentParameter>;

/// <summary>A proposal of pieces to wear, with the total stats without and with it.</summary>
public abstract class AbsAutoEquipEquipmentParameter : AbsShowPopupParameter
{
    public abstract CharacterStats StatBefore { get; }
    public abstract CharacterStats StatAfter { get; }

    public abstract void Equip(InjectionBinder binder);

    public abstract List<EquipmentCollectData> GetEquipmentCollectDatas();
}

public sealed class ShowAutoEquipEquipmentPopupCmd : AbsShowPopupCmd<AutoEquipEquipmentPopup, AbsAutoEquipEquipmentParameter>
{
    protected override string GetAssetPath() => AssetPaths.AUTO_EQUIP_EQUIPMENT_POPUP;
}
