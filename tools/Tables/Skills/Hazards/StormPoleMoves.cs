namespace Vitrail.Tables;

/// <summary>Marks the ground under a hero and calls lightning down on it. One step is enough, and the pole can be broken.</summary>
public sealed class StormPoleMoves() : FoeMoves(5007)
{
    private const int Lock = 4, Strike = 30;

    /// <summary>The class's ground effect is the mark; the bolt brings its own sparks.</summary>
    private static readonly Character5007Skill2.Info Timing = new() { lockTargetActiveFrame = Lock, groundImpactActiveFrame = Lock + 1, lightningActiveFrame = Strike, offsetCastProjectile = Strike };

    protected override void Declare() => Skill(2).Class<Character5007Skill2>(Timing).Clip("Flare", 44)
        .Sound(2, "Spark1", volume: 0.6).Sound(Lock, "Warning", volume: 0.7).EffectOn(2, "Drowned/Static", "Head_M", Strike)
        .Stand(When.Manual("groundImpact"), "WarningMark", 0, 0, frames: Strike - Lock + 3)
        .HitAt(When.Manual(), Area.Around(0.35, height: 6), Impact.Heavy with { HitStop = 0 })
        .Effect(When.Manual("lightning"), "Drowned/Thunderbolt").Sound(Strike, "Thunder2", volume: 0.6);
}
