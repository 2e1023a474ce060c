/*
 * Generate builds one table with an entry for each hero, and WeaponsOf fills it with the
 * catalogue's weapons, whose style for that hero picks both materials.
 */
namespace Vitrail.Tables;

/// <summary>The light of each weapon and the slash that it adds to the strongest moves.</summary>
public sealed class WeaponLights : ITableGenerator
{
    public const string Glow = "Glow", Slash = "Slash";

    /// <summary>By style.</summary>
    private static readonly string[] Plain = ["Storm", "Frost", "Ember"], Named = ["Ember", "Storm", "Frost"], Slashes = ["Slash", "Stab", "SlashHeavy"];

    public IEnumerable<(string Name, object Table)> Generate() =>
        [(ScriptableObjectData.WEAPON_MATERIAL_CONFIG_PATH, new { characterWeapons = HeroTables.All.Select(hero => new { characterGroupId = hero.Group, weaponsAndMaterials = WeaponsOf(hero) }) })];

    /// <summary>
    /// StyleOf counts from 1 and the arrays from 0, so a style outside 1 to 3 throws, but only once
    /// the lazy query is read. Style 2 gives "Frost" when Named is 0, otherwise "Storm", and "Stab"
    /// either way.
    /// </summary>
    private static IEnumerable<object> WeaponsOf(Hero hero) =>
        from look in EquipmentCatalog.Of(EquipmentType.Weapon)
        let style = look.StyleOf(hero) - 1
        select new
        {
            weaponVisualId = look.Id,
            materialInfos = new object[]
            {
                new { name = Glow, path = $"Material/{(look.Named == 0 ? Plain : Named)[style]}" },
                new { name = Slash, templatePath = AssetPaths.Effect(Slashes[style]) },
            },
        };
}
