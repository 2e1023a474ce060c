/*
 * Binds the signal for a new costume to the command that puts it into the hero's inventory. The
 * command works on injected values and only changes the inventory data.
 */
namespace Vitrail.Collection;

/// <summary>The sender must request a save.</summary>
public sealed class AddCostumeSignal : Signal<CostumeConfigId, AddReason>;

public sealed class AddCostumeCmd : Command
{
    [Inject]
    private CostumeConfigId CostumeConfigId { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute() => Hero.inventoryData.AddCostume(CostumeConfigId);
}

/// <summary>
/// Without this binding, dispatching the signal would not run the command.
/// </summary>
public sealed class CostumeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        commandBinder.Bind<AddCostumeSignal, AddCostumeCmd>();
}
