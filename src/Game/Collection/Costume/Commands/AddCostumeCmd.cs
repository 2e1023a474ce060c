/*
 * Puts one costume into the hero's inventory and reports it to the metrics, together with the
 * reason that the sender gave.
 */
namespace Vitrail.Collection;

/// <summary>The sender must request a save.</summary>
public sealed class AddCostumeSignal : Signal<CostumeConfigId, AddReason>;

public sealed class AddCostumeCmd : Command
{
    [Inject]
    private CostumeConfigId CostumeConfigId { get; set; }

    [Inject]
    private AddReason Source { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute()
    {
        // AddCostume returns the new entry, whose CollectId the report below needs; the request
        // holds only the type and the visual id.
        var costume = Hero.inventoryData.AddCostume(CostumeConfigId);
        InjectionBinder.GetInstance<Metrics>().Coreloop.SendAddCostume(Hero, costume.CostumeType, costume.CollectId, Source);
    }
}
