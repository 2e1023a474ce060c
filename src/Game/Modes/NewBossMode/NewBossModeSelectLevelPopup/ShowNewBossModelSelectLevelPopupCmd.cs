/*
 * Opens the level popup on its own UI camera, then reports to the metrics how the boss mode was
 * entered.
 */
namespace Vitrail.Modes;

/// <summary>Opens the levels of <see cref="NewBossModeStaticDataManager.PickedTrial"/>.</summary>
public sealed class ShowNewBossModeSelectLevelPopupSignal : Signal;

public sealed class ShowNewBossModelSelectLevelPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    /// <summary>
    /// EnterTrigger was stored when the season was joined, so that comes first. The report is sent
    /// even if there is no popup instance to show.
    /// </summary>
    public override void Execute()
    {
        GetInstance<NewBossModeSelectLevelPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        Metrics.NewBossMode.SendEnterBossMode(Hero, ConfigManager, $"{NewBossModeUtils.EnterTrigger}");
    }

    protected override string GetAssetPath() => AssetPaths.NEW_BOSS_MODE_SELECT_LEVEL_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
