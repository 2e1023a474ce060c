namespace Vitrail.Tables;

public sealed class DazaveMoves() : HeroMoves(5)
{
    public override string Color => "ff7fa8";

    protected override void Declare()
    {
        PlaceholderAttacks(Style.Curved);
        WeaponSkill(Style.Curved, 1, power: 2, cooldown: 5).PlaceholderWeaponSkill(); // Petal Cut
        WeaponSkill(Style.Curved, 2, power: 2.6, cooldown: 8).PlaceholderWeaponSkill(); // Whirl
        WeaponSkill(Style.Curved, 3, power: 1.8, cooldown: 9).PlaceholderWeaponSkill(); // Gust
        WeaponSkill(Style.Curved, 4, power: 5.8, cooldown: 18, aether: 60).PlaceholderWeaponSkill(); // Thousand Petals

        PlaceholderAttacks(Style.Straight);
        WeaponSkill(Style.Straight, 1, power: 2.4, cooldown: 5).PlaceholderWeaponSkill(); // Lunge
        WeaponSkill(Style.Straight, 2, power: 1.8, cooldown: 11).PlaceholderWeaponSkill(); // Blinding Lantern
        WeaponSkill(Style.Straight, 3, power: 3.2, cooldown: 10).PlaceholderWeaponSkill(); // Twin Flames
        WeaponSkill(Style.Straight, 4, power: 6.4, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Grand Waltz

        PlaceholderAttacks(Style.Great);
        WeaponSkill(Style.Great, 1, power: 2.8, cooldown: 7).PlaceholderWeaponSkill(); // Wide Arc
        WeaponSkill(Style.Great, 2, power: 3.6, cooldown: 12).PlaceholderWeaponSkill(); // Sunwheel
        WeaponSkill(Style.Great, 3, power: 2.6, cooldown: 7).PlaceholderWeaponSkill(); // Vault
        WeaponSkill(Style.Great, 4, power: 7, cooldown: 22, aether: 70).PlaceholderWeaponSkill(); // Festival
    }
}
