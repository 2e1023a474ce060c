/*
 * Gives the current hero's counters their maximum and interval in seconds, then raises golden
 * cards that are below the starting amount. Most limits come straight from KeyConfig; the stamina
 * maximum depends on hero and level, so the capped level is worked out first.
 */
namespace Vitrail.Shell;

/// <summary>Sets the limits of the hero's tickets and keys from the tables; balances are kept.</summary>
public sealed class FinishValidateCharacterCmd : Command
{
    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // InitMainCharacterDataCmd runs earlier in the chain and selects a hero if none was.
        var hero = UserData.GetCurrentCharacter()!;
        var keys = ConfigManager.GetConfig<KeyConfig>();
        var (ticket, card) = (keys.GetVantleTicketConfig(), keys.GetGoldenCardConfig());
        hero.SetVantleTicketConfig(ticket.Max, ticket.intervalInSeconds);
        hero.SetGoldenCardConfig(card.Max, card.intervalInSeconds);
        hero.SetWingTokenConfig(keys.GetWingTokenConfig().Max, keys.GetWingTokenConfig().intervalInSeconds);

        var level = UserDataUtils.GetLevelWithCap(hero, ConfigManager);
        var stamina = ConfigManager.GetConfig<HeroConfig>().FindMaxStamina(hero.CharacterId(), level, out _);
        hero.SetStaminaTicketConfig(stamina, keys.GetStaminaKeyConfig().intervalInSeconds);
        TopUpGoldenCards(hero);
    }

    private void TopUpGoldenCards(MainCharacterData hero)
    {
        // A group without an entry gives 0, so nothing is added to a balance of zero or more.
        var atLeast = ConfigManager.GetConfig<CharacterInitConfig>().GetCharacterInitInfo(hero.groupId)?.GoldenCard ?? 0;
        if (hero.GetGoldenCard() < atLeast)
            hero.goldenCardData.AddKey(atLeast);
    }
}
