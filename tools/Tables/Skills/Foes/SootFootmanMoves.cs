namespace Vitrail.Tables;

/// <summary>One slow chop. Any hit during the warning stops it, and the axe sticks in the ground long enough for two.</summary>
public sealed class SootFootmanMoves() : FoeMoves(1100)
{
    /// <summary>The chop at the end of a run. It is not in the footman's tree: only a drummer calls for it.</summary>
    public const string Rush = "1100_Skill1_1";

    private static readonly Arc Chop = new(1.7, 110, -35) { Y = 0.8, Flat = 0.95 };

    protected override void Declare()
    {
        Attack().Clip("Chop", 44).Warn(3).Lunge(17, 0.5).Swing(19, Chop, Impact.Light).Effect(20, "DustLand", x: 1.3);
        Skill(1).Power(1.3).Clip("Chop", 44).FaceEnemy(0).Warn(1)
            .Effect(10, "DustDash").Approach(10, maxDistance: 5, gap: 1, frames: 8).Swing(19, Chop, Impact.Heavy).Effect(20, "DustLand", x: 1.3);
    }
}
