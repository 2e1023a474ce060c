/*
 * Checks the inventory's bookkeeping without a running game: spending fragments, the keys under
 * which items are kept, the sort order of equipment and the two weapon slots of a preset. Each
 * test builds fresh data, changes it directly and compares plain numbers, strings or ids, so the
 * tests share no state.
 */
namespace Vitrail.Game.Tests;

public class InventoryTests
{
    [Fact]
    public void Fragments_are_spent_by_the_group_of_their_type()
    {
        var inventory = new InventoryData();
        inventory.GetEquipmentFragmentCollectData(new(EquipmentType.Helmet, Rarity.Common)).Add(3, AddReason.Dissemble);
        inventory.GetEquipmentFragmentCollectData(new(EquipmentType.Wing, Rarity.Common)).Add(9, AddReason.Dissemble);
        var pants = inventory.GetEquipmentFragmentCollectData(new(EquipmentType.Pant, Rarity.Rare));
        pants.Add(4, AddReason.Dissemble);

        // Chest armor owns no fragments here, yet it counts the 3 of the helmet and the 4 of the
        // pants, because the three types share one group. The wing's 9 stay out.
        Assert.Equal(7, inventory.GetCountEquipmentFragmentCollectDataWithType(EquipmentType.ChestArmor));
        inventory.ConsumeEquipmentFragmentCollectDataWithType(EquipmentType.Helmet, 5, ConsumeReason.EvolveEquipment);

        // Of the 5 spent, 3 come from the helmet and the other 2 from the pants, which leaves 4 -
        // 2 = 2.
        Assert.Equal(2, pants.Quantity);
        Assert.Equal("0_2_2_0_2_0", inventory.GetAllEquipmentFragmentCollectDataToString());
    }

    [Fact]
    public void Saved_keys_follow_the_numbers_of_their_material()
    {
        var inventory = new InventoryData();
        inventory.GetEquipmentEssenceCollectData(new(EquipmentEssenceType.Atk, Rarity.Rare));
        inventory.GetEquipmentCatalystCollectData(new(EquipmentCatalystType.Def, Rarity.Magic));
        inventory.GetEquipmentFragmentCollectData(new(EquipmentType.Helmet, Rarity.Magic, visualId: 5));
        inventory.AddPet(new());
        inventory.AddCostume(new());
        inventory.AddEquipment(new());

        Assert.Equal(
            ["es_4001", "c_5993", "f_23005", "p_1", "cos_1", "e_1"],
            [
                .. inventory.equipmentEssenceCollectDatas.Keys,
                .. inventory.equipmentCatalystCollectDatas.Keys,
                .. inventory.equipmentFragmentCollectDatas.Keys,
                .. inventory.petCollectDatas.Keys,
                .. inventory.costumes.Keys,
                .. inventory.subStatsDatas.Keys,
            ]
        );
    }

    [Fact]
    public void Pieces_are_listed_from_the_best_on()
    {
        (EquipmentType Type, Rarity Rarity, int VisualId, int Enhanced)[] order =
        [
            (EquipmentType.Helmet, Rarity.Legendary, 3, 5),
            (EquipmentType.Weapon, Rarity.Rare, 1, 9),
            (EquipmentType.Weapon, Rarity.Rare, 1, 2),
            (EquipmentType.Weapon, Rarity.Rare, 2, 9),
            (EquipmentType.Wing, Rarity.Rare, 1, 9),
        ];
        // The place in the expected order becomes the collect id, and reversing makes the sort do
        // real work.
        var pieces = order
            .Select(
                (piece, place) =>
                    new EquipmentCollectData(new(piece.Type, piece.Rarity, piece.VisualId), place) { enhanceLevel = piece.Enhanced }
            )
            .Reverse()
            .ToList();
        // Rarity decides first, then type, then the lower visual id, and last the higher
        // enhancement.
        pieces.Sort(new EquipmentCollectDataComparer().Compare);
        Assert.Equal([0, 1, 2, 3, 4], pieces.Select(piece => piece.collectId));
    }

    [Fact]
    public void The_second_weapon_takes_the_place_of_the_first()
    {
        var preset = new SkillAndEquipmentPresetData();
        EquipmentCollectData first = new(new(), 11),
            second = new(new(), 12);
        preset.EquipSubWeapon(first);
        // Equipping the same piece again must not fill the second slot with it.
        preset.EquipSubWeapon(first);
        preset.EquipSubWeapon(second);
        Assert.Equal((11, 12), (preset.GetEquippedEquipmentCollectId(EquipmentType.Weapon), preset.GetSubWeaponCollectId()));

        preset.UnequipEquipment(EquipmentType.Weapon);
        // The second weapon moves up, and -1 marks the slot it left.
        Assert.Equal((12, -1), (preset.GetEquippedEquipmentCollectId(EquipmentType.Weapon), preset.GetSubWeaponCollectId()));

        preset.UnequipEquipment(second);
        Assert.Equal([-1], preset.GetAllEquipEquipment());
    }
}
