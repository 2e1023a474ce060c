namespace Vitrail.Online;

public sealed class CheckLobbyAnnouncementSignal : Signal;

public sealed class GetChallengeMetaDataSignal : Signal;

// NotBuilt.Yet(): the announcements.
public static class LobbyAnnouncementsStaticData
{
    public const int maxArenaTicket = 12,
        maxBloodTowerTicket = 3,
        maxBossModeTicket = 3;

    private static readonly RunState<ChallengeMetaData?> Challenges = new(() => null);

    public static ChallengeMetaData? challengeMetaData
    {
        get => Challenges.Value;
        set => Challenges.Value = value;
    }
}

public sealed class ChallengeMetaData
{
    public ChallengeModeData arena = new(),
        bloodTower = new(),
        bossMode = new();
}

public sealed class ChallengeModeData
{
    public int currentTicket;
}
