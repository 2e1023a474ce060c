/*
 * Shows the current difficulty on a button that opens and closes a list of rows. Init has to come
 * first: it sets the limit, locks the rows and selects the current difficulty. A click on a row
 * calls Select(chosen), which closes the list and either refuses or informs the listeners, then
 * leaves the change and the redraw to the overload with isInit. Subclasses can replace the virtual
 * steps for visibility, locking, the effect of a choice and the refusal.
 */
namespace Vitrail.Lobby;

/// <summary>Shows a difficulty and opens a list of all four. The base class serves the adventure.</summary>
public class DifficultySelectionView : View
{
    [Child]
    private readonly Button btn_select;

    [Child]
    private readonly Label lb_difficulty;

    [Child]
    private readonly Sprite sp_difficulty;

    [Child]
    private readonly List<DifficultyItemView> list;

    [Child("list")]
    private readonly TweenScale TweenScale;

    private Action? onShow;
    private Action<Difficulty>? onSelect;
    /// <summary>
    /// A request to close the list, raised by a click or by deactivation and carried out in
    /// OnFrame.
    /// </summary>
    private bool isClickedElsewhere;

    public Difficulty difficulty { get; private set; }

    protected Difficulty highestDifficulty { get; set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected ShowTooltipPopupSignal ShowTooltipPopupSignal { get; private set; }

    [Inject]
    private ChangeAdventureDifficultySignal ChangeAdventureDifficultySignal { get; set; }

    public void Init(Difficulty current, Difficulty highest)
    {
        InitDifficulty();
        // Has to precede the locking of the rows, because an override of IsLocked may replace the
        // value.
        highestDifficulty = highest;
        DLog.Log($"set highest: {highest}");
        list.ForEach(row => row.Lock(IsLocked(row, highest)));
        // This overload skips the test against the limit and the onSelect listeners, since the
        // player has chosen nothing yet.
        Select(current, isInit: true);
    }

    public void TakeFocus() => Focus.Enter(btn_select.Owner);

    public void ListenOnShowDifficulty(Action listener) => onShow += listener;

    public void ListenOnSelectDifficulty(Action<Difficulty> listener) => onSelect += listener;

    /// <summary>The player's choice; a locked difficulty is refused.</summary>
    public void Select(Difficulty chosen)
    {
        ActiveTableDifficulty(false);
        // Closing the list hides the focused row, and the default next control would close the screen.
        TakeFocus();
        DLog.Log($"select: {chosen}, {highestDifficulty}");
        // Relies on the enum's values rising with the difficulty.
        if (chosen > highestDifficulty)
        {
            NotifyUnlockDifficulty(chosen);
            return;
        }

        // Listeners run before the change, so the difficulty property still holds the old value
        // for them.
        onSelect?.Invoke(chosen);
        Select(chosen, isInit: false);
    }

    public void Select(Difficulty chosen, bool isInit)
    {
        // Choosing the same difficulty again has no effect beyond the redraw. The redraw must
        // still run, as the first Init may pass the value that the property already has by
        // default.
        if (chosen != difficulty)
            OnExecuteSelect(chosen, isInit);
        list.ForEach(row => row.Mark(row.Difficulty == chosen));
        difficulty = chosen;
        lb_difficulty.Text = DifficultyItemView.NameOf(chosen);
        sp_difficulty.SpriteName = DifficultyItemView.IconOf(chosen);
    }

    public void ActiveTableDifficulty(bool isOpen)
    {
        TweenScale.Owner.Active = isOpen;
        // Drops a pending request, which would otherwise close a list that has just been opened.
        isClickedElsewhere = false;
        lb_difficulty.Color = isOpen ? Look.Gold : Look.Cream;
    }

    /// <summary>Decides whether the selector is shown at all.</summary>
    protected virtual void InitDifficulty() => Owner.Active = FeatureUtils.IsUnlockFeature(FeatureName.HardHellMode, Hero, ConfigManager);

    protected virtual bool IsLocked(DifficultyItemView row, Difficulty highest) => row.Difficulty > highest;

    protected virtual void OnExecuteSelect(Difficulty chosen, bool isInit)
    {
        // Init passes true, so showing the current difficulty does not report a change.
        if (!isInit)
            ChangeAdventureDifficultySignal.Dispatch(chosen);
    }

    protected virtual void NotifyUnlockDifficulty(Difficulty chosen)
    {
        // Tells two refusals apart: a difficulty above the highest playable one is announced as
        // coming soon, the others as locked.
        var term = chosen > WorldMapUtils.GetHighestDifficultyPlayable() ? "COMING_SOON" : "CLICK_NODE_LOCK";
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(term)));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_select.Clicked += Toggle;
        foreach (var row in list)
            row.Get<Button>()!.Clicked += () => Select(row.Difficulty);
    }

    /// <summary>
    /// Paired with OnDeactivated, so the view listens to clicks across the interface only while it
    /// is active.
    /// </summary>
    protected override void OnActivated() => Interface.Clicked += OnAnyClick;

    protected override void OnDeactivated()
    {
        Interface.Clicked -= OnAnyClick;
        // The flag outlasts the inactive time, so the first OnFrame afterwards closes a list that
        // was left open.
        isClickedElsewhere = true;
    }

    protected override void OnFrame()
    {
        if (isClickedElsewhere)
            ActiveTableDifficulty(false);
    }

    /// <summary>
    /// A click on a row also counts as elsewhere. The select button is left out because Toggle
    /// handles it; otherwise the click that opens the list would also ask to close it.
    /// </summary>
    private void OnAnyClick(SceneObject clicked) => isClickedElsewhere = clicked != btn_select.Owner;

    private void Toggle()
    {
        // The object's Active flag is the record of whether the list is open, so the test below
        // sees the new state. The animation and the onShow listeners run only on opening.
        ActiveTableDifficulty(!TweenScale.Owner.Active);
        if (!TweenScale.Owner.Active)
            return;

        TweenScale.Restart();
        onShow?.Invoke();
    }
}
