/*
 * Tells equipment fragments from pet fragments, with None as the default.
 */
namespace Vitrail.Player;

public enum FragmentType
{
    None = 0,
    Equipment = 1,
    Pet = 2,
}
