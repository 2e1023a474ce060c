namespace Vitrail.Online;

public sealed class GetChallengeMetaDataSignal : Signal;

/// <summary>The ticket counts have been stored.</summary>
public sealed class UpdateChallengeModeStatusSignal : Signal;

public sealed class GetChallengeMetaDataCmd : HeroCmd
{
    [Inject]
    private UpdateChallengeModeStatusSignal UpdateChallengeModeStatusSignal { get; set; }

    public override void Execute() =>
        LobbyAnnouncementsAPI.Request.Send<ChallengeMetaData>(LobbyAnnouncementsAPI.GetChallengeMetaData(Hero), Store);

    private void Store(ChallengeMetaData tickets)
    {
        LobbyAnnouncementsStaticData.challengeMetaData = tickets;
        UpdateChallengeModeStatusSignal.Dispatch();
    }
}
