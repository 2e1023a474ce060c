/*
 * Exchanges the hero's equipment fragments for Soul in one go. Execute counts the stock of each
 * group, reports the total, consumes the fragments and then dispatches a Soul reward worked out
 * from that first count. Other resource types and partial conversions are ignored.
 */
namespace Vitrail.Economy;

public sealed class ConvertResourcesToSoulSignal : Signal<ResourcesConvertParameter>;

/// <param name="convertAll">Converts the whole stock, whatever the amount.</param>
public sealed record ResourcesConvertParameter(ResourcesType type, float amount, bool convertAll);

/// <summary>Exchanges all fragments, except those of wings, for Soul.</summary>
public sealed class ConvertResourcesToSoulCmd : Command
{
    /// <summary>
    /// 12 fragments bring 12 * 25 = 300 Soul.
    /// </summary>
    public const int SoulPerFragment = 25;

    /// <summary>One type of each group of fragments.</summary>
    private static readonly EquipmentType[] Groups = [EquipmentType.Weapon, EquipmentType.ChestArmor, EquipmentType.Amulet];

    [Inject]
    private ResourcesConvertParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        // The amount is not read: a request without convertAll ends here and changes nothing.
        if (Parameter is not { type: ResourcesType.EquipmentFragment, convertAll: true })
            return;
        var inventory = Hero.inventoryData;
        // Summed before the loop below consumes the same counts. Groups holding 4, 0 and 6
        // fragments make 10, hence 250 Soul.
        var total = Groups.Sum(inventory.GetCountEquipmentFragmentCollectDataWithType);
        // An empty stock sends no metrics and opens no reward of 0 Soul.
        if (total == 0)
            return;

        // One event carries the sum of all three groups, under the type Weapon.
        Metrics.Coreloop.SendFragmentOut(Hero, ConfigManager, EquipmentType.Weapon, ConsumeReason.Compensation, total);
        foreach (var group in Groups)
            inventory.ConsumeEquipmentFragmentCollectDataWithType(
                group,
                inventory.GetCountEquipmentFragmentCollectDataWithType(group),
                ConsumeReason.Compensation
            );
        AddRewardFromItemInfoSignal.Dispatch(
            new(new SoulRewardLogic(total * SoulPerFragment), () => { }, showPopup: true, AddReason.Compensation)
        );
    }
}
