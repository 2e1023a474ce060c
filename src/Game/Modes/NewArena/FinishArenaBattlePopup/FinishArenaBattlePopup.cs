/*
 * Shows victory or defeat, the change in points and the new rank. OnShowPopup needs a
 * FinishArenaBattlePopupParameter; it works out the player's new standing from the server's reply
 * and stores it in NewArenaUtils, then draws it. The button and the back action both leave through
 * BackToArenaMain.
 */
namespace Vitrail.Modes;

/// <summary>The result of a duel. Leaving it leads back to the arena.</summary>
public sealed class FinishArenaBattlePopup : AbsBattlePopup
{
    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbAddPoint;

    [Child]
    private readonly SceneObject rose;

    [Child]
    private readonly ArenaProgressView rankProgress;

    [Child]
    private readonly Button btnArena;

    [Inject]
    private ShowAdsInterstitialSignal ShowAdsInterstitialSignal { get; set; }

    public override void ExecuteBack() => BackToArenaMain();

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick(btnArena, BackToArenaMain);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var duel = (FinishArenaBattlePopupParameter)parameter;
        var (isWon, reply, before) = (duel.DungeonResult == DungeonResult.Completed, duel.EndDuel, NewArenaUtils.MainCharacterInfo);
        // Points stop at zero: with 10 points and a change of -25 the player has 0 left, while the
        // label is still given -25. The fields not named here keep their old values.
        var after = before with
        {
            rankName = reply.ArenaRankName,
            rankTier = reply.rankTier,
            point = Math.Max(0, before.point + reply.addPoint),
        };
        NewArenaUtils.UpdateCharacterInfo(after, NewArenaUtils.Opponents);
        CameraUtils.SetCameraEnabled(CameraGroup.UI_1, false);
        lbTitle.Text = LocalizationText.GetString(isWon ? "VICTORY" : "DEFEAT");
        lbAddPoint.ShowPointChange(reply.addPoint);
        Kit.TintRose(rose, isWon ? Look.Gold : Look.Of(Tone.Dark));
        rankProgress.Show(after, ConfigManager);
        Focus.Enter(btnArena.Owner);
    }

    private void BackToArenaMain()
    {
        // The callback is empty because leaving doesn't depend on how the ad ends.
        ShowAdsInterstitialSignal.Dispatch(new((_, _) => { }, "Arena Finish - Click BackToArenaMain"));
        LeaveToLobby(PopupKey.PVP);
    }
}
