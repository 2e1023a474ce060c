/*
 * Builds the starting state for tests that derive from it: the constructor empties the inventory
 * through signals, spends the Blood, then listens to two popup signals. Tests get pieces from Add,
 * which goes through a reward grant, and from Wear, which also sends the new piece through the
 * equip signal. Told fills from the two listeners in the order of dispatch.
 */
namespace Vitrail.Game.Tests;

/// <summary>A hero without pieces or Blood, and a record of what the player is told.</summary>
public abstract class EquipmentRun : RewardRun
{
    /// <summary>
    /// Slots follow from these numbers: Amulet gives 502 / 100 - 1 = 4 as its EquipmentType.
    /// </summary>
    protected const int Sabre = 101,
        LongSword = 102,
        GreatSword = 103,
        Helmet = 201,
        ChestArmour = 301,
        Greaves = 401,
        Amulet = 502,
        Ring = 601,
        Wing = 701;

    protected EquipmentRun()
    {
        Inventory.GetAllEquipmentCollectDatas().ForEach(Send<RemoveEquipmentSignal>);
        Hero.ConsumeBlood(Hero.GetBlood(), ConsumeReason.BuyShop);
        Binder.GetInstance<ShowTooltipPopupSignal>().AddListener(toast => Told.Add(toast.text));
        Binder.GetInstance<ShowEquipmentMaterialLocationPopupSignal>().AddListener(place => Told.Add($"sources of {place.ItemType}"));
    }

    protected InventoryData Inventory => Hero.inventoryData;

    protected List<string> Told { get; } = [];

    /// <summary>The hundreds of a visual id give its slot.</summary>
    protected static EquipmentConfigId Id(int visualId, Rarity rarity = Rarity.Common) =>
        new((EquipmentType)(visualId / 100 - 1), rarity, visualId);

    protected EquipmentCollectData Add(int visualId, Rarity rarity = Rarity.Common, int level = 0)
    {
        Grant(AddReason.Developer, new EquipmentRewardLogic(Id(visualId, rarity)));
        // The new piece is read back as the last of the list, so this needs the grant to append
        // it.
        var piece = Inventory.GetAllEquipmentCollectDatas()[^1];
        piece.SetEnhanceLevel(level);
        return piece;
    }

    protected EquipmentCollectData Wear(int visualId, Rarity rarity = Rarity.Common, int level = 0)
    {
        var piece = Add(visualId, rarity, level);
        Send<EquipEquipmentSignal>(piece);
        return piece;
    }

    protected void Send<TSignal>(EquipmentCollectData piece)
        where TSignal : Signal<EquipmentCollectData> => Binder.GetInstance<TSignal>().Dispatch(piece);
}
