/*
 * The context letters, saved as the prefix of a version text like "A_1".
 */
namespace Vitrail.Player;

public enum CONFIG_CONTEXT
{
    A = 0,
    B = 1,
    C = 2,
}
