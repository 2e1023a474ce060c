namespace Vitrail.Tables;

public sealed class MorvakMoves() : HeroMoves(4)
{
    public override string Color => "ffb347";

    protected override void Declare()
    {
        PlaceholderAttacks(Style.Curved);
        WeaponSkill(Style.Curved, 1, power: 2.2, cooldown: 5).PlaceholderWeaponSkill(); // Quick Chop
        WeaponSkill(Style.Curved, 2, power: 1.6, cooldown: 10).PlaceholderWeaponSkill(); // Snare
        WeaponSkill(Style.Curved, 3, power: 2.4, cooldown: 7).PlaceholderWeaponSkill(); // Wolf Step
        WeaponSkill(Style.Curved, 4, power: 5.8, cooldown: 20, aether: 60).PlaceholderWeaponSkill(); // Pack Hunt

        PlaceholderAttacks(Style.Straight);
        WeaponSkill(Style.Straight, 1, power: 2.6, cooldown: 5).PlaceholderWeaponSkill(); // Cast Javelin
        WeaponSkill(Style.Straight, 2, power: 3.4, cooldown: 11).PlaceholderWeaponSkill(); // Volley
        WeaponSkill(Style.Straight, 3, power: 3.2, cooldown: 14, cooldownFrame: 60).PlaceholderWeaponSkill(); // Homing Hawk
        WeaponSkill(Style.Straight, 4, power: 6.8, cooldown: 22, aether: 60).PlaceholderWeaponSkill(); // Pierce the Sky

        PlaceholderAttacks(Style.Great);
        WeaponSkill(Style.Great, 1, power: 3.2, cooldown: 9).PlaceholderWeaponSkill(); // Ground Pound
        WeaponSkill(Style.Great, 2, power: 3.4, cooldown: 12).PlaceholderWeaponSkill(); // Stampede
        WeaponSkill(Style.Great, 3, power: 3.8, cooldown: 12).PlaceholderWeaponSkill(); // Bone Crush
        WeaponSkill(Style.Great, 4, power: 7.6, cooldown: 24, aether: 70).PlaceholderWeaponSkill(); // Avalanche
    }
}
