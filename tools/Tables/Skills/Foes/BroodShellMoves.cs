/*
 * Declares group 5003's one attack, its passive and its death on top of the mechanics that
 * FoeMoves gives it.
 */
namespace Vitrail.Tables;

/// <summary>Snaps through light hits, and lets its leeches out when it dies.</summary>
public sealed class BroodShellMoves() : FoeMoves(5003)
{
    protected override void Declare()
    {
        Attack().Power(1.2).Clip("Snap", 48).Warn(2).Lunge(18, 0.4).Swing(21, new(1.8, 80, -20) { Y = 0.6, Flat = 0.8 }, Impact.Heavy).Sound(21, "Snare", volume: 0.6);

        // Has no frame of its own: the passive's class fires it through the manual trigger below.
        var brood = new SpawnCharacterAction { groupId = 5004, subId = SpawnCharacterAction.SubIdOfSummoner, spawnCount = 2, spawnInterval = 0.12f, relativeSpawnPosition = Units.Point(0, 0.5) };
        Passive(1).Class<Character5003PassiveSkill1>().Do(When.Manual(), brood);
        Shatter("Shatter", "ShatterLarge2", frame: 0).Effect(0, "Drowned/Brood", y: 0.9);
    }
}
