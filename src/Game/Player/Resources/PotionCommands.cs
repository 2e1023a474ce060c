/*
 * Lets the rest of the game change the current hero's potions by signal. PotionBindingConfig ties
 * four signals to commands, which receive the signal's values by injection and pass them to
 * PotionData, where the rules for stocks and slots are kept. Equipping and removing then dispatch
 * a success signal, so that listeners find the slots already changed.
 */
namespace Vitrail.Player;

/// <summary>The sender must request a save.</summary>
public sealed class AddPotionSignal : Signal<PotionConfigId, int, AddReason>;

/// <summary>
/// Has the three values that CheckAndConsumeResourcesCmd requires of a stock's signal. The command
/// uses the potion and the count; it does not read the reason.
/// </summary>
public sealed class ConsumePotionSignal : Signal<PotionConfigId, int, ConsumeReason>;

/// <summary>Takes a potion into battle.</summary>
public sealed class EquipPotionSignal : Signal<PotionConfigId>;

/// <summary>Leaves the potion of a kind at home.</summary>
public sealed class RemovePotionSignal : Signal<PotionType>;

/// <summary>The equipped potions have changed, as with the next.</summary>
public sealed class OnAddPotionSuccessSignal : Signal;

public sealed class OnRemovePotionSuccessSignal : Signal;

public sealed class AddPotionCmd : Command
{
    [Inject]
    private PotionConfigId Potion { get; set; }

    [Inject]
    private int Count { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    /// <summary>
    /// Can also change the equipped potions, because PotionData puts the added potion into the slot
    /// of its kind if that is empty.
    /// </summary>
    public override void Execute() => MainCharacterData.potionData.AddPotion(Potion, Count);
}

public sealed class ConsumePotionCmd : Command
{
    [Inject]
    private PotionConfigId Potion { get; set; }

    [Inject]
    private int Count { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    /// <summary>
    /// PotionData takes the full count or, if the stock is too small, logs an error and takes
    /// nothing. The save follows in both cases.
    /// </summary>
    public override void Execute()
    {
        MainCharacterData.potionData.ConsumePotion(Potion, Count);
        SaveAndLoadController.Save();
    }
}

public sealed class EquipPotionCmd : Command
{
    [Inject]
    private PotionConfigId Potion { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private OnAddPotionSuccessSignal OnAddPotionSuccessSignal { get; set; }

    public override void Execute()
    {
        // The number of the kind is the index of its slot, so a health potion replaces the
        // equipped health potion and leaves the other kind alone.
        MainCharacterData.potionData.SetPotionEquip((int)Potion.potionType, Potion);
        OnAddPotionSuccessSignal.Dispatch();
    }
}

public sealed class RemovePotionCmd : Command
{
    [Inject]
    private PotionType PotionType { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private OnRemovePotionSuccessSignal OnRemovePotionSuccessSignal { get; set; }

    public override void Execute()
    {
        // Null empties the slot; the stock of the potion stays as it is.
        MainCharacterData.potionData.SetPotionEquip((int)PotionType, null);
        OnRemovePotionSuccessSignal.Dispatch();
    }
}

public sealed class PotionBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // These two have no command. As singletons they are one shared instance, so listeners hear
        // what the commands dispatch.
        injectionBinder.BindSingleton<OnAddPotionSuccessSignal>();
        injectionBinder.BindSingleton<OnRemovePotionSuccessSignal>();
        commandBinder.Bind<AddPotionSignal, AddPotionCmd>();
        commandBinder.Bind<ConsumePotionSignal, ConsumePotionCmd>();
        commandBinder.Bind<EquipPotionSignal, EquipPotionCmd>();
        commandBinder.Bind<RemovePotionSignal, RemovePotionCmd>();
    }
}
