/*
 * Runs a conversation from its first line to its last. OnShowPopup takes the lines and shows the
 * first directly; each press of the next button then advances the step and dispatches the line as
 * a signal, which the mediator at the end passes back to SetText. After the last line the popup
 * hides, which stops the typing and calls EndDialogAction.
 */
namespace Vitrail.Lobby;

/// <summary>A conversation, typed out one line at a time beside its speaker.</summary>
public sealed class DialogPopup : AbsPopup<ShowDialogTutorialParameter>
{
    private const int DefaultIconSize = 820,
        CharactersPerStep = 11;

    [Child]
    private readonly Button btnNext;

    [Child]
    private readonly GroupItemDiaLog groupLeft;

    [Child]
    private readonly GroupItemDiaLog groupRight;

    [Child]
    private readonly Label lbTextDialog;

    [Child]
    private readonly SceneObject itemViewContainer;

    [Child("itemViewContainer")]
    private readonly List<ItemView> listItemReward;

    private IReadOnlyList<DialogPopupInfo> lines = [];
    /// <summary>
    /// Index of the current line in the conversation.
    /// </summary>
    private int step;
    private TaskHandle? typing;

    /// <summary>Called whenever the popup closes.</summary>
    public Action? EndDialogAction { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowStepDiaLogTutorialSignal ShowStepDiaLogTutorialSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardSignal { get; set; }

    protected override bool EnableBack => false;

    /// <summary>A line that is on neither side changes only the rewards.</summary>
    public void SetText(DialogPopupInfo line)
    {
        // Runs for each line, so that a line without a reward clears the items of the one before.
        ShowRewards(line.HasReward ? RewardsOf(line) : []);
        var side = line.GetPosition();
        if (side is not (PivotTutorialText.Left or PivotTutorialText.Right))
            return;
        // The portrait's size and places come from the first line for the whole conversation; an
        // IconSize of 0 or less there means 820.
        var (first, isLeft) = (lines[0], side == PivotTutorialText.Left);
        (groupLeft.Owner.Active, groupRight.Owner.Active) = (isLeft, !isLeft);
        var size = first.IconSize > 0 ? first.IconSize : DefaultIconSize;
        (isLeft ? groupLeft : groupRight).Show(line, size, isLeft ? first.PositionLeft : first.PositionRight);
        // Otherwise the earlier line's routine would go on writing into the same label.
        typing?.Stop();
        typing = Tasks.Run(Type(LocalizationText.GetString(line.LocalizedDialogText)), Segment.Fixed, owner: this);
    }

    /// <summary>The popup only shows rewards; the caller grants them with this.</summary>
    public void ReceiveReward(List<AbsRewardLogic> rewards) =>
        AddRewardSignal.Dispatch(new(rewards, () => { }, showPopup: false, AddReason.Dialog));

    /// <summary>
    /// Both indexes count from 0 and must exist, or the lookup throws.
    /// </summary>
    public AbsRewardLogic GetEquipmentRewardEnhanceTutorial(int dialogIndex, int rewardIndex) => RewardsOf(lines[dialogIndex])[rewardIndex];

    protected override void OnCreated()
    {
        base.OnCreated();
        btnNext.Clicked += NextStep;
    }

    protected override void OnShowPopup(ShowDialogTutorialParameter parameter)
    {
        (lines, step) = (parameter.Lines, 0);
        // Clears what an earlier conversation left behind. If there are no lines, the popup stays
        // blank and the first press closes it.
        groupLeft.Owner.Active = groupRight.Owner.Active = false;
        lbTextDialog.Text = "";
        ShowRewards([]);
        Focus.Enter(btnNext.Owner);
        if (lines.Count > 0)
            SetText(lines[0]);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        typing?.Stop();
        EndDialogAction?.Invoke();
    }

    private List<AbsRewardLogic> RewardsOf(DialogPopupInfo line) =>
        [
            .. ConfigManager
                .GetConfig<TutorialTextPopupConfig>()
                .GetRewardInDialog(line.GetAllReward(), line.GetAllQuantity())
                .OfType<AbsRewardLogic>(),
        ];

    private void ShowRewards(List<AbsRewardLogic> rewards)
    {
        listItemReward.GrowTo(rewards.Count, itemViewContainer, AssetPaths.ITEM_VIEW);
        listItemReward.ShowRewards(rewards, Hero.CharacterId(), ConfigManager);
    }

    private IEnumerator<Wait> Type(string text)
    {
        // A text of 25 characters shows 11, then 22, then all 25, one step a frame. One of up to
        // 11 appears at once.
        for (var length = CharactersPerStep; length < text.Length; length += CharactersPerStep)
        {
            lbTextDialog.Text = text[..length];
            yield return Wait.Frame;
        }
        lbTextDialog.Text = text;
    }

    /// <summary>
    /// With two lines, the first press shows the second line and the next press hides the popup. A
    /// press during the typing goes on to the next line and does not complete the current one.
    /// </summary>
    private void NextStep()
    {
        if (++step < lines.Count)
            ShowStepDiaLogTutorialSignal.Dispatch(lines[step]);
        else
            Hide();
    }
}

/// <summary>
/// Closes the loop from NextStep to SetText: without it a press would advance the step but leave
/// the old line on the screen.
/// </summary>
public sealed class TutorialDiaLogMediator : Mediator<DialogPopup>
{
    [Inject]
    private ShowStepDiaLogTutorialSignal ShowStepDiaLogTutorialSignal { get; set; }

    protected override void OnRegister() => Listen(ShowStepDiaLogTutorialSignal, view.SetText);
}
