/*
 * Pairs each hero with each style, cuts an icon from the figure of a matching weapon, and adds one
 * shared lock at the end.
 */
namespace Vitrail.Tables;

/// <summary>The icons of the weapon-switch button: each hero's plainest weapon of a style, and the lock.</summary>
public sealed class WeaponSwitchIcons : ITableGenerator
{
    private static readonly (int Style, string Name)[] Styles = [(1, "curve"), (2, "straight"), (3, "great")];

    /// <summary>
    /// First takes the earliest match, so the order of Looks decides the icon, and a hero without a
    /// weapon of some style throws. Group 2 with style 1 ends in "curve_char2"; group 1 has no
    /// suffix.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate() =>
    (
        from hero in HeroTables.All
        from style in Styles
        let look = EquipmentCatalog.Looks.First(look => look.Slot == EquipmentType.Weapon && look.StyleOf(hero) == style.Style)
        let suffix = hero.Group == 1 ? "" : $"_char{hero.Group}"
        select ($"Pictures/SkillIcon/icon_skillSwitch_{style.Name}{suffix}", EquipmentIcons.Cut($"{hero.Folder}/{EquipmentVisualTables.FigureOf(hero, look)}", look.Slot))
    ).Append(($"Pictures/IconAtlas/{IconNames.ICON_LOCK}", EquipmentIcons.Recoloured("lock")));
}
