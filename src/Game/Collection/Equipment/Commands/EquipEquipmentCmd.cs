namespace Vitrail.Collection;

/// <summary>Wears a piece. A weapon becomes the sub-weapon if a main weapon is worn and the second slot is free.</summary>
public sealed class EquipEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class EquipEquipmentCmd : AbsPieceCmd
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    protected override void Process()
    {
        var type = Piece.equipmentConfigId.equipmentType;
        if (type == EquipmentType.Weapon && EquipmentUtils.GetMainWeapon(Hero) != null && EquipmentUtils.GetSubWeapon(Hero) == null)
            EquipSubWeapon();
        else
            Hero.pvePresetData.EquipEquipment(Piece);
        OnEquipEquipmentSignal.Dispatch(Piece);
        SaveAndLoadController.Save();
        ReportHeroStats();
        if (SoundOf(type) is { } sound)
            SoundManager.instance.PlaySfx(sound, checkInterrupt: true);
    }

    private void EquipSubWeapon()
    {
        Hero.pvePresetData.EquipSubWeapon(Piece);
        if (EquipmentUtils.GetMainWeapon(Hero) is { } main && main != Piece)
            Metrics.Coreloop.SendEquip2Weapon(Hero, StyleOf(main), StyleOf(Piece));
    }

    private int StyleOf(EquipmentCollectData weapon) =>
        EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, Hero.CharacterId(), ConfigManager);

    private static Sfx? SoundOf(EquipmentType type) =>
        type.ToEquipmentCategory() switch
        {
            EquipmentCategory.Weapon => Sfx.EquipWeapon,
            EquipmentCategory.Armor => Sfx.EquipArmor,
            EquipmentCategory.Accessory => Sfx.EquipAccessory,
            _ => null,
        };
}
