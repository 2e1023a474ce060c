/*
 * Prepares the offer of buffs for the coming room and opens the popup for it. The offer is loaded
 * into the hero's data and saved before anything is shown. If it turns out empty, the battle
 * starts at once without the popup.
 */
namespace Vitrail.Modes;

/// <summary>Offers the buffs for the room in <see cref="StartBloodTowerParameter"/>.</summary>
public sealed class ShowSelectBuffBloodTowerSignal : Signal;

public sealed class ShowSelectBuffBloodTowerCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private StartNewBloodTowerSignal StartNewBloodTowerSignal { get; set; }

    public override void Execute()
    {
        // A request during a scene change is dropped, before the offer is touched.
        if (SceneLoader.IsLoading)
            return;

        new BuffOffer(Hero, NewBloodTowerUtils.GetFloorStartBloodTowerParameter(), ConfigManager).LoadBuffRandom();
        SaveAndLoadController.SaveFrame();
        // The popup ends only with a pick, so it must not open without anything to pick.
        if (!Hero.newBloodTowerData.ChooseBuffCache.HasBuff)
        {
            StartNewBloodTowerSignal.Dispatch();
            return;
        }

        // Hidden only here, past the early exits, so a dropped request leaves the tower's popup as
        // it was.
        PopupManager.GetPopupShow<NewBloodTowerPopup>()?.Hide();
        GetInstance<SelectBuffBloodTowerPopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.NEW_BLOODTOWER_SELECT_BUFF_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
