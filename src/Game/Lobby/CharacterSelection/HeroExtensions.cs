/*
 * Maps each listed hero to a fixed group id, so the numbers do not follow the enum's own values.
 * The ref argument is overwritten in both outcomes: Durud gives 2 and true.
 */
namespace Vitrail.Lobby;

public static class HeroExtensions
{
    /// <summary>False, and the first hero's group, for anyone else.</summary>
    public static bool ConvertToGroupId(this Character character, ref int groupId)
    {
        int? known = character switch
        {
            Character.Davoziv => 1,
            Character.Durud => 2,
            Character.Zoriv => 3,
            Character.Morvak => 4,
            Character.Dazave => 5,
            _ => null,
        };
        groupId = known ?? 1;
        return known != null;
    }
}
