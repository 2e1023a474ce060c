namespace Vitrail.Foundation;

public static partial class Utils
{
    /// <summary>Heroes are bought or met on the way through the adventure.</summary>
    public static bool IsCharacterUnlocked(Character character, UserData userData, ConfigManager configManager) =>
        userData.IsUnlockCharacter(character) || IsCharacterUnlockedByMap(character, userData, configManager);

    public static bool IsCharacterUnlockedByMap(Character character, UserData userData, ConfigManager configManager) => throw NotBuilt.Yet();
}
