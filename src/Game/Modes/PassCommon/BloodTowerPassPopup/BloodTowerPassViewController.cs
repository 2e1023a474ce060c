/*
 * Shows the free and premium rewards of the tower's pass and claims them. Show sets the buttons
 * and the season text, then hands level, data and both reward lists to the base class, which fills
 * the rows and calls back here for the levels, the reached test and clicks. A click on a cell and
 * the button that claims all both end in ClaimReward.
 */
namespace Vitrail.Modes;

/// <summary>The two tracks of the tower's pass.</summary>
public sealed class BloodTowerPassViewController : BasePassViewController
{
    [Child]
    public readonly Button btnClaimAll;

    [Child("btnUnlockPremium")]
    private readonly Button btnUnlock;

    [Child]
    private readonly SceneObject btnActived;

    [Child("lbHint")]
    private readonly Label lbInfo;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    protected override string ItemPath => AssetPaths.BLOOD_TOWER_PASS_ROW_ITEM_VIEW;

    private BloodTowerPass Pass => new(Hero, ConfigManager);

    public void Show()
    {
        btnActived.Active = Pass.Data.IsUnlockedPack(nameof(PassType.Premium));
        // The unlock button and the activated mark take turns: just one of them is visible.
        btnUnlock.Owner.Active = !btnActived.Active;
        btnClaimAll.Owner.Active = Pass.HasRewardToClaim;
        lbInfo.Text = NewBloodTowerUtils.GetSeasonText(Hero.newBloodTowerData);
        Show(Pass.Level, Pass.Data, RewardsOf(PassType.Normal), RewardsOf(PassType.Premium));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaimAll.Clicked += () => ClaimReward(Pass.ClaimableCells());
        btnUnlock.Clicked += () =>
            ShowPopupUtils.Show<UnlockBloodTowerPassPopup>(AssetPaths.UNLOCK_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_3);
    }

    protected override List<int> GetLevels() => Pass.Table.GetLevels();

    protected override bool SatisfyConditionEnableRowViewOfPack(string packName, int id) => Pass.Level >= id;

    /// <summary>
    /// Filters the claimable cells instead of trusting the click, so a cell that can't be claimed
    /// gives an empty sequence. The track is compared by its enum name, as in "Premium".
    /// </summary>
    protected override void OnClickToRow(string packName, int id) =>
        ClaimReward(Pass.ClaimableCells().Where(cell => cell.Level == id && $"{cell.Track}" == packName));

    /// <summary>
    /// Gives one entry per level. The track's name becomes the pack name that PassData is asked
    /// for, so level 3 of the premium track becomes Id 3 with "Premium".
    /// </summary>
    private List<PassRewardExtra> RewardsOf(PassType track) =>
        GetLevels()
            .ConvertAll(level => PassCommonUtils.ConvertToExtra($"{track}", level, Pass.Table.GetRewards(level, track), ConfigManager));

    private void ClaimReward(IEnumerable<(int Level, PassType Track)> cells)
    {
        // Without rewards nothing is dispatched, but the popup is refreshed all the same.
        if (Pass.Claim(cells) is { Count: > 0 } rewards)
            AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, showPopup: true, AddReason.ClaimBloodTowerPass));
        Owner.GetInParents<BloodTowerPassPopup>()!.Refresh();
    }
}
