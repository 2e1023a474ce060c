/*
 * Builds the skill list of group 3 in one pass. Declare runs after DeclareMechanics when MoveList
 * creates the list, first for passives, recoveries and stances, then for one block per weapon
 * style. In each block, WeaponSkill is evaluated first with the style, number, power and cooldown,
 * and the builder it returns is handed to the method that gives the skill its content.
 */
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

/// <summary>Glides and blinks, while her weapon flies ahead and strikes ever faster.</summary>
public sealed partial class ZorivMoves() : HeroMoves(3)
{
    public override string Color => "b98cff";
    protected override double ComboScale => 0.85;

    protected override void Declare()
    {
        DeclareOwnPassives();
        DeclareOwnRecoveries();
        DeclareStances();

        DeclareMoonBlade();
        SickleMoon(WeaponSkill(Curved, 1, power: 2.4, cooldown: 6));
        Eclipse(WeaponSkill(Curved, 2, power: 2.8, cooldown: 11));
        GlidingDash(WeaponSkill(Curved, 3, power: 2, cooldown: 6));
        ReadersMark(WeaponSkill(Curved, 4, power: 5, cooldown: 16, aether: 40));
        // The number 41 is a slot of its own. With 4 it would share style and number with
        // ReadersMark, and a skill declared again under the same id replaces the earlier one.
        BlinkToMark(WeaponSkill(Curved, 41, power: 2, cooldown: 1));

        DeclareStormStaff();
        Spark(WeaponSkill(Straight, 1, power: 2, cooldown: 4));
        ChainOfPages(WeaponSkill(Straight, 2, power: 3.2, cooldown: 10));
        CallRaven(WeaponSkill(Straight, 3, power: 2.8, cooldown: 18));
        Thunderhead(WeaponSkill(Straight, 4, power: 7, cooldown: 22, aether: 70));

        DeclareScythe();
        FlungScythe(WeaponSkill(Great, 1, power: 3.2, cooldown: 8));
        EightSpheres(WeaponSkill(Great, 2, power: 4.4, cooldown: 14));
        TwoDoors(WeaponSkill(Great, 3, power: 3.4, cooldown: 13));
        NewMoon(WeaponSkill(Great, 4, power: 7.6, cooldown: 24, aether: 70));
    }
}
