using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <summary>A hero as the progression expects him: the level that goes with a power, and plain equipment upgraded to reach it.</summary>
internal static class ExpectedHero
{
    /// <summary>The battle from which players take a companion along, and can wear a second weapon.</summary>
    private const int FullKitBattle = 7;

    /// <summary>The slots that are empty at first, and the battle from which players have filled them.</summary>
    private static readonly (EquipmentType Slot, int Battle)[] LaterSlots = [(EquipmentType.Amulet, 15), (EquipmentType.Wing, 31)];

    /// <param name="hasPair">Whether he wears a weapon of the next style, too.</param>
    public static MainCharacterData Create(int group, int style, bool hasPair, double power, ConfigManager tables)
    {
        var battle = Enumerable.Range(1, ProgressionCurve.LastBattle).MinBy(each => Math.Abs(ProgressionCurve.Power(each) - power));
        var hero = BattleLauncher.CreateHero(group);
        hero.level = (int)ProgressionCurve.HeroLevel(battle);

        var weapons = Pieces(hero).FindAll(piece => piece.equipmentConfigId.equipmentType == EquipmentType.Weapon);
        hero.pvePresetData.EquipEquipment(weapons[style - 1]);
        if (battle >= FullKitBattle)
        {
            if (hasPair)
                hero.pvePresetData.EquipSubWeapon(weapons[style % weapons.Count]);
            hero.pvePresetData.EquipPet(hero.inventoryData.GetAllPetCollectData()[0]);
        }
        foreach (var (slot, _) in LaterSlots.Where(later => battle >= later.Battle))
            hero.pvePresetData.EquipEquipment(
                hero.inventoryData.AddEquipment(new(slot, Rarity.Common, EquipmentCatalog.Of(slot).First().Id))
            );

        using var upgrades = Upgrades(hero).GetEnumerator();
        while (StatUtils.GetPower(hero, tables) < power && upgrades.MoveNext())
            upgrades.Current();
        return hero;
    }

    private static List<EquipmentCollectData> Pieces(MainCharacterData hero) => hero.inventoryData.GetAllEquipmentCollectDatas();

    /// <summary>Raises all pieces evenly, level by level and then rarity by rarity.</summary>
    private static IEnumerable<Action> Upgrades(MainCharacterData hero)
    {
        foreach (var rarity in EquipmentCatalog.Rarities)
            for (var level = 1; level <= EquipmentBalance.MaxLevel(rarity); level++)
                foreach (var piece in Pieces(hero))
                    yield return () => Upgrade(piece, rarity, level);
    }

    private static void Upgrade(EquipmentCollectData piece, Rarity rarity, int level)
    {
        piece.equipmentConfigId.rarity = rarity;
        piece.SetEnhanceLevel(level);
        piece.evolveCount = level / EquipmentBalance.LevelsBetweenEvolutions;
    }
}
