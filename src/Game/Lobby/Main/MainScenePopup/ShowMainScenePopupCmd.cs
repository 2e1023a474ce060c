/*
 * Opens the lobby's main screen and then runs the work that is due when the player arrives there.
 * Execute shows the background first and then the popup, sets off waiting deliveries, orders and
 * announcements, and saves. The view metric goes out last, behind a flag.
 */
namespace Vitrail.Lobby;

/// <summary>Opens the lobby's main screen.</summary>
public sealed class ShowMainScenePopupSignal : Signal;

public sealed class ShowMainScenePopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowMainBackgroundViewSignal ShowMainBackgroundViewSignal { get; set; }

    [Inject]
    private GetRemoveAdsPackSubSignal GetRemoveAdsPackSubSignal { get; set; }

    [Inject]
    private CheckLobbyAnnouncementSignal CheckLobbyAnnouncementSignal { get; set; }

    [Inject]
    private DeliverEventGoodsSignal DeliverEventGoodsSignal { get; set; }

    public override void Execute()
    {
        ShowMainBackgroundViewSignal.Dispatch(UIContext.Main);
        // Without an instance nothing is shown, but the steps below still run.
        GetInstance<MainScenePopup>()?.ShowPopup(new EmptyShowPopupParameter());
        ClaimDelivery.DeliverWaiting();
        ServerOrder.RepeatAll();
        DeliverEventGoodsSignal.Dispatch();
        GetRemoveAdsPackSubSignal.Dispatch();
        CheckLobbyAnnouncementSignal.Dispatch();
        SaveAndLoadController.Save();
        // Once the flag is set, later visits end here, so the metric isn't sent again.
        if (StaticDataRunTime.GetFirstViewLobby())
            return;
        StaticDataRunTime.SetFirstViewLobby(true);
        Metrics.General.SendViewLobby(Hero, ConfigManager);
    }

    protected override string GetAssetPath() => AssetPaths.MAIN_SCENE_POPUP;
}
