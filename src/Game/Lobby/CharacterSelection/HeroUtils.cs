/*
 * Answers what a hero is called and whether the player may use it. Names come from localization
 * keys built from group and sub id. Unlocking joins ownership with a map feature tied to the hero,
 * and the checks over all heroes build on that test, so a change to IsCharacterUnlocked also
 * decides when the bundle offers appear.
 */
namespace Vitrail.Lobby;

public static class HeroUtils
{
    extension(Utils)
    {
        // Group 2 with sub id 1 looks up CHARACTER_2_1_NAME.
        public static string GetCharacterName(CharacterId characterId) =>
            LocalizationText.GetString($"CHARACTER_{characterId.GroupId}_{characterId.SubId}_NAME");

        public static string GetCharacterName(Character hero) => GetCharacterName(new CharacterId(hero.ToInt(), 1));

        // Gives the enum member's identifier, not localized text; an undefined value becomes
        // Davoziv.
        public static string GetDefaultCharacterName(Character character) =>
            $"{(Enum.IsDefined(character) ? character : Character.Davoziv)}";

        /// <summary>A hero is unlocked if the player owns it, or any of the player's heroes has won its battle.</summary>
        public static bool IsCharacterUnlocked(Character character, UserData userData, ConfigManager configManager) =>
            userData.IsUnlockCharacter(character) || IsCharacterUnlockedByMap(character, userData, configManager);

        // Davoziv has no feature in this table, so the result for him is false, and
        // IsUnlockAllCharacter has to exempt him by name.
        public static bool IsCharacterUnlockedByMap(Character character, UserData userData, ConfigManager configManager)
        {
            FeatureName? feature = character switch
            {
                Character.Durud => FeatureName.Character2,
                Character.Zoriv => FeatureName.Character3,
                Character.Morvak => FeatureName.Character4,
                Character.Dazave => FeatureName.Character5,
                _ => null,
            };
            // One hero with the feature is enough to unlock it for the whole account.
            return feature is { } needed
                && userData.mainCharacterDatas.Exists(hero => FeatureUtils.IsUnlockFeature(needed, hero, configManager));
        }

        /// <summary>All except the first hero, who is always unlocked.</summary>
        public static bool IsUnlockAllCharacter(UserData userData, ConfigManager configManager) =>
            Enum.GetValues<Character>()
                .All(character => character == Character.Davoziv || IsCharacterUnlocked(character, userData, configManager));

        /// <summary>Whether to show the offers of several heroes.</summary>
        public static bool CheckBtnUnlockAllChar(UserData userData, ConfigManager configManager) =>
            !IsUnlockAllCharacter(userData, configManager);
    }
}
