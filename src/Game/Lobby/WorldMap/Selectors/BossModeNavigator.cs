/*
 * Steps a level through 1 to max and shows it on one of two buttons, depending on whether it is
 * locked. UpdateData brings the values in, and Next and Previous change the level through Browse.
 * Browse redraws before it calls the listeners, so they can already read the new LevelCurrent and
 * IsLocked.
 */
namespace Vitrail.Lobby;

/// <summary>Picks a level with a previous and a next button; levels above the highest one show as locked.</summary>
public sealed class BossModeNavigator : Component
{
    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly Button btnPrevious;

    [Child]
    private readonly Button btnNext;

    [Child]
    private readonly ButtonWithLabel btnLevel;

    [Child]
    private readonly ButtonWithLabel btnLock;

    /// <summary>
    /// Levels up to highest are open; those from there to max can be browsed to but are locked.
    /// </summary>
    private int level,
        highest,
        max;

    /// <summary>
    /// True from an activation until the next UpdateData, which takes the values and clears it.
    /// </summary>
    private bool canUpdate = true;
    private Action? onClick;

    /// <summary>
    /// Gives at least 1, since the level is 0 before the first UpdateData.
    /// </summary>
    public int LevelCurrent => Math.Max(1, level);

    public bool IsLocked => level > highest;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Row(
                name,
                Kit.Row(
                    "container",
                    Kit.IconButton("btnPrevious", "arrow-left"),
                    Kit.Button("btnLevel", "", Tone.Blue, label: "lb_button").With(new ButtonWithLabel()),
                    Kit.Button("btnLock", "", Tone.Dark, label: "lb_button")
                        .With(Kit.Icon("sp_lock", "lock", 24))
                        .With(new ButtonWithLabel()),
                    Kit.IconButton("btnNext", "arrow-right")
                )
            )
            .With(new BossModeNavigator());

    /// <summary>Takes the values once after each activation, so that a refresh keeps the level that the player has browsed to.</summary>
    public void UpdateData(int level, int highest, int max)
    {
        // The three values are held back together: a new highest or max also waits for the next
        // activation.
        if (canUpdate)
            (this.level, this.highest, this.max, canUpdate) = (level, highest, max, false);
        Refresh();
    }

    public void RegisterClick(Action listener) => onClick += listener;

    /// <summary>
    /// Wraps around: with a max of 10, Next goes from 10 to 1, and Previous from 1 to 10.
    /// </summary>
    public void Next() => Browse(level >= max ? 1 : level + 1);

    public void Previous() => Browse(level <= 1 ? max : level - 1);

    public void Show() => container.Active = true;

    /// <summary>
    /// Switches only the inner container. The component's own object stays active, so hiding and
    /// showing it this way does not pass through OnActivated and keeps the browsed level.
    /// </summary>
    public void Hide() => container.Active = false;

    protected override void OnCreated()
    {
        btnNext.Clicked += Next;
        btnPrevious.Clicked += Previous;
    }

    protected override void OnActivated() => canUpdate = true;

    /// <summary>
    /// UpdateData does not come through here, so listeners hear of steps but not of refreshed data.
    /// </summary>
    private void Browse(int to)
    {
        level = to;
        Refresh();
        onClick?.Invoke();
    }

    private void Refresh()
    {
        (btnLevel.Owner.Active, btnLock.Owner.Active) = (!IsLocked, IsLocked);
        // Both labels get the text, though only one of the buttons is active.
        btnLevel.lb_button.Text = btnLock.lb_button.Text = $"{LocalizationText.LEVEL} {level}";
    }
}
