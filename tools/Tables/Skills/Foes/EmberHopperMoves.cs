namespace Vitrail.Tables;

/// <summary>Swells, marks the ground, leaps and bursts. It has to be broken or left before it lands.</summary>
public sealed class EmberHopperMoves() : FoeMoves(4006)
{
    private const double BlastRadius = 1.4;
    private const int TakeOff = 22, Up = 10, Down = 9;

    /// <summary>Feels for the ground. It ignores heroes, or a Hopper that is thrown or takes off beside one would burst outside its marks.</summary>
    private static readonly Area Fuse = new(-0.35, -0.15, 0.35, -0.05);

    protected override void Declare()
    {
        Pounce(Skill(1, level: 1), distance: 3.4);
        Pounce(Skill(1, level: 2), distance: 1.2);

        var burst = When.Manual();
        Passive(1).Power(2).Class<Character4006PassiveSkill1>()
            .Hit(0, Fuse, Impact.None, damage: 0, frames: Units.WholeBattle).Adjust<CastProjectileAction>(fuse => fuse.projectile.triggerType = CastProjectileAction.TriggerType.None)
            .Hit(burst, new(-BlastRadius, -1, BlastRadius, 1.8), Impact.Heavy.KnockingDown() with { HitStop = 0 }, frames: 3)
            .Effect(burst, "Explosion", y: 0.4).Sound(burst, "Explosion1").Shake(burst);
    }

    /// <summary>The fuse arms after 34 frames of this skill, which is at the top of the leap. It never resets, so no blow may interrupt the pounce.</summary>
    private static void Pounce(SkillBuilder skill, double distance) => skill.Clip("Swell", TakeOff + Up + Down + 10).Armor(0, TakeOff + Up + Down, levels: 3)
        .Warn(1).Sound(1, "Flame1", volume: 0.5).MarkGround(1, distance - BlastRadius, distance + BlastRadius, frames: TakeOff + Up + Down)
        .Sound(TakeOff, "Hop1").Effect(TakeOff, "DustLand").Leap(TakeOff, height: 2.4, distance, Up, Down);
}
