/*
 * Declares the attacks of companion group 201. Each kind's strike is a movement with a hit box,
 * effects and sounds timed to it by frame number, so a change to one frame usually means moving
 * the others. Traits and gifts are left to the helpers of PetMoves.
 */
namespace Vitrail.Tables;

/// <summary>Tinling charges through a row of foes; Cobble drops among them and stuns them.</summary>
public sealed class WarriorPetMoves() : PetMoves(201)
{
    private const int Tinling = 1, Cobble = 2;

    public override string Color => "6fd8f5";

    protected override void Declare()
    {
        NormalAttack(16).Lunge(3, 0.2).Swing(5, Arc.Down(1.5) with { Y = 0.6 }, Impact.Light);

        // Lunge and hit box share their start and length, frames 9 to 21, so the charge hurts only
        // while it moves.
        Strike(Tinling, 32).Sound(1, "Horn", volume: 0.35).Sound(9, "Dash1").Effect(9, "DustDash").Effect(9, "Companions/Rush", y: 0.5, follows: true)
            .Lunge(9, 4.5, frames: 12).Hit(9, new(-0.6, 0, 1.2, 1.4), Impact.Heavy.Pushing(0.4), frames: 12);
        Trait(Tinling, StatsType.AtkScale, "Red");
        Gift(Tinling, StatsType.AtkScale, "Red");

        // The landing frame is the sum of the leap: start 7, up 8, hang 3 and down 4 give 22.
        // Shockwave and sound use that frame and the hit follows at 23; all three must move when
        // the leap is retimed.
        Strike(Cobble, 38).Sound(7, "Hop1").Leap(7, height: 2.4, distance: 1.6, up: 8, down: 4, hang: 3)
            .GroundEffect(22, "Shockwave").Sound(22, "Quake1", volume: 0.7).Hit(23, Area.Around(2.4), Impact.Heavy.Stunning(1.2));
        Trait(Cobble, StatsType.MobDamageResistScale, "Blue");
        Gift(Cobble, StatsType.DamageReductionScale, "Blue");
    }
}
