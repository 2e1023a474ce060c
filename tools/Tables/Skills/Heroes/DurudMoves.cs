namespace Vitrail.Tables;

public sealed class DurudMoves() : HeroMoves(2)
{
    public override string Color => "4fe0b0";

    protected override void Declare()
    {
        PlaceholderAttacks(Style.Curved);
        WeaponSkill(Style.Curved, 1, power: 2, cooldown: 6).PlaceholderWeaponSkill(); // Reaping Turn
        WeaponSkill(Style.Curved, 2, power: 1.8, cooldown: 7).PlaceholderWeaponSkill(); // Shield Bash
        WeaponSkill(Style.Curved, 3, power: 1.6, cooldown: 9).PlaceholderWeaponSkill(); // Hooked Pull
        WeaponSkill(Style.Curved, 4, power: 5.4, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Harvest

        PlaceholderAttacks(Style.Straight, hasDashAttack: false);
        WeaponSkill(Style.Straight, 1, power: 2.2, cooldown: 6).PlaceholderWeaponSkill(); // Long Reach
        WeaponSkill(Style.Straight, 2, power: 2.4, cooldown: 9).PlaceholderWeaponSkill(); // Pinning Spear
        WeaponSkill(Style.Straight, 3, power: 2.6, cooldown: 13).PlaceholderWeaponSkill(); // Phalanx
        WeaponSkill(Style.Straight, 4, power: 6, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Skewer

        PlaceholderAttacks(Style.Great);
        WeaponSkill(Style.Great, 1, power: 3.2, cooldown: 9).PlaceholderWeaponSkill(); // Toll
        WeaponSkill(Style.Great, 2, power: 3.2, cooldown: 11).PlaceholderWeaponSkill(); // Aftershock
        WeaponSkill(Style.Great, 3, power: 3.6, cooldown: 13).PlaceholderWeaponSkill(); // Rolling Bell
        WeaponSkill(Style.Great, 4, power: 7.8, cooldown: 26, aether: 70).PlaceholderWeaponSkill(); // Last Hour
    }
}
