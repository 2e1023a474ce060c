/*
 * Lets the player watch a video for an extra reward after a first clear. Show works out the bonus
 * and reveals the button, which stays hidden when there is nothing to offer. A press hides the
 * button and marks the view busy until the video fails or the granted reward's popup calls back.
 */
namespace Vitrail.Battle;

/// <summary>Offers the last of a node's first-clear rewards again, multiplied, for a video.</summary>
public sealed class DungeonFirstTimeAdsBonusContainer : View
{
    [Child]
    private readonly Button btn_ads;

    [Child]
    private readonly Label ads_description;

    /// <summary>
    /// Set by Show before the button appears, so it is present whenever a video has been watched.
    /// </summary>
    private AbsRewardLogic? bonus;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    /// <summary>The video or its reward is on screen.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Row(
                name,
                Kit.Button("btn_ads", "", Tone.Amber, height: 30, label: "ads_description")
                    .Gap(4)
                    .With(Kit.Icon("sp_bonus", "", 22), Kit.Icon("sp_video", "video", 22))
                    .With(new VideoSign())
                    .FadeIn()
                    .Hidden()
            )
            .With(new DungeonFirstTimeAdsBonusContainer());

    public void Show(DungeonWinParameter parameter, DungeonId dungeonId)
    {
        var info = ConfigManager.GetConfig<DungeonFirstTimeRewardConfig>().GetFirstTimeReward(dungeonId);
        // The pattern needs a positive multiple and at least one reward type, of which it takes
        // the last. Value and Quantity are read at their last entries too, so the three lists must
        // end with the same reward.
        if (parameter.firstTimeRewards.Count == 0 || info is not { AdsMultiple: > 0, RewardType: [.., var type] })
            return;
        // Only the value is multiplied, not the quantity, and the cast drops the fraction: 25
        // times 1.5 gives 37.
        bonus = RewardUtils.ParseToRewardInfo(
            type.ToItemType(),
            (int)(info.Value[^1] * info.AdsMultiple),
            info.Quantity[^1],
            ConfigManager
        );
        if (bonus == null)
            return;
        ads_description.Text = $"X{info.AdsMultiple}";
        btn_ads.Owner.FindChild("sp_bonus")!.Get<Sprite>()!.Show(bonus.AtlasName(), bonus.IconName(Hero.CharacterId(), ConfigManager));
        btn_ads.Owner.Active = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_ads.Clicked += RequestAds;
    }

    /// <summary>A lesson that points at a way out takes all other presses.</summary>
    protected override void OnFrame() => btn_ads.IsGrey = TutorialPopup.IsPointing;

    private void RequestAds()
    {
        // Hidden during the request, so that one offer cannot start two videos.
        btn_ads.Owner.Active = false;
        IsBusy = true;
        DLog.Log($"Endgame Ads {bonus}");
        // The last callback undoes the press: the button returns and the view is no longer busy,
        // so the player can try again.
        WatchVideoSignal.Dispatch(new(AdRewardReason.BloodBonus, OnVideoWatched, _ => (btn_ads.Owner.Active, IsBusy) = (true, false)));
    }

    /// <summary>
    /// The button stays hidden after a success, so the bonus is claimed once. The view stays busy
    /// until the reward's own callback runs.
    /// </summary>
    private void OnVideoWatched() =>
        AddRewardFromItemInfoSignal.Dispatch(new(bonus!, () => IsBusy = false, showPopup: true, AddReason.AdsWinDungeon));
}
