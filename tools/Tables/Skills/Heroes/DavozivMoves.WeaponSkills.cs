namespace Vitrail.Tables;

public sealed partial class DavozivMoves
{
    private void DeclareWeaponSkills()
    {
        WeaponSkill(Style.Curved, 1, power: 2.2, cooldown: 6).PlaceholderWeaponSkill(); // Crescent Cut
        WeaponSkill(Style.Curved, 2, power: 2, cooldown: 7).PlaceholderWeaponSkill(); // Low Sweep
        WeaponSkill(Style.Curved, 3, power: 2.6, cooldown: 14).PlaceholderWeaponSkill(); // Sun Ring
        WeaponSkill(Style.Curved, 4, power: 6, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Dawnbreak

        WeaponSkill(Style.Straight, 1, power: 2.4, cooldown: 6).PlaceholderWeaponSkill(); // Straight Thrust
        WeaponSkill(Style.Straight, 2, power: 2.8, cooldown: 9).PlaceholderWeaponSkill(); // Mirror Parry
        WeaponSkill(Style.Straight, 3, power: 3.4, cooldown: 12).PlaceholderWeaponSkill(); // Rain of Points
        WeaponSkill(Style.Straight, 4, power: 6.4, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Window Lance

        WeaponSkill(Style.Great, 1, power: 3, cooldown: 10).PlaceholderWeaponSkill(); // Standing Pane
        WeaponSkill(Style.Great, 2, power: 3.4, cooldown: 9).PlaceholderWeaponSkill(); // Earth Cleave
        WeaponSkill(Style.Great, 3, power: 2.8, cooldown: 8).PlaceholderWeaponSkill(); // Rising Blade
        WeaponSkill(Style.Great, 4, power: 7.5, cooldown: 24, aether: 70).PlaceholderWeaponSkill(); // Cathedral Fall
    }
}
