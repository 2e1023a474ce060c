/*
 * Writes the timelines of the hero's twelve weapon skills, four for each of three styles.
 * DeclareWeaponSkills creates each builder with its power and costs through WeaponSkill, then
 * hands it to one method that chains clip, protection, movement, effects and hits onto it. Times
 * are frames counted from the start of the skill or of its current phase, and may be fractions for
 * effects. Effects and hits are separate entries, so what is seen and what hurts agree only as
 * long as their frames and places are changed together.
 */
using static Vitrail.Battle.CastProjectileAction;
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

public sealed partial class DavozivMoves
{
    /// <summary>Units from the hero to the edge of the screen.</summary>
    private const double ScreenReach = 7.5;

    /// <summary>
    /// The number is the skill's slot within its style and runs from 1 to SkillsOfWeapon. The
    /// fourth of each style costs aether, and for those WeaponSkill sets the gain to 0 instead of
    /// 4, so that they do not refund their own price.
    /// </summary>
    private void DeclareWeaponSkills()
    {
        CrescentCut(WeaponSkill(Curved, 1, power: 2.2, cooldown: 6));
        LowSweep(WeaponSkill(Curved, 2, power: 2, cooldown: 7));
        SunRing(WeaponSkill(Curved, 3, power: 2.4, cooldown: 14));
        Dawnbreak(WeaponSkill(Curved, 4, power: 6, cooldown: 20, aether: 60));

        StraightThrust(WeaponSkill(Straight, 1, power: 2.4, cooldown: 6));
        MirrorParry(WeaponSkill(Straight, 2, power: 2.8, cooldown: 9));
        RainOfPoints(WeaponSkill(Straight, 3, power: 3.4, cooldown: 12));
        WindowLance(WeaponSkill(Straight, 4, power: 6.4, cooldown: 20, aether: 60));

        StandingPane(WeaponSkill(Great, 1, power: 3, cooldown: 10));
        EarthCleave(WeaponSkill(Great, 2, power: 3.4, cooldown: 9));
        RisingBlade(WeaponSkill(Great, 3, power: 2.8, cooldown: 8));
        CathedralFall(WeaponSkill(Great, 4, power: 7.5, cooldown: 24, aether: 70));
    }

    /// <summary>
    /// The blade itself hits lightly at frame 5 and the flying crescent follows at frame 6 with the
    /// heavy impact, so a foe close by can take both.
    /// </summary>
    private static void CrescentCut(SkillBuilder skill) => skill.Clip("CrescentCut", 17).Chain(11).Armor(0, 11).Lunge(3, 0.4)
        .Swing(5, new(2.2, -45, 105) { Flat = 1, Y = 1.2, Width = 0.42 }, Impact.Light, damage: 0.3).Sound(6, "Shard1")
        .Shoot(6, new("Davoziv/Crescent", Speed: 14) { X = 0.9, Y = 1.2, Radius = 1, Frames = 13, MaxVictims = null, EndEffect = "Davoziv/Splinters" }, Impact.Heavy);

    /// <summary>
    /// The slash is drawn from frame 3.5, ahead of the hit at 6, so that the sweep is seen before
    /// it lands. The armor ends at frame 14, just when the next move may chain.
    /// </summary>
    private static void LowSweep(SkillBuilder skill) => skill.Clip("LowSweep", 20).Chain(14).Armor(0, 14)
        .Sound(3, "SwingGreat1").Slash(3.5, Arc.Around(3.2) with { Y = 0.4, Flat = 0.13, Width = 0.5, Seconds = 0.3 })
        .GroundEffect(5, "Davoziv/LowSweep").Sound(6, "Gust1").Hit(6, Area.Around(3.4, height: 1.3), Impact.Heavy.KnockingDown(0.7), frames: 4);

    /// <summary>The power is that of five shards, or a bonus to each hit would double it. They do not stagger, or no foe could ever strike back.</summary>
    private static void SunRing(SkillBuilder skill) => skill.Class("Character1Skill3Level1").Gains(0).Clip("SunRing", 17).Chain(12).Immune(0, 14)
        .Sound(0, "Lantern1").Effect(6, "Davoziv/SunBurst", y: 1.1).Sound(6, "Light").Hit(7, Area.Around(2.6, height: 3), Impact.Heavy.KnockingDown(), damage: 0.67)
        .Aura(6, "Davoziv/SunRing", y: 1).Hit(14, Area.Around(1.85), Impact.Graze, damage: 0.2, frames: Units.WholeBattle, every: 24);

    /// <summary>
    /// Pulls foes in, then blasts them. The first hit runs for 20 frames from 12 and repeats every
    /// 5, which gives frames 12, 17, 22 and 27; its negative distance draws victims closer each
    /// time. The blast waits for frame 35, together with Unleash, light and sound. The immunity
    /// runs to 54, 6 frames past the clip.
    /// </summary>
    private static void Dawnbreak(SkillBuilder skill) => skill.Clip("Dawnbreak", 48).Immune(0, 54).Unleash(35).Gather(30).Effect(0, "Davoziv/Dawn").Sound(8, "Chant")
        .Hit(12, Area.Around(ScreenReach, height: 6), Flurry with { Reaction = Reactions.Stagger(distance: -0.3, seconds: 0.5, isHard: true) }, frames: 20, every: 5)
        .Sound(32, "SwingGreat2").Slash(32.5, Broad(Arc.Around(ScreenReach)) with { Y = 1.2, Flat = 0.16, Seconds = 0.35 })
        .Effect(35, "Davoziv/Daylight", y: 3.7).Sound(35, "Light").Sound(35, "ShatterLarge1")
        .Hit(35, Area.Around(ScreenReach, height: 6), Impact.Blast.KnockingDown(2.5), damage: 0.6);

    /// <summary>
    /// Not static, because the afterimages need the hero's folder. The lunge covers 4.6 units in 6
    /// frames from frame 4, and the hit lasts just as long from frame 5. Its box begins 0.8 behind
    /// him, so that a foe he has just run past is still inside.
    /// </summary>
    private void StraightThrust(SkillBuilder skill) => skill.Clip("StraightThrust", 19).Chain(13).Immune(0, 13).Afterimages(Hero.Folder, "StraightThrust", 10)
        .Sound(3, "Dash2").Sound(4, "SwingStraight3").Effect(4, "DustDash").Effect(4, "Davoziv/Streak", x: 3.4, y: 0.9).Lunge(4, 4.6, frames: 6)
        .Hit(5, new(-0.8, 0, 2.4, 1.9), Impact.Heavy.Pushing(0.3), frames: 6);

    /// <summary>The guard only notices a blow; the immunity stops it. If no blow comes, the mirror bursts for a part of the damage.</summary>
    private static void MirrorParry(SkillBuilder skill)
    {
        // The whole first phase hangs on this number: the guard lives for 22 frames, the mirror
        // stands for 18, the splinters fly at 22 and the burst hits at 23. The immunity to 24
        // covers all of it.
        const int GuardFrames = 22;
        // With no damage ticker the projectile hurts nobody. It follows the caster, so the guard
        // stays around him.
        var guard = new MeleeProjectile
        {
            hitBoxes = [Area.Around(1.1, height: 2.3).ToShape()],
            anchor = new CasterAnchorFollower(),
            damageTickerConfig = new NoneDamageTickerConfig(),
            lifetimes = [new DurationLifetime { lifetimeInSeconds = Units.Seconds(GuardFrames) }],
        };
        // Entries before NextPhase belong to the guard and its burst, those after it to the
        // counter, whose frames start again at 0. The first phase lasts 38 frames, longer than its
        // clip of 28. The counter turns to the enemy before it swings, since a blow may come from
        // any direction.
        skill.Class<ParrySkill>(new ParrySkill.Info { blockCount = 99, blockDirection = nameof(ProjectileComponent.BlockDirection.Any) })
            .Clip("MirrorParry", 28).Chain(24).Immune(0, GuardFrames + 2).Lasts(GuardFrames + 16).Do(When.Manual(ParrySkill.BlockCookie), new CastProjectileAction { projectile = guard })
            .Sound(0, "PaneRise").Stand(0, "Davoziv/Mirror", x: 1.05, y: 1.15, frames: GuardFrames - 4)
            .Effect(GuardFrames, "Davoziv/Splinters", x: 1.4, y: 1.15).Sound(GuardFrames, "ShatterSmall1").Hit(GuardFrames + 1, Area.Ahead(2.6), Impact.Heavy, damage: 0.4)
            .NextPhase()
            .FaceEnemy(0).Play(0, "MirrorCounter").Immune(0, 30).Sound(0, "MirrorParry").Effect(0, "Block", x: 0.9, y: 1.2).SlowMotion(0, speed: 0.3, seconds: 0.25)
            .Effect(3, "Davoziv/MirrorShards", x: 1, y: 1.15).Swing(3, Broad(Arc.Down(4)) with { Flat = 0.45 }, Impact.Blast);
    }

    private static void RainOfPoints(SkillBuilder skill)
    {
        // Frames between the start of a blade's effect and the hit that belongs to it. The first
        // blade starts at 5, so the first wave hits at 9.
        const int FallFrames = 4;
        // Spans x from 0.6 to 6.6, which holds all the blades below, placed from 1.1 to 6.3. A
        // blade placed further out would fall where nothing is hit.
        var zone = new Area(0.6, 0, 6.6, 5);
        skill.Clip("RainOfPoints", 26).Chain(23).Armor(0, 23).Gather(7);
        // The index sets the time and the value the place, so the mixed order scatters the blades.
        // The tenth starts at 5 + 1.4 * 9 = 17.6.
        foreach (var (index, x) in new[] { 1.6, 4.4, 2.9, 5.8, 1.1, 3.6, 5.1, 2.2, 6.3, 4 }.Index())
            skill.GroundEffect(5 + 1.4 * index, "Davoziv/FallingBlade", x);
        // The waves hit at frames 9, 12, 15 and 18 over the whole zone, not below single blades.
        // The sounds go Shard1, Shard2, Shard3 and Shard1 again.
        for (var wave = 0; wave < 4; wave++)
            skill.Sound(5 + FallFrames + 3 * wave, $"Shard{1 + wave % 3}").Hit(5 + FallFrames + 3 * wave, zone, Flurry with { Reaction = Reactions.Stagger(0.05, 0.36, isHard: false) });
        // Keeps the beat of 3 frames after the last wave at 18, and lands about when the last
        // blade comes down, at 21.6.
        skill.Hit(21, zone, Impact.Heavy.Stunning(1.5), damage: 0.32);
    }

    private static void WindowLance(SkillBuilder skill)
    {
        // Shared by the beam and the final blast, so that whoever stands in the beam is also in
        // reach of the blast.
        var row = Area.Ahead(13.5, height: 3);
        // The beam lasts 14 frames from 19 and repeats every 3, so it hits at 19, 22, 25, 28 and
        // 31. The window stands from 3 to 37 and so is still there when it shatters at 35.
        skill.Clip("WindowLance", 45).Immune(0, 50).Unleash(18).Gather(17).Effect(0, "Davoziv/Dusk").Sound(3, "PaneRise").Stand(3, "Davoziv/Window", x: 2.6, y: 1.65, frames: 34)
            .Effect(18, "Davoziv/Lance", x: 2.2, y: 1.55).Sound(18, "Light").Sound(18, "Thunder1", volume: 0.6).Shake(18).Hit(19, row, Flurry, frames: 14, every: 3)
            .Sound(35, "ShatterLarge2").Effect(35, "Davoziv/MirrorShards", x: 2.6, y: 1.55).Hit(35, row, Impact.Blast, damage: 0.5);
    }

    /// <summary>Bursts when a foe touches it or its time is up. The burst's hit switches the phase, which removes the pane.</summary>
    private static void StandingPane(SkillBuilder skill)
    {
        // Cue ties the sensor to the burst, Rise starts pane, dust and sensor together, and
        // StandFrames gives pane and sensor the same life.
        const int Cue = 1, Rise = 6, StandFrames = 120;
        const double X = 2.1, Y = 1.3;
        // Deals no damage itself. Either of its lifetimes ends it with the same event, so touch
        // and timeout lead to one burst. Contact counts only after a delay of 0.4 seconds, which
        // leaves the pane time to rise.
        var sensor = new RangerProjectile
        {
            templatePath = MeleeProjectile.TemplatePath,
            hitBox = new CircleShape { relativePositionOfCenter = Units.Point(X, Y), radius = 1.2f },
            trajectoryConfig = new StationaryTrajectoryConfig { direction = new AngleDirectionRepresentation() },
            damageTickerConfig = new NoneDamageTickerConfig(),
            lifetimes =
            [
                new ContactLifetime { delay = 0.4f, eventIdAtEndOfLifetime = Cue },
                new DurationLifetime { lifetimeInSeconds = Units.Seconds(StandFrames), eventIdAtEndOfLifetime = Cue },
            ],
        };
        // The hero is free to chain from frame 12, while the pane goes on standing. The burst is a
        // shot of speed 0, so it stays where it appears. The second phase needs no more than a
        // sound, as its start is what clears the pane.
        skill.Class<Character1Skill1Level3>().Clip("StandingPane", 18).Chain(12).Armor(0, 18).Sound(4, "SwingGreat1").Sound(Rise, "PaneRise").GroundEffect(Rise, "DustLand", X)
            .Stand(Rise, "Davoziv/StandingPane", X, y: 0, StandFrames).Do(Rise, new CastProjectileAction { projectile = sensor })
            .Sound(When.Event(Cue), "ShatterLarge1").Shoot(When.Event(Cue), new("Davoziv/PaneBurst", Speed: 0) { X = 0, Y = 0, Radius = 2.4, Frames = 12, MaxVictims = null }, Impact.Heavy.Stunning(1.4))
            .NextPhase().Sound(0, "Shard2");
    }

    private static void EarthCleave(SkillBuilder skill)
    {
        // The swing at 9 is the lesser hit, and the shot at 10 carries the knockdown along the
        // ground.
        skill.Clip("EarthCleave", 25).Chain(19).Armor(0, 19).Lunge(6, 0.4).Swing(9, Broad(new(2.8, 130, -26)), Flurry, damage: 0.3).Sound(9, "Quake1").Shake(9)
            .Shoot(10, new("MeleeProjectile", Speed: 18) { X = 1, Y = 1.1, Radius = 0.95, Frames = 10, MaxVictims = null }, Impact.Heavy.KnockingDown());
        // The spikes come up at frames 10 to 18, from x = 2.2 to 7 in steps of 1.2, and only trace
        // the shot. A change to its speed or frames calls for new numbers here.
        for (var step = 0; step < 5; step++) skill.GroundEffect(10 + 2 * step, "Davoziv/Spikes", x: 2.2 + 1.2 * step);
    }

    /// <summary>
    /// The leap starts at 6 and takes 8 frames up, 3 hanging and 7 down, so he lands at 24; the
    /// dust and the chain follow at 25. The immunity ends at 18, during the fall.
    /// </summary>
    private static void RisingBlade(SkillBuilder skill) => skill.Clip("RisingBlade", 29).Chain(25).Immune(0, 18).Lunge(1, 0.7)
        .Leap(6, height: 2.2, distance: 0.8, up: 8, down: 7, hang: 3).GroundEffect(5, "Davoziv/Updraft", x: 1.6).Sound(5, "Gust2").GroundEffect(25, "DustLand")
        .Swing(6, Broad(new(2.8, -35, 100)) with { Y = 1.4, Flat = 1.15, Seconds = 0.3 }, Impact.Launch, frames: 5);

    private static void CathedralFall(SkillBuilder skill)
    {
        // Must equal the end of the leap below: 5 + 10 up + 8 hanging + 3 down = 26. Changing one
        // of these without the other would part the shockwave from the landing.
        const int Landing = 26;
        skill.Clip("CathedralFall", 50).Immune(0, 56).Unleash(Landing).Gather(22).Effect(4, "Davoziv/Dusk").Effect(5, "DustLand").Sound(5, "Jump2").Sound(12, "BellToll1")
            .Leap(5, height: 3, distance: 1, up: 10, down: 3, hang: 8).Sound(22, "SwingGreat3").Slash(22, Broad(new(2.7, 130, -80)))
            .GroundEffect(Landing, "Shockwave", x: 0.7).Sound(Landing, "Quake2").Shake(Landing, strength: 0.35)
            .Hit(Landing + 1, Area.Around(ScreenReach, height: 5), Flurry, damage: 0.3)
            .Sound(Landing + 6, "BellToll2").Hit(Landing + 6, Area.Around(ScreenReach, height: 5), Impact.Blast with { Reaction = Reactions.Launch(height: 3.2) });
        // Pairs of spires run outward at 2, 3.6, 5.2 and 6.8 units on both sides, at frames 27,
        // 28.5, 30 and 31.5, low ones first and then by turns. The last pair is up just before the
        // launching hit at 32.
        for (var step = 0; step < 4; step++)
            foreach (var side in new[] { -1, 1 })
                skill.GroundEffect(Landing + 1 + 1.5 * step, step % 2 == 0 ? "Davoziv/LowSpire" : "Davoziv/Spire", x: side * (2 + 1.6 * step));
    }
}
