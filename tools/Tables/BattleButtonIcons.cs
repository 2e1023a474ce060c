/*
 * Yields a picture for each button under the path by which the battle looks it up. The lock and
 * the companion are shared, while healing and weapon icons are made for each hero. Most names come
 * from the game's own constants and methods, so that they agree with what it asks for.
 */
namespace Vitrail.Tables;

/// <summary>The icons of the battle's buttons other than weapon skills: attack, switch, healing, companion and the lock.</summary>
public sealed class BattleButtonIcons : ITableGenerator
{
    private const string Folder = "Pictures/SkillIcon";

    /// <summary>By the minor id of the skill: rings heal with a heart, potions with a bottle.</summary>
    private static readonly (int Skill, string Icon, string Part, string Color)[] Healing =
    [
        (1, "heart", "red", "ff6a7a"),
        (2, "heart", "red", "ffd45e"),
        (11, "potion", "accent", "e2485a"),
        (12, "potion", "accent", "e89a34"),
        (13, "potion", "accent", "a070f0"),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ($"Pictures/IconAtlas/{IconNames.ICON_LOCK}", EquipmentIcons.Recoloured("lock"));
        yield return ($"{Folder}/{IconGameplayBtnDefault.aeonName}", EquipmentIcons.Recoloured("paw", ("accent", "fff4d6")));
        foreach (var hero in HeroTables.All)
        {
            foreach (var (skill, icon, part, color) in Healing)
            {
                // The icon's name depends on the hero's group, so the same five drawings are
                // yielded again for each hero.
                var name = EquipmentUtils.GetSkillIcon(new(hero.Group, SkillCategory.Healing, skill, 1), weaponStyle: 0);
                yield return ($"{Folder}/{name}", EquipmentIcons.Recoloured(icon, (part, color)));
            }
            // Group 1 has no suffix; group 2 gets "_char2".
            var suffix = hero.Group == 1 ? "" : $"_char{hero.Group}";
            foreach (var style in Enumerable.Range(1, 3))
            {
                var weapon = PlainestWeapon(hero, style);
                // The switch button and the attack button show the same weapon, under two names.
                yield return ($"{Folder}/icon_skillSwitch_{ButtonNormalAttack.WeaponKind(style)}{suffix}", weapon);
                yield return ($"{Folder}/{ButtonNormalAttack.IconName(style, hero.Group)}", weapon);
            }
        }
    }

    private static object PlainestWeapon(Hero hero, int style)
    {
        // Takes the first weapon of that style in the catalogue, so the catalogue's order decides
        // the picture; First throws if a hero has none.
        var look = EquipmentCatalog.Of(EquipmentType.Weapon).First(look => look.StyleOf(hero) == style);
        return EquipmentIcons.Cut($"{hero.Folder}/{EquipmentVisualTables.FigureOf(hero, look)}", look.Slot);
    }
}
