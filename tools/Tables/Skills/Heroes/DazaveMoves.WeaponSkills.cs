using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

public sealed partial class DazaveMoves
{
    private void DeclareWeaponSkills()
    {
        WeaponSkill(Curved, 1, power: 2, cooldown: 5).PlaceholderWeaponSkill(); // Petal Cut
        WeaponSkill(Curved, 2, power: 2.6, cooldown: 8).PlaceholderWeaponSkill(); // Whirl
        WeaponSkill(Curved, 3, power: 1.8, cooldown: 9).PlaceholderWeaponSkill(); // Gust
        WeaponSkill(Curved, 4, power: 5.8, cooldown: 18, aether: 60).PlaceholderWeaponSkill(); // Thousand Petals
        WeaponSkill(Straight, 1, power: 2.4, cooldown: 5).PlaceholderWeaponSkill(); // Lunge
        WeaponSkill(Straight, 2, power: 1.8, cooldown: 11).PlaceholderWeaponSkill(); // Blinding Lantern
        WeaponSkill(Straight, 3, power: 3.2, cooldown: 10).PlaceholderWeaponSkill(); // Twin Flames
        WeaponSkill(Straight, 4, power: 6.4, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Grand Waltz
        WeaponSkill(Great, 1, power: 2.8, cooldown: 7).PlaceholderWeaponSkill(); // Wide Arc
        WeaponSkill(Great, 2, power: 3.6, cooldown: 12).PlaceholderWeaponSkill(); // Sunwheel
        WeaponSkill(Great, 3, power: 2.6, cooldown: 7).PlaceholderWeaponSkill(); // Vault
        WeaponSkill(Great, 4, power: 7, cooldown: 22, aether: 70).PlaceholderWeaponSkill(); // Festival
    }
}
