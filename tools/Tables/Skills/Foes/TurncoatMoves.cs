namespace Vitrail.Tables;

/// <summary>
/// Draws another weapon for each attack and keeps its walk until the next. Back away from the sword, jump the spear, get
/// behind the hammer.
/// </summary>
public sealed class TurncoatMoves() : FoeMoves(1111)
{
    private const int Sword = 1, Spear = 2, Hammer = 3;

    protected override void Declare()
    {
        Run(Kinds[0].Speed * 1.35, "MoveSpear", Spear);
        Run(Kinds[0].Speed * 0.55, "MoveHammer", Hammer, stepFrames: 12);

        Attack().Power(0.7).Clip("Kick", 38).Warn(2).Lunge(16, 0.4).Swing(18, Arc.Thrust(1.4) with { Y = 0.8 }, Impact.Heavy.Pushing(2));

        Draw(Sword, AnimationName.IDLE).Power(1.4).Clip("Cuts", 56)
            .Lunge(18, 0.5).Swing(20, Arc.Down(2), Impact.Light).Lunge(28, 0.5).Swing(30, Arc.Up(2), Impact.Light);

        Draw(Spear, "IdleSpear").Power(1.2).Clip("Thrust", 58).MarkGround(2, 0.6, 5.2, frames: 30)
            .Effect(23, "DustDash").Lunge(23, 2.6, frames: 6).Slash(23, Arc.Thrust(2.8)).Sound(23, "SwingStraight2").Hit(24, new(0, 0.4, 2.6, 1.2), Impact.Heavy, frames: 6);

        Draw(Hammer, "IdleHammer").Power(1.7).Clip("Slam", 72).Armor(0, 30, levels: 3).MarkGround(2, 0.2, 3, frames: 30)
            .Slash(27, Arc.Down(2.2)).Hit(29, new(0.2, 0, 2.9, 1.8), Impact.Heavy.KnockingDown())
            .Effect(29, "Shockwave", x: 1.8).Sound(29, "Quake1").Shake(29);
    }

    /// <summary>The skill's class counts the stances from 0.</summary>
    private SkillBuilder Draw(int stance, string idle) => Add(SkillCategory.Swap, level: stance)
        .Class<Character60010StanceSwappingSkill>(new Character60010StanceSwappingSkill.Info { stance = stance - 1, idle = idle })
        .Sound(0, "Chain1", volume: 0.5).Warn(2);
}
