/*
 * Holds only the enum that tells Dungeon battles from Pvp ones.
 */
namespace Vitrail.Battle;

public class CombatContext
{
    public enum PlayMode
    {
        Dungeon = 0,
        Pvp = 1,
    }
}
