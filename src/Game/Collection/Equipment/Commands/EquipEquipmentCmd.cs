/*
 * Puts the piece on the hero, announces it, reports the hero's stats and plays a sound chosen by
 * the category of the piece.
 */
namespace Vitrail.Collection;

/// <summary>Wears a piece; see <see cref="EquipmentUtils.Wear"/>.</summary>
public sealed class EquipEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class EquipEquipmentCmd : AbsPieceCmd
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    protected override void Process()
    {
        var type = Piece.equipmentConfigId.equipmentType;
        EquipmentUtils.Wear(Piece, Hero);
        // Tested after Wear, so it reads the slots as they are now: the metric is sent only if
        // this piece ended up as the sub-weapon beside a main weapon.
        if (EquipmentUtils.GetSubWeapon(Hero) == Piece && EquipmentUtils.GetMainWeapon(Hero) is { } main)
            Metrics.Coreloop.SendEquip2Weapon(Hero, StyleOf(main), StyleOf(Piece));
        OnEquipEquipmentSignal.Dispatch(Piece);
        ReportHeroStats();
        if (SoundOf(type) is { } sound)
            SoundManager.instance.PlaySfx(sound, checkInterrupt: true);
    }

    private int StyleOf(EquipmentCollectData weapon) =>
        EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, Hero.CharacterId(), ConfigManager);

    /// <summary>
    /// Null means silence: a category other than these three has no equip sound, and Process then
    /// plays nothing.
    /// </summary>
    private static Sfx? SoundOf(EquipmentType type) =>
        type.ToEquipmentCategory() switch
        {
            EquipmentCategory.Weapon => Sfx.EquipWeapon,
            EquipmentCategory.Armor => Sfx.EquipArmor,
            EquipmentCategory.Accessory => Sfx.EquipAccessory,
            _ => null,
        };
}
