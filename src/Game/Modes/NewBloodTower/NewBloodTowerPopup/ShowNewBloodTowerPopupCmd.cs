/*
 * Opens the tower once the server has answered a request to join. The reply drives everything in a
 * fixed order: floor rewards of the stored season are paid, the season, tickets and pass are
 * updated, and only then is the popup shown, as it reads that data. The settled rewards are
 * announced next, and the save and the metric follow. Nothing is shown or changed here before the
 * reply arrives.
 */
namespace Vitrail.Modes;

public sealed class ShowNewBloodTowerPopupSignal : Signal<TriggerReason>;

/// <summary>Joins the season, opens the tower and grants the floor rewards that are due.</summary>
public sealed class ShowNewBloodTowerPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private TriggerReason Reason { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowSettledRewardsSignal ShowSettledRewardsSignal { get; set; }

    private BloodTowerData Tower => Hero.newBloodTowerData;

    public override void Execute() =>
        ServerRequest.Query.Send<BloodTowerBackEndData>(NewBloodTowerAPI.Join(Hero, UserData.iapData), OnJoined);

    protected override string GetAssetPath() => AssetPaths.NEW_BLOODTOWER_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    private void OnJoined(BloodTowerBackEndData reply)
    {
        // Before a new season forgets the floors that were cleared in the last one.
        var floors = TakeFloorRewards();
        SettledRewards.Pay(floors, AddReason.BloodTowerClearFloor, Hero, InjectionBinder);
        UpdateSeason(reply);
        // The turn of a season pays for its pass as well.
        var areAllFromFloors = floors.Count > 0 && floors.Count == Hero.unseenRewards.Count;
        GetInstance<NewBloodTowerPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        // The title speaks of floors only if they account for all unseen rewards. With two rewards
        // from floors and three unseen, something else was paid too, and the general title is
        // used.
        ShowSettledRewardsSignal.Dispatch(new() { TitleKey = areAllFromFloors ? "FLOOR_CLEARED" : ShowSettledRewardsParameter.Kept });
        // Saved after both the payment and the log of claimed floors, so that the two are stored
        // together.
        SaveAndLoadController.Save();
        Metrics.BloodTower.SendBloodTowerEnter(Hero, ConfigManager, NewBloodTowerUtils.GetDateTimeFormatSendMetric(Hero), Reason);
    }

    private void UpdateSeason(BloodTowerBackEndData reply)
    {
        var season = reply.seasonInfo;
        NewBloodTowerUtils.UpdateTickets(Hero, reply);
        (Tower.startSeasonTime, Tower.endSeasonTime) = (season.startTime, season.endTime);
        (Tower.numRaid, Tower.maxNumRaid) = (reply.raidPerDay, season.maximumRaidPerDay);

        // Compared before seasonId is overwritten below; afterwards the two ids would be equal and
        // the turn would go unnoticed.
        var isNewSeason = Tower.seasonId != season.seasonId;
        // Settles the old pass while its data is still there, because InitPassBloodTower sets the
        // packs up anew further down.
        BloodTowerPassTurn.Settle(Hero, ConfigManager, InjectionBinder, reply.updatedTime, isNewSeason);
        if (isNewSeason)
        {
            Tower.seasonId = season.seasonId;
            Tower.ResetSeason();
            // Continuing the old season's run would count every floor below it as cleared.
            NewBloodTowerUtils.Abandon(Hero);
        }

        // A hero without a pass gets one in the middle of a season too, but keeps the season's
        // progress and run, which only a new season clears.
        var needsPass = isNewSeason || !Hero.bloodTowerPass.IsExist;
        if (needsPass)
            InitPassBloodTower();
        if (needsPass || reply.isNewDay)
            Tower.lastDayJoin = reply.updatedTime;
        // A new pass gets a fresh set of quests; an existing one goes through the regular reset,
        // which is given the server's time.
        if (needsPass)
            BloodTowerPassQuestFactory.ResetQuests(Hero.bloodTowerPass, reply.updatedTime);
        else
            BloodTowerPassTurn.Reset(Hero.bloodTowerPass, reply.updatedTime);
    }

    private void InitPassBloodTower()
    {
        // Creates a pack for each name in PassType, then unlocks only the normal one.
        Hero.bloodTowerPass.InitPack(Enum.GetNames<PassType>());
        Hero.bloodTowerPass.UnlockPack(nameof(PassType.Normal));
    }

    private List<AbsRewardLogic> TakeFloorRewards()
    {
        // Checks each floor from 1 to the highest reached, as several can be due at once. ToList
        // fixes the result before the floors are logged: a lazy query would run again for the
        // rewards and test floors that are already marked as claimed.
        var due = Enumerable
            .Range(1, NewBloodTowerUtils.GetHighestBloodTower(Hero).FloorId)
            .Where(floor => NewBloodTowerUtils.IsClearFloor(floor, Hero, ConfigManager) && Tower.CanClaimRewardClearFloor(floor))
            .ToList();
        // Logging goes with collecting, so the next join does not pay the same floor again. A
        // caller must therefore pay what this method returns.
        due.ForEach(Tower.AddLogClearFloor);

        var infos = due.SelectMany(ConfigManager.GetConfig<NewBloodTowerConfig>().GetClearRewardFloor);
        return NewBloodTowerUtils.ParseRewards(infos, ConfigManager);
    }
}
