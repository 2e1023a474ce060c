/*
 * Declares the attacks of companion group 203, whose two kinds are told apart by the level in
 * their skill ids. Both projectiles come from one template, and traits and gifts go through the
 * helpers of PetMoves, which hand the modifier to the owner.
 */
namespace Vitrail.Tables;

/// <summary>Wick breathes fire over the nearest foes; Murr throws the book at one and stuns it.</summary>
public sealed class MagePetMoves() : PetMoves(203)
{
    private const int Wick = 1, Murr = 2;
    private const float HealingSeconds = 2;

    private static readonly Shot Mote = new("Companions/Mote", Speed: 11) { Y = 0.5, Radius = 0.4, Frames = 20, EndEffect = "PickUp" };
    /// <summary>
    /// Speed and flight frames stay those of Mote; only the look, height, radius and end effect
    /// change.
    /// </summary>
    private static readonly Shot Book = Mote with { Effect = "Companions/Book", Y = 0.6, Radius = 0.5, EndEffect = "Companions/Pages" };

    protected override void Declare()
    {
        NormalAttack(22).Sound(11, "Spark1", volume: 0.5).Shoot(11, Mote, Impact.Light);

        // The flames hit from frame 18 for 20 frames, every 5, and so stop at 38, just inside the
        // clip of 40.
        Strike(Wick, 40).Sound(11, "Flame1").Sound(21, "Flame2").Effect(11, "Companions/Flare", 0.4, 0.7, follows: true)
            .Hit(18, new(-0.2, -0.8, 4.2, 1.8), Impact.Light, frames: 20, every: 5);
        Trait(Wick, StatsType.SkillScale, "Violet");
        // Healing is no stat, so this takes the overload that accepts a finished modifier. The
        // seconds are given twice, once for the healing and once for its effect, and must agree.
        // The amount stays 1 because the skill's power multiplies it.
        Gift(Wick, Modifiers.Healing(1, HealingSeconds), "Green", HealingSeconds);

        Strike(Murr, 36).Sound(4, "Pages1").Sound(17, "Throw1").Shoot(17, Book, Impact.Heavy.Stunning(2));
        Trait(Murr, StatsType.AetherGainUpScale, "Blue");
        Gift(Murr, StatsType.SkillScale, "Violet");
    }
}
