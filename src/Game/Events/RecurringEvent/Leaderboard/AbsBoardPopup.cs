/*
 * Switches one scrolling table between two boards. A subclass fills the table in PasteData;
 * ShowBoard calls it on opening and at each change of the total toggle, then scrolls back to the
 * top.
 */
namespace Vitrail.Events;

/// <summary>A window with one list for the daily board and one for the whole event. It opens on the daily one.</summary>
public abstract class AbsBoardPopup<TParameter> : AbsPopup<TParameter>
    where TParameter : AbsShowPopupParameter
{
    [Child]
    protected readonly SceneObject table;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly Toggle dailyButton;

    [Child]
    private readonly Toggle totalButton;

    [Child("btn_close")]
    private readonly Button btnClose;

    protected TParameter Parameter => (TParameter)parameter!;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
        // Only this toggle is heard: on means TOTAL and off means DAILY, which relies on the two
        // tabs excluding each other.
        totalButton.Changed += isTotal => ShowBoard(isTotal ? LEADERBOARD_TYPE.TOTAL : LEADERBOARD_TYPE.DAILY);
    }

    protected override void OnShowPopup(TParameter parameter)
    {
        dailyButton.Start(true);
        totalButton.Start(false);
        // Filled by a direct call, so opening does not depend on a toggle reporting a change.
        ShowBoard(LEADERBOARD_TYPE.DAILY);
    }

    protected abstract void PasteData(LEADERBOARD_TYPE type);

    private void ShowBoard(LEADERBOARD_TYPE type)
    {
        PasteData(type);
        scrollView.ResetPosition();
    }
}
