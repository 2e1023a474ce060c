namespace Vitrail.Tables;

/// <summary>Its roll sends the footmen near it rushing at the hero, one after the other. It defends itself with one loud beat.</summary>
public sealed class WhiteDrummerMoves() : FoeMoves(7004)
{
    private const double BoomReach = 2.2;

    protected override void Declare()
    {
        Attack().Clip("Boom", 48).Warn(2).MarkGround(2, -BoomReach, BoomReach, frames: 22)
            .Sound(22, "Drumbeat").Effect(21, "Foes/DrumBoom", y: 0.9).Hit(23, Area.Around(BoomReach - 0.2), Impact.Heavy.Pushing(2));

        var call = new ScreamSkill.Info { screamAt = 14, allyRadius = 8, delayToTrigger = 9, skillId = SootFootmanMoves.Rush };
        var roll = Skill(2).Class<Character7004Skill2>(call).Clip("Roll", 64).EffectOn(10, "Foes/DrumCall", "Drum", frames: 50).Sound(48, "Drumbeat");
        for (var frame = 10; frame < 42; frame += 8) roll.Sound(frame, "Drumbeat", volume: 0.5);
    }
}
