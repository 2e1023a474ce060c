/*
 * Compares a hero's level with the maximum that UserDataUtils finds for its character id.
 */
namespace Vitrail.Player;

public static class ExpUtilities
{
    /// <summary>1 for characters without levels.</summary>
    public static int GetMaxLevel(ConfigManager configManager, CharacterId characterId) =>
        UserDataUtils.GetMaxLevel(characterId, configManager);

    public static bool IsMaxLevel(ConfigManager configManager, CharacterId characterId, int level) =>
        level == GetMaxLevel(configManager, characterId);

    /// <summary>
    /// Progress within a level does not count: with a maximum of 60, a hero at 59.9 can gain and
    /// one at 60 cannot.
    /// </summary>
    public static bool CanGainExp(ConfigManager configManager, MainCharacterData hero) =>
        Numbers.ToInt(hero.level) < GetMaxLevel(configManager, hero.CharacterId());
}
