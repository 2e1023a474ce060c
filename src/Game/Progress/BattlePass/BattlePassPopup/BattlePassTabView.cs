/*
 * Switches the popup between rewards and quests. Setup must come first, as it stores the type that
 * UpdateData checks and the action that Click runs; the popup also calls Click itself to open on a
 * tab.
 */
namespace Vitrail.Progress;

/// <summary>A tab with a red dot while something behind it can be claimed.</summary>
public sealed class BattlePassTabView : AbsBattlePassView
{
    [Child]
    private readonly SceneObject notification;

    private BattlePassTab tab;
    private Action? onClick;

    public void Setup(BattlePassTab kind, Action action)
    {
        (tab, onClick) = (kind, action);
        Get<PressArea>()!.Clicked += Click;
    }

    public void Click()
    {
        onClick?.Invoke();
        Get<Toggle>()!.Value = true;
    }

    public void UpdateData() =>
        notification.Active =
            tab == BattlePassTab.Rewards ? BattlePassUtils.HasRewardToClaim(Pass, Table) : BattlePassUtils.HasQuestToClaim(Pass);
}
