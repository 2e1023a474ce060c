namespace Vitrail.Tables;

/// <summary>Glides and blinks, while her weapon flies ahead.</summary>
public sealed partial class ZorivMoves() : HeroMoves(3)
{
    public override string Color => "b98cff";

    protected override void Declare()
    {
        DeclareOwnPassives();
        DeclareStances();
        DeclareMoonBlade();
        DeclareStormStaff();
        DeclareScythe();

        WeaponSkill(Style.Curved, 1, power: 2.4, cooldown: 6).PlaceholderWeaponSkill(); // Sickle Moon
        WeaponSkill(Style.Curved, 2, power: 2.8, cooldown: 11).PlaceholderWeaponSkill(); // Eclipse
        WeaponSkill(Style.Curved, 3, power: 2, cooldown: 6).PlaceholderWeaponSkill(); // Gliding Dash
        WeaponSkill(Style.Curved, 4, power: 5, cooldown: 16, aether: 40).Instant().PlaceholderWeaponSkill(); // Reader's Mark
        WeaponSkill(Style.Curved, 41, power: 2, cooldown: 1).PlaceholderWeaponSkill(); // The second press of Reader's Mark

        WeaponSkill(Style.Straight, 1, power: 2, cooldown: 4).PlaceholderWeaponSkill(); // Spark
        WeaponSkill(Style.Straight, 2, power: 3.2, cooldown: 10).PlaceholderWeaponSkill(); // Chain of Pages
        WeaponSkill(Style.Straight, 3, power: 3.6, cooldown: 18).Instant().PlaceholderWeaponSkill(); // Raven
        WeaponSkill(Style.Straight, 4, power: 7, cooldown: 22, aether: 70).PlaceholderWeaponSkill(); // Thunderhead

        WeaponSkill(Style.Great, 1, power: 3.2, cooldown: 8).PlaceholderWeaponSkill(); // Flung Scythe
        WeaponSkill(Style.Great, 2, power: 4.4, cooldown: 14).PlaceholderWeaponSkill(); // Eight Spheres
        WeaponSkill(Style.Great, 3, power: 3.4, cooldown: 13).PlaceholderWeaponSkill(); // Two Doors
        WeaponSkill(Style.Great, 4, power: 7.6, cooldown: 24, aether: 70).PlaceholderWeaponSkill(); // New Moon
    }
}
