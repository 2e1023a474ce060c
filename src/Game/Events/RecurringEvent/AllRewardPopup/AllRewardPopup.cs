/*
 * Lists received rewards under a title and can take in more while it is open. OnShowPopup fills
 * the window from its parameter, and Join shows it again with both lists in one. When the list
 * holds a character, the button also asks for the unique item highlight.
 */
namespace Vitrail.Events;

/// <summary>Lists everything that one grant brought.</summary>
[StaysOverScreens]
public sealed class AllRewardPopup : AbsPopup<RecurringEventAllRerwardParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Button btnCancel;

    [Child]
    private readonly ReceivedList received;

    private bool haveUniqueItem;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowHighlightUniqueItemPopupSignal ShowHighlightUniqueItemPopupSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Join adds the callbacks together, so those of joined grants run in the order in which the
    /// grants came.
    /// </summary>
    protected override Action? CloseAction => Shown.OnClose;

    /// <summary>
    /// Needs a parameter to be set, so Join is meant for a popup that has already been shown.
    /// </summary>
    private RecurringEventAllRerwardParameter Shown => (RecurringEventAllRerwardParameter)parameter!;

    /// <summary>Adds what is paid while the window is open.</summary>
    public void Join(RecurringEventAllRerwardParameter added) =>
        ShowPopup(
            new RecurringEventAllRerwardParameter([.. Shown.listReward, .. added.listReward], Shown.cameraGroup)
            {
                TitleKey = added.TitleKey == Shown.TitleKey ? added.TitleKey : "OBTAINED",
                OnClose = Shown.OnClose + added.OnClose,
            }
        );

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnCancel);
        btnCancel.Clicked += () =>
        {
            if (haveUniqueItem)
                ShowHighlightUniqueItemPopupSignal.Dispatch();
        };
    }

    protected override void OnShowPopup(RecurringEventAllRerwardParameter parameter)
    {
        lb_title.Text = LocalizationText.GetString(parameter.TitleKey);
        // Worked out anew on each showing from the whole list, so a character from the first grant
        // still counts after a Join.
        haveUniqueItem = parameter.listReward.Exists(reward => reward is CharacterRewardLogic);
        received.Show(parameter.listReward, MainCharacterData.CharacterId(), ConfigManager);
        SoundManager.instance.PlaySfx(Sfx.CardShopRevealCard);
    }
}
