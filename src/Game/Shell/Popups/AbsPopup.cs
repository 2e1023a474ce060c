namespace Vitrail.Shell;

/// <summary>
/// A window or a whole screen. It is made once, then only switched on and off. While it is on it may handle the back
/// key; see <see cref="PopupManager"/> for who does.
/// </summary>
/// <example>
/// A popup needs a record, a view with its template, a signal with its command, and a line in a binding list:
/// <code>
/// public sealed class RenamePopup : AbsPopup&lt;RenameParameter&gt; { ... }
/// public sealed class ShowRenamePopupSignal : Signal&lt;RenameParameter&gt;;
/// public sealed class ShowRenamePopupCmd : AbsShowPopupCmd&lt;RenamePopup, RenameParameter&gt; { ... }
/// commandBinder.Bind&lt;ShowRenamePopupSignal, ShowRenamePopupCmd&gt;();
/// </code>
/// Full screens carry marks besides: <c>[FullScreen, BackTo&lt;ShowMainScenePopupSignal&gt;]</c>.
/// </example>
public abstract class AbsPopup : View
{
    private ApplicationHandler? backKey;
    private Action? onHide;
    private long openedAt;

    [Inject]
    protected PopupManager PopupManager { get; private set; }

    /// <summary>The popup's own panel, when it has one.</summary>
    protected Panel? panel { get; private set; }

    /// <summary>What it was last shown with.</summary>
    protected AbsShowPopupParameter? parameter { get; private set; }

    /// <summary>Whether the back key may close it.</summary>
    protected abstract bool EnableBack { get; }

    /// <summary>Whether the back key finds it on the list of shown popups, and full screens take it off there.</summary>
    protected virtual bool AddToListShow => true;

    /// <summary>Closes by itself when the connection is lost.</summary>
    protected virtual bool CheckInternet => false;

    /// <summary>Runs after <see cref="Hide()"/> has hidden the popup, but not if it was hidden already.</summary>
    protected virtual Action? CloseAction => null;

    /// <summary>Whether it is topmost and was so before this frame, so that the key press that opens a popup never closes it.</summary>
    public bool CanBack => IsTopmost && Clock.Frame > openedAt;

    protected bool IsTopmost => Owner.ActiveInScene && PopupManager.IsLastestPopup(this);

    public void ShowPopup(AbsShowPopupParameter parameter) =>
        this.WaitUntilFinshRegister(() =>
        {
            this.parameter = parameter;
            OnBeforeShowPopup(parameter);
            NotifyShowPopup();
            if (Owner.Active)
                OnOpened();
            Owner.Active = true;
            OnShowPopup(parameter);
        });

    /// <summary>Shows it once more as it was.</summary>
    public void ReShow() => ShowPopup(parameter!);

    public void NotifyShowPopup() => PopupManager.ShowPopup(this, AddToListShow);

    public void AddListenHidePopup(Action listener) => onHide += listener;

    public void UnListenHidePopup(Action listener) => onHide -= listener;

    public virtual void Hide()
    {
        if (!IsAlive)
            return;
        var closeAction = IsActive ? CloseAction : null;
        Owner.Active = false;
        onHide?.Invoke();
        closeAction?.Invoke();
    }

    /// <summary>For close buttons.</summary>
    public void Hide(SceneObject clicked)
    {
        SoundManager.instance.PlaySfx(Sfx.ClosePopup);
        Hide();
    }

    /// <summary>Lets a button close the popup; the sound of closing replaces the click.</summary>
    protected void BindCloseButton(Button button)
    {
        button.IsSilent = true;
        button.Clicked.Add((SceneObject clicked) => Hide(clicked));
    }

    /// <summary>Leaves towards the screen that the popup belongs to.</summary>
    public virtual void BackPopup(SceneObject? clicked = null)
    {
        PopupManager.BackPopup(this);
        Hide();
    }

    /// <summary>
    /// A day has begun while the popup is open, and all that belongs to the old one was settled and reset. For a popup
    /// that was covered then, it is called again when it is on top.
    /// </summary>
    public virtual void OnNewDay() { }

    /// <summary>Handles the back key.</summary>
    public virtual void ExecuteBack() => BackPopup();

    /// <summary>Runs on every show, before the popup appears.</summary>
    protected virtual void OnBeforeShowPopup(AbsShowPopupParameter parameter) { }

    /// <summary>Fills the widgets; the popup is active already.</summary>
    protected abstract void OnShowPopup(AbsShowPopupParameter parameter);

    /// <summary>Takes its place above the others of its camera.</summary>
    protected virtual void onEnable()
    {
        panel = Get<Panel>();
        Utils.ShowPanelWithNextDepth(panel);
    }

    protected override void OnActivated()
    {
        OnOpened();
        if (CheckInternet)
            InternetManager.CheckInternet(this);
    }

    protected override void OnDeactivated()
    {
        backKey?.UnListenOnBack(OnListenBack);
        PopupManager.DisablePopup(this, false);
        InternetManager.UnCheckInternet(this);
    }

    protected override void OnDestroyed()
    {
        PopupManager.DestroyPopup(this);
        base.OnDestroyed();
    }

    /// <summary>Listens after all others, so that one press of the back key never closes two popups.</summary>
    private void OnOpened()
    {
        backKey?.UnListenOnBack(OnListenBack);
        backKey = ApplicationHandler.instance;
        backKey.ListenOnBack(OnListenBack);
        openedAt = Clock.Frame;
        onEnable();
        PopupManager.RaiseOver(this);
    }

    private void OnListenBack()
    {
        if (!EnableBack || !CanBack || PopupManager.HasJustClosed)
            return;
        ExecuteBack();
        // It sounds like the close button, unless something else came up instead.
        if (!IsAlive || !Owner.Active)
            SoundManager.instance.PlaySfx(Sfx.ClosePopup);
    }
}

/// <summary>A popup that reads a record of its own kind.</summary>
public abstract class AbsPopup<TParameter> : AbsPopup
    where TParameter : AbsShowPopupParameter
{
    protected sealed override void OnBeforeShowPopup(AbsShowPopupParameter parameter) => OnBeforeShowPopup((TParameter)parameter);

    protected sealed override void OnShowPopup(AbsShowPopupParameter parameter) => OnShowPopup((TParameter)parameter);

    protected virtual void OnBeforeShowPopup(TParameter parameter) { }

    protected abstract void OnShowPopup(TParameter parameter);
}
