/*
 * Keeps the open and close cycle of a developer page. Show stores the caller's callback and
 * activates the page; Hide, which the back button also calls, deactivates it and then runs the
 * callback, by which the popup restores its grid.
 */
namespace Vitrail.Lobby;

/// <summary>One tool of a developer popup: a column of rows above a back button.</summary>
public abstract class AbsDevToolPage : View
{
    [Child]
    private readonly Button btnBack;

    private Action? onClose;

    public virtual void Show(Action onClose)
    {
        this.onClose = onClose;
        Owner.Active = true;
    }

    public void Hide()
    {
        Owner.Active = false;
        onClose?.Invoke();
    }

    /// <summary>
    /// Supplies the back button under the name of the btnBack field, so subclasses pass only their
    /// own buttons.
    /// </summary>
    protected static SceneObject Layout(string name, IEnumerable<SceneObject> rows, params SceneObject[] buttons) =>
        Kit.Column(name, [.. rows, Kit.Row([Kit.Button("btnBack", "BACK", Tone.Violet), .. buttons])]).Hidden();

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBack.Clicked += Hide;
    }
}
