/*
 * Puts a new piece into a hero's inventory and then records it in the global data and the
 * analytics. The signal carries the parameter and the reason, which the command receives by
 * injection. The inventory creates the piece from its config id, and all later steps work on that
 * one object.
 */
namespace Vitrail.Collection;

public sealed class AddEquipmentSignal : Signal<AddEquipmentParameter, AddReason>;

/// <param name="afterAddToInventory">Gets the new piece.</param>
public sealed class AddEquipmentParameter(
    MainCharacterData hero,
    EquipmentConfigId equipmentConfigId,
    Action<EquipmentCollectData>? afterAddToInventory = null
)
{
    public MainCharacterData MainCharacterData { get; } = hero;
    public EquipmentConfigId EquipmentConfigId { get; } = equipmentConfigId;
    public Action<EquipmentCollectData>? afterAddToInventory { get; } = afterAddToInventory;
}

public sealed class AddEquipmentCmd : Command
{
    [Inject]
    private AddEquipmentParameter Parameter { get; set; }

    [Inject]
    private AddReason Source { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    public override void Execute()
    {
        var piece = Parameter.MainCharacterData.inventoryData.AddEquipment(Parameter.EquipmentConfigId);
        // Runs before ObtainEquipment and ValidSubStats, so the callback must not count on what
        // those two do to the piece or the global data.
        Parameter.afterAddToInventory?.Invoke(piece);
        GlobalData.ObtainEquipment(piece);
        SubStatsUtils.ValidSubStats(piece, Hero, ConfigManager);
        var analytics = InjectionBinder.GetInstance<Metrics>().Coreloop;
        // Comes last, so an exception in an earlier step leaves the gain unreported.
        analytics.SendAddEquipment(Hero, piece.equipmentConfigId, Source);
        analytics.AddEarnEquipment(Hero, piece.equipmentConfigId, Source);
    }
}
