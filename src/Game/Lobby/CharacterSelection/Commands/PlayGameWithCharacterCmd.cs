/*
 * Switches the running game to another of the player's heroes by updating the saved selection, the
 * injected hero and the data cached for the lobby.
 */
namespace Vitrail.Lobby;

/// <summary>Makes one of the player's heroes the current one and leaves the hero selection.</summary>
public sealed class PlayGameWithCharacterSignal : Signal<Character>;

public sealed class PlayGameWithCharacterCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PlayTimeManager? PlayTimeManager { get; set; }

    [Inject]
    private SuggestFirstLoginTriggerLogic SuggestFirstLoginTriggerLogic { get; set; }

    public override void Execute()
    {
        // Checked first, so a missing hero throws before any state has changed.
        var hero =
            UserDataUtils.GetMainCharacterData(UserData, Character)
            ?? throw new InvalidOperationException($"The player has no {Character}");
        UserData.SetSelectCharacter(hero.createId);
        // Drops the bound dungeon, so later injections do not receive one chosen before the
        // switch.
        InjectionBinder.Unbind<DungeonId>();
        // From here on, commands that inject MainCharacterData receive this hero.
        InjectionBinder.BindShared(hero);
        PlayTimeManager?.MainCharacterData = hero;
        FeatureUtils.UnlockFeaturesByOwnedCharacters(hero, UserData, ConfigManager);
        SuggestFirstLoginTriggerLogic.Start(UserData);
        // Static data outlives the switch, so it is cleared by hand.
        LobbyAnnouncementsStaticData.challengeMetaData = null;
        NewArenaUtils.ResetRankingData();
        Metrics.Hero.SendHeroPlay(hero, ConfigManager);
    }
}
