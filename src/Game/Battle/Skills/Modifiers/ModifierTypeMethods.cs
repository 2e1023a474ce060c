/*
 * Ranks a modifier type by its enumeration value, so renumbering ModifierType changes the ranks.
 */
namespace Vitrail.Battle;

public static class ModifierTypeMethods
{
    public static int Rank(this ModifierType type) => (int)type;
}
