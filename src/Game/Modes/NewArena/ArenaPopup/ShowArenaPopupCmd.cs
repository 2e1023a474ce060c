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
                TurnDayAndSeason(reply);
                if (GameContext.Latest == scene)
                    Open(reply);
            }
        );
    }

    protected override string GetAssetPath() => AssetPaths.NEW_MAIN_PVP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    private void TurnDayAndSeason(JoinData reply)
    {
        var (data, season) = (Hero.newArenaData, reply.seasonInfo.seasonId);
        if (reply.isNewDay)
            data.NextDay();
        if (season != data.seasonId && season > 1)
            data.NextSeason();
        data.seasonId = season;
    }

    private void Open(JoinData reply)
    {
        NewArenaUtils.Join(reply, ServerAPI.UserId(Hero));
        GetInstance<ArenaPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        if (reply.notifyNewRank)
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
