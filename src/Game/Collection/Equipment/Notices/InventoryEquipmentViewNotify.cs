namespace Vitrail.Collection;

/// <summary>The red dot of a slot: lit while the worn piece can be enhanced, evolved or ascended with what the hero has.</summary>
public sealed class InventoryEquipmentViewNotify : AbsIconNotify
{
    public EquipmentType equipmentType { get; init; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentType type) =>
        EquipmentUtils.GetEquippedEquipment(hero, type) is { } piece
        && (
            EquipmentUtils.IsCanEnhance(piece, configManager) && EquipmentButtonUpgradeNotify.Check(hero, configManager, piece)
            || EquipmentButtonEvolveNotify.Check(hero, configManager, piece)
            || EquipmentUtils.IsCanAscend(piece, hero, configManager) && EquipmentButtonAscendNotify.Check(hero, configManager, piece)
        );

    protected override void OnCreated()
    {
        SetIconNotify(Get<ItemCell>()!.sp_notify);
        base.OnCreated();
    }

    protected override bool IsNotify() => Check(Hero, ConfigManager, equipmentType);
}
