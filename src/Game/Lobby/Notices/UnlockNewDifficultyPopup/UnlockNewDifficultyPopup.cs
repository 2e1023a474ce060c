/*
 * Names the difficulty that has just opened. Each showing stores its own closing action, which the
 * base class gets through CloseAction; the notice queue waits for that action before it goes on.
 * Both the close button and the mask around it close the popup.
 */
namespace Vitrail.Lobby;

public sealed class UnlockNewDifficultyPopup : AbsPopup<ShowUnlockNewDifficultyPopupParameter>
{
    [Child]
    private readonly Label lb_difficulty;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly SceneObject btn_mask;

    private Action? onClosed;

    protected override bool EnableBack => true;

    /// <summary>
    /// Read through the field, so it follows the parameter of the current showing.
    /// </summary>
    protected override Action? CloseAction => onClosed;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_mask.GetOrAdd<PressArea>().Clicked.Add(() => Hide(btn_mask));
    }

    protected override void OnShowPopup(ShowUnlockNewDifficultyPopupParameter parameter)
    {
        onClosed = parameter.OnHide;
        lb_difficulty.Text = $"{parameter.DungeonId.Difficulty.ToLocalizeName()} {LocalizationText.GetString("DIFFICULTY")}";
        Focus.Enter(btn_close.Owner);
    }
}
