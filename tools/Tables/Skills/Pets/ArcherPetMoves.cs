/*
 * Declares the attacks of companion group 202 and its two kinds. The kind constant becomes the
 * level of the strike, trait and gift, so both kinds live in one list without replacing each other
 * or the level 0 arrival that PetMoves declares beforehand. The shots are shared templates, which
 * the skills fire at fixed frames of their clips.
 */
namespace Vitrail.Tables;

/// <summary>Thimble's bolts pierce a whole row from afar; Quill stays closer and bursts to all sides.</summary>
public sealed class ArcherPetMoves() : PetMoves(202)
{
    private const int Thimble = 1, Quill = 2;

    private static readonly Shot Dart = new("Companions/Dart", Speed: 16) { Y = 0.45, Radius = 0.35, Frames = 16 };
    /// <summary>
    /// Keeps Dart's height and radius. The null replaces the limit on victims, which is what lets a
    /// bolt go through a whole row.
    /// </summary>
    private static readonly Shot Bolt = Dart with { Effect = "Companions/Bolt", Speed = 20, Frames = 14, MaxVictims = null };

    protected override void Declare()
    {
        NormalAttack(20).Class("Character202SkillNormalAttack1Level1").Sound(10, "Shot2", volume: 0.5).Shoot(10, Dart, Impact.Light);

        // The builder is kept in a variable because the loop adds to this same skill and drops
        // what the calls return. Three bolts leave six frames apart, the last at 22 of 36.
        var bolts = Strike(Thimble, 36);
        foreach (var frame in new[] { 10, 16, 22 }) bolts.Sound(frame, "Shot1", volume: 0.7).Shoot(frame, Bolt, Impact.Light);
        Trait(Thimble, StatsType.CriticalChanceScale, "Gold");
        Gift(Thimble, StatsType.CriticalChanceScale, "Gold");

        // The hit box opens at frame 14 and stays for 15 frames, striking again every 5, so it
        // closes at 29, before the clip ends at 34.
        Strike(Quill, 34).Effect(10, "Companions/Quills", y: 0.5).Sound(10, "Shard1").Sound(16, "Shard2").Sound(22, "Shard3")
            .Hit(14, Area.Around(3.4, height: 3.2), Impact.Light, frames: 15, every: 5);
        Trait(Quill, StatsType.CriticalDmgScale, "Violet");
        Gift(Quill, StatsType.CriticalDmgScale, "Violet");
    }
}
