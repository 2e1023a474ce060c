/*
 * Places a page between two arrow buttons with a row of dots beneath, and reports arrow clicks as
 * steps. It keeps no page index: the owner listens to Turned, chooses the new page and calls
 * UpdateKnobs to bring dots and arrows up to date.
 */
namespace Vitrail.Economy;

/// <summary>Arrows beside a page and dots below it.</summary>
public sealed class PopupNavigator : View
{
    private const int MaxPages = 18,
        ArrowSize = 54;

    [Child]
    private readonly PageDots knobs;

    [Child]
    private readonly Button btnPrevious;

    [Child]
    private readonly Button btnNext;

    /// <summary>Raised with -1 or 1.</summary>
    public event Action<int>? Turned;

    public static SceneObject Build(string name, SceneObject page) =>
        Kit.Column(
                name,
                Kit.Row(Arrow("btnPrevious", "arrow-left"), page, Arrow("btnNext", "arrow-right")),
                PageDots.Build("knobs", MaxPages, 18)
            )
            .With(new PopupNavigator());

    public void UpdateKnobs(int current, int total)
    {
        // The first page switches off the previous arrow and the last page the next one. With 3
        // pages, index 1 has both; with a total of 0 or 1 neither is active.
        knobs.Show(current, total);
        (btnPrevious.Owner.Active, btnNext.Owner.Active) = (total > 1 && current != 0, total > 1 && current != total - 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnPrevious.Clicked += () => Turned?.Invoke(-1);
        btnNext.Clicked += () => Turned?.Invoke(1);
    }

    private static SceneObject Arrow(string name, string icon) =>
        Kit.Group("arrow", ArrowSize, ArrowSize).With(Kit.IconButton(name, icon, size: ArrowSize));
}
