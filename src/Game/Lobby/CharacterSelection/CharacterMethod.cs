namespace Vitrail.Lobby;

/// <summary>Heroes and their group ids; saves and battles store only the group.</summary>
public static class CharacterMethod
{
    private static readonly Character[] ByGroup = [Character.Davoziv, Character.Durud, Character.Zoriv, Character.Morvak, Character.Dazave];

    public static Character ToCharacter(this int groupId) =>
        groupId is >= 1 and <= 5 ? ByGroup[groupId - 1] : throw new ArgumentException($"Not found Character by groupId {groupId}");

    /// <summary>The group id of a hero; 1 for a value that names none.</summary>
    public static int ToInt(this Character character) => Math.Max(0, Array.IndexOf(ByGroup, character)) + 1;

    public static bool IsMainCharacter(this int groupId) => groupId < 6;
}
