/*
 * Announces an unlocked feature with its name and icon and holds the player for a moment before it
 * can be closed. OnShowPopup fills the view, locks the button and starts a delay; AllowClose then
 * unlocks and focuses it. The button and the back action both end in Close, which runs the
 * caller's callback, records the feature and saves.
 */
namespace Vitrail.Lobby;

public sealed class FeatureUnlockPopup : AbsPopup<ShowFeatureUnlockPopupParameter>
{
    /// <summary>Seconds in which it cannot be closed, so that a hasty press does not skip it.</summary>
    private const double DELAY_CLOSE_TIME = 1.5;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Button btn_close;

    private ShowFeatureUnlockPopupParameter shown;
    private TaskHandle? closeDelay;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    /// <summary>
    /// Ties the back action to the button, so that the delay holds for both.
    /// </summary>
    protected override bool EnableBack => btn_close.CanBePressed;

    public override void ExecuteBack() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_close.Clicked += Close;
    }

    protected override void OnShowPopup(ShowFeatureUnlockPopupParameter parameter)
    {
        shown = parameter;
        var info = ConfigManager.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(parameter.FeatureName)!;
        var name = LocalizationText.GetString(info.localizeFeatureName).ToFirstLetterUpcase();
        lb_desc.Text = string.Format(LocalizationText.GetString("UNLOCK_FEATURE_FORMAT"), name);
        sp_icon.Show(AtlasNames.ATLAS_ELEMENT, info.icon);
        // The icon may be twice as wide as it is high: a height of 100 gives a box of 200 by 100.
        sp_icon.FitInto(2 * info.height, info.height);
        btn_close.SetUsable(false);
        // Ends a delay left from an earlier showing, which would otherwise unlock the button too
        // soon.
        closeDelay?.Stop();
        closeDelay = Tasks.WaitThenInvoke(DELAY_CLOSE_TIME, AllowClose, this);
    }

    private void AllowClose()
    {
        btn_close.SetUsable(true);
        Focus.Enter(btn_close.Owner);
    }

    private void Close()
    {
        // Copied first, because Hide or the callback may lead to a new showing that replaces the
        // shown parameter.
        var (feature, onClose) = (shown.FeatureName, shown.OnClose);
        Hide();
        onClose?.Invoke();
        // Does nothing if the feature is already recorded. It stands before the save so that the
        // record is there when saving starts.
        Hero.featureUnlockedData.UnlockFeature(feature);
        SaveAndLoadController.SaveFrame();
    }
}
