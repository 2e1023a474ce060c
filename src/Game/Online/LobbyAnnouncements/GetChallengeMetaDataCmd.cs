namespace Vitrail.Online;

/// <summary>Sent on each day and for each hero, which also tells the server that the hero is played.</summary>
public sealed class GetChallengeMetaDataSignal : Signal;

/// <summary>The ticket counts have been stored.</summary>
public sealed class UpdateChallengeModeStatusSignal : Signal;

public sealed class GetChallengeMetaDataCmd : HeroCmd
{
    [Inject]
    private UpdateChallengeModeStatusSignal UpdateChallengeModeStatusSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Background.Send<ChallengeMetaData>(LobbyAnnouncementsAPI.GetChallengeMetaData(Hero), Store);

    private void Store(ChallengeMetaData tickets)
    {
        LobbyAnnouncementsStaticData.challengeMetaData = tickets;
        Take(tickets.bossMode, ref Hero.newBossModeData.ticket);
        Take(tickets.bloodTower, ref Hero.newBloodTowerData.ticket);
        UpdateChallengeModeStatusSignal.Dispatch();

        static void Take(ChallengeModeData mode, ref int ticket) =>
            ticket = mode.currentTicket == ChallengeModeData.NoTicketCount ? ticket : mode.currentTicket;
    }
}
