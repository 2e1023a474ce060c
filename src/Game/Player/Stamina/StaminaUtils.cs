namespace Vitrail.Player;

public static class StaminaUtils
{
    /// <summary>How many keys a hero can hold at its level.</summary>
    public static int GetMaxStamina(MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<HeroConfig>().FindMaxStamina(hero.CharacterId(), UserDataUtils.GetLevelWithCap(hero, configManager), out _);
}
