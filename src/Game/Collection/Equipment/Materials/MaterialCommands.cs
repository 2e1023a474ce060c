/*
 * Adds and consumes the hero's essences, catalysts and fragments. Each add or consume signal
 * carries an id, an amount and a reason, the same types that MaterialCmd injects as Id, Quantity
 * and Source. Its Execute fixes the order for all six commands, which supply only Change and
 * Report. Five of them fetch the one stack that belongs to the id, whereas consuming fragments is
 * left to the inventory, since it may draw on several stacks.
 */
namespace Vitrail.Collection;

public sealed class AddEquipmentEssenceSignal : Signal<EquipmentEssenceId, int, AddReason>;

public sealed class AddEquipmentCatalystSignal : Signal<EquipmentCatalystId, int, AddReason>;

public sealed class AddEquipmentFragmentSignal : Signal<EquipmentFragmentID, int, AddReason>;

public sealed class ConsumeEquipmentEssenceSignal : Signal<EquipmentEssenceId, int, ConsumeReason>;

public sealed class ConsumeEquipmentCatalystSignal : Signal<EquipmentCatalystId, int, ConsumeReason>;

/// <summary>Takes from the named fragments first, then from all others of the group.</summary>
public sealed class ConsumeEquipmentFragmentSignal : Signal<EquipmentFragmentID, int, ConsumeReason>;

/// <summary>For screens that show how much there is, as the next two.</summary>
public sealed class OnChangeEquipmentEssenceQuantitySignal : Signal;

public sealed class OnChangeEquipmentCatalystQuantitySignal : Signal;

public sealed class OnChangeEquipmentFragmentQuantitySignal : Signal;

/// <summary>Changes a stack of the hero in play, tells the screens, asks for a save and reports the change.</summary>
public abstract class MaterialCmd<TId, TReason, TChanged> : HeroCmd
    where TChanged : Signal
{
    [Inject]
    protected TId Id { get; private set; }

    [Inject]
    protected int Quantity { get; private set; }

    [Inject]
    protected TReason Source { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    /// <summary>
    /// The type argument selects which of the three quantity signals goes out, so a screen can
    /// listen for the one kind it shows.
    /// </summary>
    [Inject]
    private TChanged Changed { get; set; }

    public override void Execute()
    {
        // Has to come first: listeners then read the new amount, and the save contains it. If it
        // throws, nothing is announced, saved or reported.
        Change(Hero.inventoryData);
        Changed.Dispatch();
        SaveAndLoadController.Save();
        // Runs after the change, so the metrics calls receive a hero whose stacks already have the
        // new amounts.
        Report();
    }

    /// <summary>
    /// Applies Quantity to the given inventory and nothing more; the notice and the save follow in
    /// Execute.
    /// </summary>
    protected abstract void Change(InventoryData inventory);

    protected abstract void Report();
}

public sealed class AddEquipmentEssenceCmd : MaterialCmd<EquipmentEssenceId, AddReason, OnChangeEquipmentEssenceQuantitySignal>
{
    protected override void Change(InventoryData inventory) => inventory.GetEquipmentEssenceCollectData(Id).Add(Quantity, Source);

    /// <summary>
    /// Sends the essence type along, which the catalyst's report does not.
    /// </summary>
    protected override void Report() => Metrics.Resource.SendEssenceIn(Hero, ConfigManager, Source, Quantity, Id.essenceType);
}

public sealed class AddEquipmentCatalystCmd : MaterialCmd<EquipmentCatalystId, AddReason, OnChangeEquipmentCatalystQuantitySignal>
{
    protected override void Change(InventoryData inventory) => inventory.GetEquipmentCatalystCollectData(Id).Add(Quantity, Source);

    protected override void Report() => Metrics.Resource.SendCatalystIn(Hero, ConfigManager, Source, Quantity);
}

public sealed class AddEquipmentFragmentCmd : MaterialCmd<EquipmentFragmentID, AddReason, OnChangeEquipmentFragmentQuantitySignal>
{
    protected override void Change(InventoryData inventory) => inventory.GetEquipmentFragmentCollectData(Id).Add(Quantity, Source);

    /// <summary>
    /// Fragments are reported by equipment type, without rarity or visual id, and under Coreloop
    /// rather than Resource.
    /// </summary>
    protected override void Report() => Metrics.Coreloop.SendFragmentIn(Hero, ConfigManager, Id.equipmentType, Source, Quantity);
}

public sealed class ConsumeEquipmentEssenceCmd : MaterialCmd<EquipmentEssenceId, ConsumeReason, OnChangeEquipmentEssenceQuantitySignal>
{
    protected override void Change(InventoryData inventory) => inventory.GetEquipmentEssenceCollectData(Id).Consume(Quantity, Source);

    protected override void Report()
    {
        // Counts units, not calls: consuming 5 Hp essences passes 5, with the type number "3" as
        // the cookie. Without an AchievementLogic this step is skipped and the metric below is
        // still sent.
        AchievementLogic?.UpdateMetric(MetricName.CONSUME_ESSENCE, Quantity, new Cookie(CookieName.Number, $"{(int)Id.essenceType}"));
        Metrics.Resource.SendEssenceOut(Hero, ConfigManager, Source, Quantity, Id.essenceType);
    }
}

public sealed class ConsumeEquipmentCatalystCmd : MaterialCmd<EquipmentCatalystId, ConsumeReason, OnChangeEquipmentCatalystQuantitySignal>
{
    protected override void Change(InventoryData inventory) => inventory.GetEquipmentCatalystCollectData(Id).Consume(Quantity, Source);

    protected override void Report()
    {
        // The cookie is the one place in this report that tells the catalyst type; the metric
        // below gets only the source and the quantity.
        AchievementLogic?.UpdateMetric(MetricName.CONSUME_CATALYST, Quantity, new Cookie(CookieName.Number, $"{(int)Id.catalystType}"));
        Metrics.Resource.SendCatalystOut(Hero, ConfigManager, Source, Quantity);
    }
}

public sealed class ConsumeEquipmentFragmentCmd : MaterialCmd<EquipmentFragmentID, ConsumeReason, OnChangeEquipmentFragmentQuantitySignal>
{
    /// <summary>
    /// Id says where the taking starts, and Quantity is the total over all stacks touched, so no
    /// single stack is fetched here as in the other commands.
    /// </summary>
    protected override void Change(InventoryData inventory) => inventory.ConsumeEquipmentFragments(Id, Quantity, Source);

    protected override void Report() => Metrics.Coreloop.SendFragmentOut(Hero, ConfigManager, Id.equipmentType, Source, Quantity);
}
