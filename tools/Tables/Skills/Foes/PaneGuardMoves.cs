namespace Vitrail.Tables;

/// <summary>Its window stops blows from the front until it breaks, which stuns it. It turns slowly, so a dash gets behind it.</summary>
public sealed class PaneGuardMoves() : FoeMoves(1102)
{
    private const int Blocks = 5;
    private const double ShoveDistance = 2.2;

    protected override void Declare()
    {
        Attack().Clip("Jab", 46).Warn(3).Lunge(18, 0.4).Swing(20, Arc.Thrust(2.2), Impact.Light);

        Skill(1).Power(2).Clip("Shove", 58).Warn(2).MarkGround(2, 0.4, ShoveDistance + 1.2, frames: 30)
            .Sound(24, "Dash2").Effect(24, "DustDash").Lunge(24, ShoveDistance, frames: 7).Hit(25, Area.Ahead(1.1), Impact.Heavy.KnockingDown(), frames: 6);

        Passive(1).Shield<Character1102Skill2>(0, Blocks, reach: 0.8, Units.WholeBattle, new(0.5f, 1)).Self(SkillBuilder.ShieldBroken, Reactions.Stun(1.2)(WeightLevel.Super));
    }
}
