namespace Vitrail.Tables;

/// <summary>
/// Keeps his distance. Jump the pipe, which goes all around him, dash through the globe, get behind the beads, and leave the
/// ground that the great vessel will hit: blowing it takes all his breath. In the second phase the beads fall on both sides and
/// spikes grow.
/// </summary>
public sealed class GlassblowerMoves() : BossMoves(40012)
{
    private const double VesselX = 4.4, VesselReach = 2.6;
    private const int Spikes = 8, FirstBead = 24, BeadFrames = 50;

    private static readonly Shot Globe = new("Bosses/Globe", Speed: 4.2) { X = 3.4, Y = 2, Angle = -7, Radius = 0.7, Frames = 70, EndEffect = "Bosses/SmallBurst" };
    private static readonly Shot Bead = new("Bosses/Bead", Speed: 6) { X = 1.4, Y = 5.2, Gravity = 13, Radius = 0.24, Frames = BeadFrames, EndEffect = "Bosses/GlassBurst" };

    protected override void Declare()
    {
        Entrance(38, spawn => spawn.Effect(2, "Bosses/Melt").Sound(4, "PaneRise").Effect(26, "Bosses/VesselBurst").Sound(26, "ShatterLarge2"));
        Run(Kinds[0].Speed, stepFrames: 14);
        Passive(1).Class("Character40012PassiveSkill1", new FirstBloodSkill.Info { atkBonusPercentage = 0.4f });

        Attack().Clip("Sweep", 50).Warn(2, "Bubble").MarkGround(2, -3.1, 3.9, frames: 23)
            .Lunge(21, 0.4).Swing(23, Arc.Around(3.5) with { Y = 0.9 }, Impact.Heavy.KnockingDown());

        ThrowOff("Bosses/GlassBurst", "ShatterLarge1", clip: "Sweep");
        BlowGlobe(Skill(1).Clip("Globe", 52), start: 0);

        // Vaults away from a hero who is too near for the globe.
        BlowGlobe(Skill(5).Clip("Vault", 76).Play(24, "Globe").FaceEnemy(24), start: 24)
            .Sound(5, "Jump2").Effect(5, "DustLand").Leap(5, height: 1.2, distance: -4.5, up: 9, down: 8).Effect(22, "DustLand");

        Beads(Skill(2), count: 6, from: 48, to: 102).MarkGround(2, 0.4, 7, FirstBead + BeadFrames + 6);
        Beads(Skill(2, level: 2), count: 10, from: 48, to: 148).MarkGround(2, -4.6, 7, FirstBead + BeadFrames + 14);

        Skill(3).Power(2.2).Clip("Vessel", 132).Warn(2, "Bubble").Sound(9, "Gust1").Sound(26, "Gust2").MarkGround(2, 0.6, VesselX + VesselReach, frames: 46)
            .Sound(44, "SwingGreat1").Slash(44.5, new(4.6, 100, -14) { Y = 1.4, Flat = 0.95, Color = "ffd23f" })
            .Hit(48, new(-0.5, 0, VesselX + VesselReach - 0.2, 3), Impact.Blast)
            .Effect(48, "Bosses/VesselBurst", VesselX).Effect(48, "Bosses/Crater", VesselX).Sound(48, "ShatterLarge2").Shake(48, strength: 0.3);

        var spikes = Skill(4).Power(1.2).Clip("Spikes", 66).Warn(2, "Bubble").MarkGround(2, 0, 1.2 + Spikes, frames: 26).Sound(24, "PaneRise").Shake(24);
        for (var index = -1; index < Spikes; index++)
            spikes.Effect(24 + 3 * index, "DustLand", x: 1.6 + index)
                .Show(24 + 3 * index, "Bosses/GlassSpike", new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(1.6 + index, 0) }, frames: 7);
        spikes.Shoot(22, new("MeleeProjectile", Speed: 10) { X = 0.4, Y = 0.55, Radius = 0.45, Frames = 3 * Spikes + 1 }, Impact.Launch);
    }

    private static SkillBuilder BlowGlobe(SkillBuilder skill, int start) =>
        skill.Power(1.3).Warn(start + 2, "Bubble").Sound(start + 7, "Gust1").Sound(start + 26, "Shot3").Shoot(start + 26, Globe, Impact.Blast);

    /// <summary>The fan sweeps from far ahead towards him, and on behind him if it is wide enough.</summary>
    private static SkillBuilder Beads(SkillBuilder skill, int count, float from, float to)
    {
        const int Interval = 3;
        var emitter = new EmitterSkill.Emitter
        {
            waitTime = Units.Seconds(FirstBead), count = count, interval = Units.Seconds(Interval), sequentially = true, launchAngle = new() { from = from, to = to, density = count },
        };
        skill.Power(0.7).Class("Character40012Skill2", new EmitterSkill.Info { emitter = emitter }).Clip("Beads", 68).Warn(2, "Bubble").Shoot(When.Manual(), Bead, Impact.Light, damage: 1);
        for (var bead = 0; bead < count; bead += 2) skill.Sound(FirstBead + bead * Interval, "Shot2", volume: 0.5);
        return skill;
    }
}
