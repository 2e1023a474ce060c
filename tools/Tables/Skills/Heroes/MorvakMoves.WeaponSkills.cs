/*
 * Builds twelve weapon skills, four for each of three styles, including a thrown trap and a hawk
 * that can be called back. DeclareWeaponSkills creates each builder with its costs, and one method
 * per skill adds the steps by frame. Steps that cannot know their frame wait for a numbered event,
 * which a projectile raises when it ends; this is how one projectile hands over to the next.
 * Bleeding does damage of its own, so the skills that use it take that part out of their blows
 * through WithoutBleeding.
 */
using static Vitrail.Battle.CastProjectileAction;
using static Vitrail.Tables.Style;

namespace Vitrail.Tables;

public sealed partial class MorvakMoves
{
    /// <summary>
    /// One tick per second fits three times into 3.2 seconds, with 0.2 to spare for the third.
    /// BleedTicks has to follow when the duration changes, or the blows are reduced by the wrong
    /// amount.
    /// </summary>
    private const float BleedSeconds = 3.2f, BleedTick = 0.1f;
    private const int BleedTicks = 3;

    /// <summary>The hawk can be called back only while the skill is castable, so the cooldown starts at its return, or at the latest in this frame.</summary>
    private const int HawkCooldownFrame = HawkHuntFrames + HawkReturnFrames + 20;
    /// <summary>
    /// The longest hunt is release at 5, 12 frames of flight, 70 of hunting and 40 of return, 127
    /// in all. The 20 frames added to the cooldown frame cover the first two parts, which gives
    /// 130.
    /// </summary>
    private const int HawkHuntFrames = 70, HawkReturnFrames = 40;

    /// <summary>
    /// Only the hawk gets a cooldown frame of its own. The fourth skill of each style is the one
    /// that costs aether.
    /// </summary>
    private void DeclareWeaponSkills()
    {
        QuickChop(WeaponSkill(Curved, 1, power: 2.2, cooldown: 5));
        Snare(WeaponSkill(Curved, 2, power: 1.6, cooldown: 10));
        WolfStep(WeaponSkill(Curved, 3, power: 2.4, cooldown: 7));
        PackHunt(WeaponSkill(Curved, 4, power: 5.8, cooldown: 20, aether: 60));

        CastJavelin(WeaponSkill(Straight, 1, power: 2.6, cooldown: 5));
        Volley(WeaponSkill(Straight, 2, power: 3.4, cooldown: 11));
        HomingHawk(WeaponSkill(Straight, 3, power: 3.2, cooldown: 14, cooldownFrame: HawkCooldownFrame));
        PierceTheSky(WeaponSkill(Straight, 4, power: 6.8, cooldown: 22, aether: 60));

        GroundPound(WeaponSkill(Great, 1, power: 3.2, cooldown: 9));
        Stampede(WeaponSkill(Great, 2, power: 3.4, cooldown: 12));
        BoneCrush(WeaponSkill(Great, 3, power: 3.8, cooldown: 12));
        Avalanche(WeaponSkill(Great, 4, power: 7.6, cooldown: 24, aether: 70));
    }

    /// <summary>Each tick does a tenth of the attack, whatever the skill's power.</summary>
    private static Impact Bleeding(Impact impact) =>
        impact.Plus(new DamageOverTimeModifierConfig { damageScale = BleedTick, interval = 1, duration = BleedSeconds }.Showing("Bleed", BleedSeconds));

    /// <summary>What the bleeding leaves of the skill's power for its blows.</summary>
    private static double WithoutBleeding(SkillBuilder skill) => 1 - BleedTicks * BleedTick / skill.Row.Power;

    /// <summary>
    /// With a power of 2.2 the bleeding takes 0.3 / 2.2, about 0.14, so the blows share 0.86 in the
    /// ratio 0.4 to 0.6. Blows and three ticks together come to 2.2 again. WithoutBleeding reads
    /// the power from the row, which must be set by then.
    /// </summary>
    private static void QuickChop(SkillBuilder skill) => skill.Clip("QuickChop", 16).Chain(10).Armor(0, 10).Lunge(0, 0.5).Effect(2, "Morvak/Claws", x: 1.6, y: 1.1, follows: true)
        .Sound(1, "SwingCurved1").Hit(3, Area.Ahead(2.8, height: 2.3), Pinning, damage: 0.4 * WithoutBleeding(skill))
        .Sound(6, "SwingCurved3").Hit(8, Area.Ahead(2.8, height: 2.3), Bleeding(Impact.Heavy), damage: 0.6 * WithoutBleeding(skill));

    /// <summary>The trap is thrown, so that it lies on the ground also when he is in the air.</summary>
    private static void Snare(SkillBuilder skill)
    {
        // The numbers tie the end of one projectile to the steps that wait for it, so they must
        // differ within the skill.
        const int Landed = 1, Sprung = 2;
        var thrown = new Shot("Morvak/FoldedSnare", Speed: 6) { Y = 0.7, Radius = 0.25, Angle = 25, Gravity = 30, Frames = 30, MaxVictims = null, EndEvent = Landed }.ToProjectile();
        // The flying trap itself does no damage; it only carries the Landed event to the place
        // where the real trap appears.
        thrown.damageTickerConfig = new NoneDamageTickerConfig();
        // Has no speed and no offset, so it lies still where the event took place.
        var trap = new Shot("Morvak/Snare", Speed: 0) { X = 0, Y = 0, Radius = 0.7, Frames = 240, EndEffect = Splinters, EndEvent = Sprung };
        // The throw at frame 5 can fly for 30 frames. The skill lasts 35, so it is still running
        // when Landed arrives, although the clip ends at 15.
        skill.Clip("Snare", 15).Chain(9).Armor(0, 15).Sound(3, "Throw1").Do(5, new CastProjectileAction { projectile = thrown }).Lasts(35)
            .Sound(When.Event(Landed), "Chain1", volume: 0.6).Shoot(When.Event(Landed), trap, Impact.Graze.Binding(3, "Morvak/SprungSnare") with { Weight = WeightLevel.Heavy })
            .Sound(When.Event(Sprung), "Snare");
    }

    /// <summary>
    /// The leap and its hit both end on frame 8. He may have passed the foe by then, so he turns at
    /// 9, closes in from 10 to 13 and strikes on arrival.
    /// </summary>
    private static void WolfStep(SkillBuilder skill) => skill.Clip("WolfStep", 23).Chain(17).Immune(0, 18).Sound(0, "Growl1").Sound(1, "Dash2").Effect(1, "DustDash")
        .Effect(0, "Morvak/Wolf", follows: true).Lunge(1, 4, frames: 7).Hit(2, new(-0.8, 0, 1.2, 1.9), Pinning, damage: 0.3, frames: 6)
        .FaceEnemy(9).Approach(10, maxDistance: 1.2, gap: 1.4, frames: 3).Swing(13, Crush(new(2.4, 110, -36) { Y = 0.9 }), Impact.Heavy);

    private static void PackHunt(SkillBuilder skill)
    {
        const int Last = 35;
        skill.Clip("PackHunt", 49).Immune(0, 54).Unleash(Last).Effect(0, "Morvak/Moon").Sound(4, "Horn").Sound(10, "Stampede");
        // The wolves start at 4, 7, 10, 13, 16 and 19; even ones run and odd ones return. They are
        // pictures only, and the hits on the whole screen below do the damage.
        for (var wolf = 0; wolf < 6; wolf++) skill.GroundEffect(4 + 3 * wolf, wolf % 2 == 0 ? "Morvak/RunningWolf" : "Morvak/ReturningWolf");
        // The repeated hits span frames 12 to 30 and so end before the final one at 35.
        skill.Sound(14, "Growl1").Hit(12, WholeScreen, Pinning, frames: 18, every: 4)
            .GroundEffect(Last - 9, "Morvak/PackLeader").Sound(Last - 4, "Growl2").Sound(Last, "ShatterLarge1").Hit(Last, WholeScreen, Impact.Blast.KnockingDown(2), damage: 0.5);
    }

    /// <summary>
    /// The single hit carries all that the bleeding leaves: 1 - 0.3 / 2.6, about 0.88 of the power.
    /// </summary>
    private static void CastJavelin(SkillBuilder skill) => skill.Clip("CastJavelin", 18).Chain(11).Armor(0, 18).Sound(4, "Throw2").Sound(6, "Gust1").Effect(5, "DustDash")
        .Shoot(6, Javelin with { Effect = "Morvak/GreatJavelin", Speed = 32, Radius = 0.6, Frames = 11 }, Bleeding(Impact.Heavy), damage: WithoutBleeding(skill));

    private static void Volley(SkillBuilder skill)
    {
        // Rising 7, hanging 5 and falling 6 frames from frame 1 brings him down at 19, where the
        // dust is placed. The shots at 10 to 12 fall into the time he hangs in the air.
        skill.Clip("Volley", 23).Chain(19).Immune(0, 23).Effect(1, "DustLand").Sound(1, "Jump2").Leap(1, height: 1.3, distance: -2.4, up: 7, down: 6, hang: 5).Sound(8, "Throw1").Sound(10, "Throw2");
        // Each throw is flatter than the one before, and only the third has the heavy impact.
        foreach (var (index, angle) in new[] { -26, -16, -7 }.Index())
            skill.Shoot(10 + index, Javelin with { Y = 0.9, Angle = angle, Speed = 24, Frames = 12 }, index == 2 ? Impact.Heavy : Pinning);
        skill.GroundEffect(19, "DustLand");
    }

    /// <summary>The hawk flies to the first foe and pecks there, until its time is up or a second press calls it. It strikes once more on its way back.</summary>
    private static void HomingHawk(SkillBuilder skill)
    {
        // Arrives starts the hunt and Turns starts the return. The return ends with the event
        // number from info, so these two must not collide with it.
        const int Release = 5, FlightFrames = 12, Turns = 1, Arrives = 3;
        var info = new Character4Skill3Level2Skill.Info();
        var flying = new Shot("Morvak/Hawk", Speed: 14) { X = 0.9, Y = 1.6, Radius = 0.8, Frames = FlightFrames, EndEvent = Arrives }.ToProjectile();
        var hovering = new Shot("Morvak/Hawk", Speed: 0) { X = 0, Y = 0, Radius = 1.5, Frames = HawkHuntFrames, MaxVictims = null, EndEvent = Turns }.ToProjectile();
        // Both stages can be ended by force, and this raises Turns. A call during the flight thus
        // skips the hunt, and time running out in the hunt leads to the same return.
        foreach (var stage in new[] { flying, hovering }) stage.lifetimes.Add(new ForceLifetime { eventIdAtEndOfLifetime = Turns });
        // Ends on touching the caster or after 40 frames, whichever comes first. Both raise the
        // same event, so the skill hears of the return even if the hawk misses him.
        var returning = new RangerProjectile
        {
            templatePath = AssetPaths.Effect("Morvak/ReturningHawk"),
            hitBox = new CircleShape { relativePositionOfCenter = Vector2.Zero, radius = 1.4f },
            trajectoryConfig = new BoomerangTrajectoryConfig { initialSpeed = 18, isFollowCaster = true, flip = Vector2.One, followsGround = true },
            lifetimes =
            [
                new ContactCasterLifetime { saveDistance = 0.7f, eventIdAtEndOfLifetime = info.eventId, destroyVfx = new() { templatePath = AssetPaths.Effect(Splinters) } },
                new DurationLifetime { lifetimeInSeconds = Units.Seconds(HawkReturnFrames), eventIdAtEndOfLifetime = info.eventId },
            ],
        };
        // The hunt strikes every 15 frames for 0.1 each, while the return is given no fixed share.
        // The skill lasts one frame beyond the cooldown frame, so that frame is still reached.
        skill.Class<Character4Skill3Level2Skill>(info).Clip("HomingHawk", 14).Chain(9).Immune(0, 14).Sound(3, "Wings1")
            .Launch(Release, flying, Pinning, damage: 0.1, FlightFrames).Launch(When.Event(Arrives), hovering, Pinning, damage: 0.1, HawkHuntFrames, every: 15)
            .Sound(When.Event(Turns), "Wings2").Launch(When.Event(Turns), returning, Impact.Heavy.Pushing(-1.2) with { HitStop = 0 }, damage: null, HawkReturnFrames)
            .Sound(When.Event(info.eventId), "Land1").Lasts(HawkCooldownFrame + 1);
    }

    private static void PierceTheSky(SkillBuilder skill)
    {
        // The falling effects start FallFrames early, so that they come down on the frames of the
        // hits.
        const int First = 19, Last = 37, FallFrames = 4;
        skill.Clip("PierceTheSky", 50).Immune(0, 55).Unleash(9).Gather(9).Effect(0, "Morvak/SkyJavelin", x: -0.3).Sound(8, "Throw2").Sound(13, "Thunder2", volume: 0.6);
        // Sixteen javelins start from 15 to 27 and come down from 19 to 31, which matches the
        // repeated hits from 19 to 33. The positions are for show, since those hits cover the
        // whole screen.
        foreach (var (index, x) in new[] { 2.2, -3.4, 5.2, -1.4, 3.7, -6.2, 6.9, 1.2, -4.7, 3, -2.3, 6, -7, 4.5, -5.4, 1.7 }.Index())
            skill.GroundEffect(First - FallFrames + 0.8 * index, "Morvak/FallingJavelin", x);
        foreach (var x in new[] { -6.4, -4.2, -2, 2.4, 4.4, 6.6 }) skill.GroundEffect(Last - FallFrames, "Morvak/FallingPike", x);
        skill.Sound(First, "Shard1").Sound(First + 5, "Shard2").Sound(First + 10, "Shard3").Hit(First, WholeScreen, Pinning, frames: 14, every: 4)
            .Sound(Last, "ShatterLarge2").Shake(Last, strength: 0.3).Hit(Last, WholeScreen, Impact.Blast.KnockingDown(1.2), damage: 0.52);
    }

    /// <summary>
    /// The slash reaches 2.4 and is only drawn; the hit at 8 covers 3.8 on both sides.
    /// </summary>
    private static void GroundPound(SkillBuilder skill) => skill.Clip("GroundPound", 24).Chain(16).Armor(0, 16).Sound(2, "Jump2").Sound(6, "SwingGreat3").Slash(6, Crush(new(2.4, 130, -30)))
        .GroundEffect(7.5, "Morvak/Crater").Sound(8, "Quake1").Shake(8, strength: 0.25).Hit(8, Area.Around(3.8), Impact.Heavy.KnockingDown(1.2));

    private static void Stampede(SkillBuilder skill)
    {
        // Six strides of three frames run from 5 to 23, one frame before Toss.
        const int Start = 5, Strides = 6, StrideFrames = 3, Toss = 24;
        skill.Clip("Stampede", 34).Chain(28).Immune(0, 30).Sound(0, "Growl2").Effect(0, "Morvak/Stag", follows: true).Sound(Start, "Stampede").Effect(Start, "DustDash");
        for (var stride = 0; stride < Strides; stride++) skill.Lunge(Start + stride * StrideFrames, 1.1, StrideFrames);
        // Foes are dragged 2.2 every 6 frames, the length of two strides, so they stay with him
        // until the toss.
        skill.Hit(Start, new(-1, 0, 2.2, 2.6), Dragging(2.2), frames: 16, every: 6)
            .Swing(Toss, new(3, -25, 85) { Y = 1.3, Flat = 0.95, Color = Bone }, Impact.Launch, damage: 0.46);
    }

    private static void BoneCrush(SkillBuilder skill)
    {
        // Used for the weakened defence and for its display, so that both end together.
        const float CrackedSeconds = 6;
        var cracked = Modifiers.Stat(StatsType.DefScale, -0.3, CrackedSeconds).Showing("Morvak/Cracked", CrackedSeconds);
        skill.Clip("BoneCrush", 33).Chain(25).Armor(0, 25).Gather(13).Effect(0, "Morvak/Skull", x: 2.3, y: 0.9).Sound(3, "Growl2")
            .Sound(14, "SwingGreat2").Sound(16, "ShatterLarge1").Shake(16, strength: 0.25).Hit(16, Area.Ahead(4.1, height: 3), Impact.Blast.Stunning(2).Plus(cracked));
    }

    private static void Avalanche(SkillBuilder skill)
    {
        // The final hit, its sounds and the snowburst hang on this frame. The repeated drags end
        // at 30, so it has to stay later than that.
        const int Last = 35;
        skill.Clip("Avalanche", 52).Immune(0, 57).Unleash(Last).GroundEffect(0, "Morvak/Avalanche").Effect(6, Splinters, x: -1.7, y: 0.2).Sound(6, "Quake1").Shake(6).Sound(10, "Stampede")
            .Hit(12, WholeScreen, Dragging(0.3), frames: 18, every: 5).Shake(16).Sound(20, "Quake2").Shake(25)
            .Sound(Last - 2, "SwingGreat3").GroundEffect(Last, "Morvak/Snowburst").Sound(Last, "ShatterLarge2").Hit(Last, WholeScreen with { Right = 9 }, Impact.Blast, damage: 0.6);
    }
}
