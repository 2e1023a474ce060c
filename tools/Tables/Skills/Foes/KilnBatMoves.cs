namespace Vitrail.Tables;

/// <summary>Rears, dives at the place where its enemy stood and swings up behind it, low enough to be hit.</summary>
public sealed class KilnBatMoves() : FoeMoves(4007)
{
    private const int Lock = 14, Dive = 22;

    private static readonly SuicideSkill.Info Flight = new() { lockTargetAt = Lock, moveSpeed = 11, extraDistance = 1.6f, upwardFlightDistance = 1.1f, upwardFlightDuration = 0.6f };

    protected override void Declare() => Skill(1).Power(1.1).Class("Character4007Skill1", Flight).Clip("Dive", 60)
        .Warn(2).Sound(2, "Wings1").Sound(Dive, "Gust1", volume: 0.6)
        .Hit(Dive, new(-0.3, 0.1, 0.45, 0.9), Impact.Light, frames: 18).EffectOn(Dive, "Flames", "Root_M", frames: 18).Sound(40, "Wings2");
}
