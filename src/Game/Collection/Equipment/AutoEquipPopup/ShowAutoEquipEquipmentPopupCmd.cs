namespace Vitrail.Collection;

public sealed class ShowAutoEquipEquipmentPopupSignal : Signal<AbsAutoEquipEquipmentParameter>;

/// <summary>A proposal of pieces to wear, with the total stats without and with it.</summary>
public abstract class AbsAutoEquipEquipmentParameter : AbsShowPopupParameter
{
    /// <summary>As the hero's sheet shows them.</summary>
    public abstract (float Atk, float Def, float Hp) StatBefore { get; }
    public abstract (float Atk, float Def, float Hp) StatAfter { get; }

    /// <summary>The hero already wears all pieces in their places.</summary>
    public abstract bool ChangesNothing { get; }

    /// <summary>The names of the skills that would go from slots with fewer skills afterwards.</summary>
    public abstract string[] LostSkills { get; }

    public abstract void Equip(InjectionBinder binder);

    public abstract List<EquipmentCollectData> GetEquipmentCollectDatas();
}

public sealed class ShowAutoEquipEquipmentPopupCmd : AbsShowPopupCmd<AutoEquipEquipmentPopup, AbsAutoEquipEquipmentParameter>
{
    protected override string GetAssetPath() => AssetPaths.AUTO_EQUIP_EQUIPMENT_POPUP;
}
