namespace Vitrail.Tables;

/// <summary>The candidates of <see cref="GenerateEquipmentLogic"/>: each slot's first piece in every rarity, not enhanced.</summary>
public sealed class BotEquipmentTables : ITableGenerator
{
    public IEnumerable<(string Name, object Table)> Generate()
    {
        // The weapon is drawn against the square of the power, so its share is tiny; the other pieces divide what is left.
        yield return (GenerateEquipmentConfig.Path, new
        {
            weaponRatio1 = 0.001, weaponRatio2 = 0.3,
            helmetRatio2 = 30, chestArmorRatio2 = 30, pantRatio2 = 30, ringRatio2 = 60, amuletRatio2 = 60,
        });
        foreach (var hero in HeroTables.All)
            yield return (GenerateEquipmentLogic.PathOf(hero.Group.ToCharacter()),
                EquipmentCatalog.Slots.Where(slot => slot != EquipmentType.Wing).ToDictionary(slot => $"{slot}", slot => Candidates(hero, slot)));
    }

    private static object[] Candidates(Hero hero, EquipmentType slot)
    {
        var look = EquipmentCatalog.Of(slot).First();
        return [.. EquipmentCatalog.Rarities.Select(rarity => new
        {
            EquipmentType = slot,
            Rarity = rarity,
            VisualId = look.Id,
            Attack = Stat(rarity, EquipmentType.Weapon),
            Def = Stat(rarity, EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant),
            Hp = Stat(rarity, EquipmentType.Ring, EquipmentType.Amulet),
        })];

        int? Stat(Rarity rarity, params EquipmentType[] slots) => slots.Contains(slot) ? EquipmentBalance.MainStat(hero, look, rarity) : null;
    }
}
