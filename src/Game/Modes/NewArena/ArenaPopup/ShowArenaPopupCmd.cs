namespace Vitrail.Modes;

public sealed class ShowArenaPopupSignal : Signal;

/// <summary>Joins the season, then opens the arena and the rewards that are due. It is also how the arena is refreshed.</summary>
public sealed partial class ShowArenaPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowReceiveRewardArenaSignal ShowReceiveRewardArenaSignal { get; set; }

    [Inject]
    private ShowCurrentRewardAddedSignal ShowCurrentRewardAddedSignal { get; set; }

    public override void Execute()
    {
        var snapshot = GZip.Compress(Json.Write(ArenaHeroes.Snapshot(Hero, ConfigManager)));
        var power = StatUtils.GetPower(Hero, ConfigManager);
        var scene = GameContext.Latest;
        ServerRequest.Claim.Send<JoinData>(
            NewArenaAPI.JoinSeason(Hero, power, Application.Version, snapshot, UserData.iapData, Hero.countryInfo),
            reply =>
            {
                // The server reports a new day only once, so it counts even if the player has moved on.
                TurnDay(reply);
                var isNewSeason = TurnSeason(reply.seasonInfo.seasonId);
                if (GameContext.Latest == scene)
                    Open(reply, isNewSeason);
            }
        );
    }

    protected override string GetAssetPath() => AssetPaths.NEW_MAIN_PVP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    /// <summary>The end of the day also reveals a new day whose reply was lost.</summary>
    private void TurnDay(JoinData reply)
    {
        var data = Hero.newArenaData;
        if (reply.isNewDay || reply.nextDayAt > data.nextDayAt)
            data.NextDay();
        data.nextDayAt = Math.Max(data.nextDayAt, reply.nextDayAt);
    }

    /// <summary>Returns whether a new season began.</summary>
    private bool TurnSeason(int season)
    {
        var data = Hero.newArenaData;
        var isNew = season != data.seasonId && season > 1;
        if (isNew)
            data.NextSeason();
        data.seasonId = season;
        return isNew;
    }

    private void Open(JoinData reply, bool isNewSeason)
    {
        NewArenaUtils.Join(reply, ServerAPI.UserId(Hero));
        GetInstance<ArenaPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        if (reply.notifyNewRank && !isNewSeason)
            ShowReceiveRewardArenaSignal.Dispatch(new(ArenaRewardType.Tier, reply, () => ShowSeasonReward(reply)));
        else
            ShowSeasonReward(reply);
    }

    private void ShowSeasonReward(JoinData reply)
    {
        if (reply.havePreviousSeasonRankReward)
            ShowReceiveRewardArenaSignal.Dispatch(
                new(ArenaRewardType.Season, reply.previousSeasonRankInfo, ShowCurrentRewardAddedSignal.Dispatch)
            );
        else
            ShowCurrentRewardAddedSignal.Dispatch();
    }
}
