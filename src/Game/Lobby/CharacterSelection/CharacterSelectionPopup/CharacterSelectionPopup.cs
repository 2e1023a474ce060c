/*
 * Runs the hero selection page. Opening it refreshes the tabs and selects the current hero; a tab
 * click selects another. Both go through Select, which decides whether the hero is playable,
 * switches the panels to match and reports the view.
 */
namespace Vitrail.Lobby;

/// <summary>The five heroes, one of them shown in detail.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class CharacterSelectionPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btn_back;

    [Child]
    private readonly List<TabCharacterView> tabCharacterContainer;

    [Child]
    private readonly CharacterSelectionInfoContainer infoContainer;

    [Child]
    private readonly CharacterProgressView progressView;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private PopupNotifyManager PopupNotifyManager { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private OnViewCharacterInfoSignal OnViewCharacterInfoSignal { get; set; }

    [Inject]
    private PlayGameWithCharacterSignal PlayGameWithCharacterSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Needs a current hero to exist, as both opening the page and going back depend on it.
    /// </summary>
    private Character DefaultCharacter => UserData.GetCurrentCharacter()!.groupId.ToCharacter();

    /// <summary>Continues with the current hero; before the lobby was ever entered it asks whether to quit.</summary>
    public override void ExecuteBack()
    {
        // The back button is hidden in this state, so the quit question answers back requests that
        // come from elsewhere.
        if (PopupManager.FirstSelectCharacter)
            ShowConfirmPopupSignal.Dispatch(ShowConfirmPopupParameter.Quit());
        else
            PlayGameWithCharacterSignal.Dispatch(DefaultCharacter);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_back.Clicked += ExecuteBack;
        foreach (var tab in tabCharacterContainer)
            tab.Get<Button>()!.Clicked += () => Select(tab.Character);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        btn_back.Owner.Active = !PopupManager.FirstSelectCharacter;
        // Filled at each opening, so levels and weapon styles gained since the last visit appear.
        foreach (var tab in tabCharacterContainer)
            tab.Fill(UserData, ConfigManager);
        Select(DefaultCharacter);
        infoContainer.FocusMainButton();
        PopupNotifyManager.Check(UIContext.CharacterSelection, () => { });
    }

    private void Select(Character character)
    {
        var hero = UserDataUtils.GetMainCharacterData(UserData, character);
        // Davoziv is playable once created, while the others must also be unlocked. A created but
        // locked Zoriv is therefore treated as not playable.
        var isPlayable = hero != null && (character == Character.Davoziv || Utils.IsCharacterUnlocked(character, UserData, ConfigManager));
        progressView.Owner.Active = isPlayable;
        if (isPlayable)
            progressView.Show(hero!, ConfigManager, RemoteConfig);
        // Style tabs and the progress panel exclude each other: a playable hero shows progress,
        // any other shows styles to explore.
        infoContainer.Show(character, showStyles: !isPlayable);
        foreach (var tab in tabCharacterContainer)
            tab.SetSelected(tab.Character == character);
        // Sent for the selection made on opening too, not just for taps.
        OnViewCharacterInfoSignal.Dispatch(character);
    }
}
