/*
 * Builds the difficulty drop-down: a closed line for the current choice and, hidden below it, a
 * glass list with one row for each value of Difficulty. Make puts the two under one group that
 * carries the view, and both kinds of line come from Line, so a change there alters the button and
 * the rows together. The object names are what the views look their children up by, so rename them
 * only along with the views.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.DIFFICULTY_SELECTION_VIEW_DROPDOWN)]
internal sealed class DifficultySelectionViewTemplate : ITemplate
{
    private const int Width = 230;
    /// <summary>
    /// Also places the list: docked at 46 + 4 = 50 from the top, it opens 4 below the closed line.
    /// </summary>
    private const int Height = 46;

    public SceneObject Build(string path) => Make("DifficultySelectionViewDropDown");

    /// <param name="view">A subclass for another mode; by default the adventure's.</param>
    public static SceneObject Make(string name, DifficultySelectionView? view = null) =>
        Kit.Group(name, Width, Height)
            .With(view ?? new DifficultySelectionView())
            .With(
                Line(
                        "btn_select",
                        Stone("sp_difficulty", Difficulty.Normal),
                        Kit.Text("lb_difficulty", TextLook.Strong).Grow(),
                        Kit.Icon("sp_arrow", "arrow-down", 22)
                    )
                    .Width(Width),
                Kit.Glass("list", Enum.GetValues<Difficulty>().Select(Row))
                    .Gap(4)
                    .Padding(8)
                    .Width(Width)
                    .Dock(Pivot.Top, 0, Height + 4)
                    .With(new Panel { Depth = 1 })
                    .With(new PressArea())
                    .With(new TweenScale { From = new(1, 0.7f, 1), Duration = 0.1f })
                    .Hidden()
            );

    /// <summary>
    /// The row's value travels in its DifficultyItemView; the name, such as "btn_Normal", only
    /// tells the rows apart.
    /// </summary>
    private static SceneObject Row(Difficulty difficulty) =>
        Line(
                $"btn_{difficulty}",
                Stone("sp_icon", difficulty),
                Kit.Text("lb_text", TextLook.Strong).Grow(),
                Kit.Icon("sp_lock", "lock", 26)
            )
            .With(new DifficultyItemView { Difficulty = difficulty });

    private static SceneObject Stone(string name, Difficulty difficulty) =>
        new(name, new Sprite(AtlasNames.ATLAS_ELEMENT, DifficultyItemView.IconOf(difficulty), 28));

    /// <summary>
    /// The caller's children flow in a row; the one marked Grow takes the width that the icons
    /// leave.
    /// </summary>
    private static SceneObject Line(string name, params SceneObject[] children) =>
        Kit.Container(name, new GlassForm(Look.Of(Tone.Dark), 8), new RowFlow(), children)
            .Height(Height)
            .Padding(Look.Gap, 0)
            .With(new PressArea())
            .With(new Button { Scales = false });
}
