namespace Vitrail.Tables;

/// <summary>Spits a coal to either side. It is safe right beside it, where it can be broken.</summary>
public sealed class BrazierMoves() : FoeMoves(4009)
{
    private const int Spit = 24, Flight = 27;

    private static readonly Shot Coal = new("Bosses/Coal", Speed: 7.1) { X = 0, Y = 1.6, Angle = 66, Gravity = 18, EndEffect = "Bosses/SmallBurst" };

    protected override void Declare() => Skill(1).Clip("Flare", 44).Warn(2).Sound(2, "Flame1", volume: 0.4)
        .MarkGround(2, 1.5, 3.1, frames: Spit + Flight).MarkGround(2, -3.1, -1.5, frames: Spit + Flight)
        .Sound(Spit, "Spit1").EffectOn(Spit, "Flames", "Head_M", frames: 14)
        .Shoot(Spit, Coal, Impact.Light, damage: 1).Shoot(Spit, Coal with { Angle = 180 - Coal.Angle }, Impact.Light, damage: 1);
}
