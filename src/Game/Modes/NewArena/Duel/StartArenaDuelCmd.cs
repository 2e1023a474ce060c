namespace Vitrail.Modes;

public sealed class StartArenaDuelSignal : Signal<ArenaCharacterInfo>;

/// <summary>Asks for a duel and rebuilds the opponent. The server takes the ticket; the next join brings the new count.</summary>
public sealed partial class StartArenaDuelCmd : HeroCmd
{
    [Inject]
    private ArenaCharacterInfo Info { get; set; }

    [Inject]
    private ShowArenaMatchingInfoPopupSignal ShowArenaMatchingInfoPopupSignal { get; set; }

    [Inject]
    private ShowBuyArenaTagPopupSignal ShowBuyArenaTagPopupSignal { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    public override void Execute()
    {
        if (NewArenaUtils.Ticket < 1)
        {
            ShowBuyArenaTagPopupSignal.Dispatch();
            return;
        }
        var (scene, offered) = (GameContext.Latest, NewArenaUtils.Opponents);
        ServerRequest.Claim.Send(
            NewArenaAPI.StartDuel(Hero, Info.userId),
            Rebuild,
            opponent =>
            {
                // Before a late reply the player may have left the arena, and a join or a refresh has withdrawn the duel.
                if (GameContext.Latest == scene && PopupManager.IsShowPopup<ArenaPopup>() && NewArenaUtils.Opponents == offered)
                    Begin(opponent);
            }
        );
    }

    private MainCharacterData Rebuild(string text)
    {
        var reply = ServerRequest.Parse<DuelData>(text);
        var opponent = reply.isBot
            ? ArenaHeroes.FromBot(Info.groupId, reply.botConfig.equipmentConfig, ConfigManager)
            : ArenaHeroes.FromSnapshot(Info.groupId, reply.characterInventoryData ?? new(), ConfigManager);
        opponent.displayName = Info.name;
        return opponent;
    }

    private void Begin(MainCharacterData opponent)
    {
        NewArenaUtils.CharacterBattleInfo = new(Info, NewArenaUtils.MainCharacterInfo, opponent, Hero);
        ShowArenaMatchingInfoPopupSignal.Dispatch();
        Metrics.Resource.SendTagOut(Hero, ConfigManager, NewArenaUtils.SeasonInfo.seasonId, NewArenaUtils.GetRankForMetric(), "arena", 1);
    }
}
