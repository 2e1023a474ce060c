/*
 * Shows one bundle at a time from a list that is queried when the popup opens. OnShowPopup fills
 * the list and chooses the first page; from then on the arrows change the index through
 * JumpToIndex, which updates the navigator and draws the bundle. The list stays as it is while the
 * popup is open, so a reload redraws the same entry. The stored close action runs in OnClosed,
 * unless HideAfterPurchase has taken it.
 */
namespace Vitrail.Economy;

/// <summary>Pages through the bundles of one category that are on offer for money.</summary>
public sealed class FirstPurchasePopup : AbsPopup<ShowFirstPurchaseParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly BundleView bundle;

    [Child]
    private readonly PopupNavigator navigator;

    [Child]
    private readonly Button btn_close;

    private List<BundleProductInfo> availableBundleProductInfos = [];
    private int currentProductIndex;
    private string trigger = "";
    private Action? onClose;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RefreshPackMainScenePopupSignal RefreshPackMainScenePopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override Action CloseAction => OnClosed;

    /// <summary>Hides without running the close action, which the caller takes over.</summary>
    public Action? HideAfterPurchase()
    {
        // The field is cleared before Hide, so that OnClosed cannot run the action and leave the
        // caller to run it a second time. A second call returns null.
        var action = onClose;
        onClose = null;
        Hide();
        return action;
    }

    public void ShowAvailableItem()
    {
        // An index outside the list gives null, so a reload with an empty list draws nothing.
        if (availableBundleProductInfos.ElementAtOrDefault(currentProductIndex) is { } shown)
            bundle.Show(shown, lb_title, trigger);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        navigator.Turned += step => JumpToIndex(currentProductIndex + step);
    }

    protected override void OnShowPopup(ShowFirstPurchaseParameter parameter)
    {
        (onClose, trigger) = (parameter.OnClose, $"{parameter.SourceOfOpen}");
        availableBundleProductInfos = PackUtils.GetAllBundleSatisfyActive(parameter.PackCategory, Hero, ConfigManager);
        // Clears the flag that the LoopLose condition reads. It must follow the query above, or
        // offers that depend on the flag would be missing from the list.
        StaticDataRunTime.SetShouldAutoShowFirstPurchase(false);
        Focus.Enter(btn_close.Owner);
        // The empty case has to be handled first, because Math.Clamp throws when its upper bound
        // is -1. A listed BundleId takes precedence; otherwise Revere chooses the last bundle
        // instead of the first.
        if (availableBundleProductInfos.Count == 0)
            Hide();
        else if (availableBundleProductInfos.FindIndex(each => each.Id == parameter.BundleId) is >= 0 and var wanted)
            JumpToIndex(wanted);
        else
            JumpToIndex(parameter.Revere ? availableBundleProductInfos.Count - 1 : 0);
    }

    private void JumpToIndex(int index)
    {
        currentProductIndex = Math.Clamp(index, 0, availableBundleProductInfos.Count - 1);
        navigator.UpdateKnobs(currentProductIndex, availableBundleProductInfos.Count);
        ShowAvailableItem();
    }

    private void OnClosed()
    {
        // The refresh is dispatched even if HideAfterPurchase has already taken the close action.
        RefreshPackMainScenePopupSignal.Dispatch();
        onClose?.Invoke();
    }
}
