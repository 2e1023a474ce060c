namespace Vitrail.Tables;

/// <summary>
/// The heroes' finishing moves. All keep one timeline: the hero closes in, strikes, and holds the pose while the victim
/// cracks. Only the last hit is real, because any hit ends the victim's guard break and its death starts the victory.
/// </summary>
public static class Finishes
{
    private const int Arrival = 8, Prelude = 16, Strike = 34, Shatter = 62, CameraLeaves = 76, End = 84;
    private const float OfferDistance = 4.5f;
    private const int Davoziv = 1, Durud = 2, Zoriv = 3, Morvak = 4, Dazave = 5, Glassblower = 40012, Leviathan = 50000, Unframed = 60010;

    private static readonly Victim Boss = new(Gap: 3.1, Chest: 2.1);
    private static readonly Victim Duellist = new(Gap: 2.2, Chest: 1.1);

    /// <summary>The skill's minor id is the boss's group, or 1 in the arena.</summary>
    public static SkillBuilder Finish(this SkillBuilder skill)
    {
        var victim = skill.Id.MinorId == 1 ? Duellist : Boss;
        skill.Class($"Character{skill.Id.GroupId}SkillFinishMove", victim.Settings).Immune(0, End + 30).FaceEnemy(0).Approach(0, maxDistance: -1, victim.Gap, Arrival).Effect(0, "DustDash");
        return (skill.Id.GroupId, skill.Id.MinorId) switch
        {
            (Davoziv, Glassblower) => WindowLance(skill, victim),
            (Davoziv, Leviathan) => Ride(skill, victim),
            (Davoziv, Unframed) => Reframing(skill, victim),
            (Davoziv, _) => PassingCut(skill, victim),
            (Durud, _) => FallingBell(skill, victim),
            (Zoriv, _) => BlackMoon(skill, victim),
            (Morvak, _) => Pounce(skill, victim),
            (Dazave, _) => LastDance(skill, victim),
            _ => throw new ArgumentException($"{skill.Id}: the hero has no finishing move"),
        };
    }

    private static SkillBuilder PassingCut(SkillBuilder skill, Victim victim) => skill.Clip("FinishDavoziv", End).Gather(26)
        .Sound(28, "Dash1").Effect(28, "DustDash").Lunge(28, 2 * victim.Gap, frames: 4).Slash(28, Arc.Level(2.6) with { Seconds = 0.3 }).Sound(Strike, "MirrorParry")
        .Crack(victim, "Cross", passesAt: 28);

    private static SkillBuilder WindowLance(SkillBuilder skill, Victim victim) => skill.Class("Character1SkillFinishMove40012", victim.Settings).Clip("FinishGlassblower", End).Gather(30)
        .Sound(Arrival + 2, "PaneRise").Show(Arrival + 2, "Finishes/RoseWindow", new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(1.7, 1.4) }, Strike - Arrival - 2)
        .Effect(Strike, "Finishes/Lance", x: 3.6, y: 1.4).Sound(Strike, "Light")
        .Crack(victim, "Cross");

    /// <summary>The joint "Saddle" in the Leviathan's clip carries the hero: on its head while it bucks, then down to the ground.</summary>
    private static SkillBuilder Ride(SkillBuilder skill, Victim victim)
    {
        const int Leap = 10, Dismount = 46, Landing = 59;
        var ride = new Character1SkillFinishMove50000.Info
        {
            distance = OfferDistance, minGap = (float)victim.Gap, attachmentJoint = "Saddle", upAxis = Vector3.Up, attachmentFrame = Leap, attachmentDuration = 8, detachmentFrame = Landing + 2,
            cameraFrame = Leap, camYSmoothness = 0.1f, cameraDuration = Landing - Leap,
        };
        return skill.Class<Character1SkillFinishMove50000>(ride).Clip("FinishLeviathan", End).Gather(Strike)
            .Sound(Leap, "Jump1").Effect(Leap, "DustLand").Sound(20, "BossRoar", pitch: CombatSounds.VoiceOf(Leviathan)).Sound(Strike, "HitCritical2").Sound(Strike, "Light")
            .Sound(Dismount, "Jump2").Sound(Landing, "Land1").Effect(Landing + 1, "Drowned/Splash")
            .Crack(new(Gap: 0, Chest: 3.1) { CameraHeight = 1, Zoom = 1.05f, Clip = "Ridden" }, "Cross");
    }

    /// <summary>A window closes around the victim, and the hero leaps over it along the class's curves to cut through both.</summary>
    private static SkillBuilder Reframing(SkillBuilder skill, Victim victim)
    {
        const int Leap = 13;
        var settings = new Character1SkillFinishMove60010.Info { distance = OfferDistance, minGap = (float)victim.Gap, startFrame = Leap };
        return skill.Class<Character1SkillFinishMove60010>(settings).Clip("FinishUnframed", End).Gather(30).Sound(Arrival, "PaneRise").Sound(Leap, "Jump1").Effect(Leap, "DustLand")
            .Zoom(Leap + 1, victim.Zoom, x: victim.Gap / 2, y: 0, frames: Strike - Leap)
            .Slash(Strike - 4, Arc.Down(2.6) with { Seconds = 0.3 }).Sound(Strike, "MirrorParry").Effect(Strike + 1, "Shockwave").Effect(Shatter, "Bosses/FrameBurst", x: -victim.Gap)
            .Crack(victim, "Cross", passesAt: Strike - 4, prelude: Shown("Bosses/EmptyFrame", Arrival, Shatter, 0));
    }

    private static SkillBuilder FallingBell(SkillBuilder skill, Victim victim) => skill.Clip("FinishDurud", End)
        .Sound(Prelude, "Summon").Slash(Strike - 3, new(2, 130, -25) { Width = 0.42 }).Effect(Strike, "Shockwave", x: 1.2).Sound(Strike, "BellToll1").Sound(Strike, "Quake1")
        .Crack(victim, "Toll", prelude: Shown("Finishes/Bell", Prelude, Strike + 8, victim.Chest));

    private static SkillBuilder BlackMoon(SkillBuilder skill, Victim victim) => skill.Clip("FinishZoriv", End).Gather(30)
        .Sound(Prelude, "Shadow").Sound(Strike, "Thunder1")
        .Crack(victim, "Storm", prelude: Shown("Finishes/Moon", Arrival + 2, Shatter, victim.Chest + 2.3));

    private static SkillBuilder Pounce(SkillBuilder skill, Victim victim) => skill.Clip("FinishMorvak", End)
        .Sound(4, "Growl1").Sound(Prelude, "Jump1").Effect(Prelude, "DustLand").Lunge(Prelude, victim.Gap * 0.6, frames: 12)
        .Lunge(30, victim.Gap * 1.4, frames: 4).Sound(31, "SwingGreat1").Effect(Strike + 1, "Shockwave").Sound(Strike, "HitCritical1")
        .Crack(victim, "Claws", passesAt: Prelude);

    private static SkillBuilder LastDance(SkillBuilder skill, Victim victim)
    {
        skill.Clip("FinishDazave", End).Sound(Arrival, "Gust1").Lunge(Arrival + 1, victim.Gap, frames: 14).Lunge(Arrival + 15, victim.Gap, frames: 10).Sound(Strike, "Lantern1");
        foreach (var (turn, height) in new[] { 1.5, 2.3, 2.7, 2 }.Index())
            skill.Slash(10 + 6 * turn, Arc.Around(2) with { Y = height, Tilt = turn % 2 == 0 ? 14 : -14 }).Sound(10 + 6 * turn, $"SwingCurved{1 + turn % 3}", volume: 0.7);
        return skill.Crack(victim, "Blossom", passesAt: Arrival + 4, prelude: Shown("Finishes/Petals", Arrival + 2, Strike + 6, victim.Chest));
    }

    /// <summary>The camera and all that happens to the victim. Its effects hang on one modifier, since a second would replace the first.</summary>
    /// <param name="passesAt">The frame from which a hero who ends behind the victim goes there.</param>
    private static SkillBuilder Crack(this SkillBuilder skill, Victim victim, string strike, int? passesAt = null, VfxConfig? prelude = null)
    {
        List<VfxConfig> effects = [Shown($"Finishes/{strike}", Strike, Shatter, victim.Chest), Shown("Finishes/Cracks", Strike + 6, Shatter, victim.Chest)];
        if (prelude != null) effects.Add(prelude);
        if (passesAt is { } frame) skill.Zoom(frame, victim.Zoom, x: -victim.Gap / 2, victim.CameraHeight, frames: CameraLeaves - frame);
        skill.Zoom(2, victim.Zoom, x: victim.Gap / 2, victim.CameraHeight, frames: CameraLeaves - 2)
            .OnEnemy(0, new VibrateModifierConfig { xAmplitude = 0.03f, frequency = 14, duration = Units.Seconds(Shatter), vfx = effects });
        if (victim.Clip is { } clip)
            skill.OnEnemy(1, new PlayAnimationModifierConfig { name = clip });
        else
            skill.OnEnemy(Strike, new PlayAnimationModifierConfig { name = AnimationName.Stagger.HARD })
                .OnEnemy(Strike + 3, new PauseAnimationModifierConfig { durationInSeconds = Units.Seconds(Shatter - Strike - 4) });

        return skill.Shake(Strike, strength: 0.3).Sound(Strike + 6, "Shard1").Sound(Strike + 14, "Shard2").Sound(Strike + 20, "Shard3")
            .Hit(Shatter, Area.Around(10, height: 10).Grown(3), Impact.None).Adjust<CastProjectileAction>(hit => hit.projectile.isHpPercent = true)
            .SlowMotion(Shatter + 3, speed: 0.35, seconds: 0.8);
    }

    private static VfxConfig Shown(string effect, int from, int to, double y) => new()
    {
        frame = from,
        ttl = Units.Seconds(to - from),
        vfx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect(effect), attachment = new VfxAction.RelativePositionAttachment { relativePosition = Units.Point(0, y) } },
    };

    /// <param name="Gap">Units between the hero and the victim's middle.</param>
    /// <param name="Chest">The height at which the effects play.</param>
    private sealed record Victim(double Gap, double Chest)
    {
        /// <summary>Above the hero's feet.</summary>
        public double CameraHeight { get; init; } = 2.4;

        public float Zoom { get; init; } = 1.4f;

        /// <summary>Plays through the whole finish, in place of the held pose in which it cracks.</summary>
        public string? Clip { get; init; }

        public FinishMoveSkill.Info Settings => new() { distance = OfferDistance, minGap = (float)Gap };
    }
}
