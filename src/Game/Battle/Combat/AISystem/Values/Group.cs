/*
 * Holds one optional group name, which stays null until something sets it.
 */
namespace Vitrail.Battle.AI;

public sealed class Group
{
    public string? group;
}
