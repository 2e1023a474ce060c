/*
 * Builds the scene tree for the battle's objectives in three parts: the list of kill goals, the
 * star rules and a highlight notice. Each part starts hidden, and nothing here shows it again; the
 * views attached to the tree work on what is built. Plate gives the first two parts the same dark
 * backing, Row and Status make a line of the list, and Pop supplies the tween that the check icon
 * and the status text have in common.
 */
namespace Vitrail.Battle;

/// <summary>The objectives at the top of the battle screen, and the three stars below the hero's panel.</summary>
internal static class ObjectivesTemplate
{
    /// <summary>
    /// The list gets this many rows up front, whatever the number of goals in the stage.
    /// </summary>
    private const int Rows = 2;
    private const int RowWidth = 300;
    /// <summary>
    /// Both state icons have this size, so the text beside them keeps its place when the check
    /// replaces the swords.
    /// </summary>
    private const int IconSize = 22;

    /// <summary>Clear of the arrows to distant foes, and in line with the hero's bars.</summary>
    private const int BesideArrows = 102;

    public static SceneObject Build() =>
        Kit.Group("objectiveView")
            .FillScreen()
            .With(new DungeonObjectiveContainerView())
            .With(
                Plate("container", Kit.Column("listDOView", Enumerable.Range(0, Rows).Select(_ => Row())).Gap(0))
                    .Dock(Pivot.Top, 0, 12)
                    .Hidden(),
                Kit.Group("starRules")
                    .FillScreen()
                    .With(
                        Plate("stars", Kit.Column(AllObjectives(), StarRules()).Gap(0))
                            .Padding(8, 4)
                            .Dock(Pivot.TopLeft, BesideArrows, 136)
                            .Hidden()
                    ),
                Kit.Notice("highlightObjective", Kit.Text("lb_highlight", TextLook.Question))
                    .Padding(26, 8)
                    .Dock(Pivot.Top, 0, 112)
                    .FadeIn()
                    .Hidden()
            );

    /// <summary>Darker than the kit's strips, because it also lies on white places.</summary>
    private static SceneObject Plate(string name, SceneObject content)
    {
        // Only the form of the kit's strip is replaced, so its layout stays. This relies on
        // Kit.Strip putting a Shape on the object it returns.
        var strip = Kit.Strip(name, content);
        strip.Get<Shape>()!.Form = new PlainForm(Look.Night.WithAlpha(0.88f));
        return strip;
    }

    /// <summary>The first star, with the count of completed objectives.</summary>
    private static SceneObject AllObjectives() =>
        Kit.Row(
                Kit.Group("mark", 20, 20).With(Kit.Icon("sp_star", "star", 18)),
                Pale(Kit.Text("lb_allObjectives", "STAR_RULE_COMPLETE_ALL_OBJECTIVE")),
                Kit.Text("objectiveCompleteTrack").Grow()
            )
            .Gap(6);

    /// <summary>
    /// Recolors the label in place and returns the same object, so the call can wrap a child inside
    /// a tree. The object must carry a Label.
    /// </summary>
    private static SceneObject Pale(SceneObject text)
    {
        text.Get<Label>()!.Color = Look.Pale;
        return text;
    }

    /// <summary>
    /// The second and third star, below the row from AllObjectives.
    /// </summary>
    private static SceneObject StarRules() =>
        Kit.Column("listStarConditionView", DungeonStarObjectiveView.Build("time"), DungeonStarObjectiveView.Build("health")).Gap(0);

    /// <summary>
    /// The status hangs in a group of size 0 by 0, so its text can pop and move without taking
    /// width from the row.
    /// </summary>
    private static SceneObject Row() =>
        Kit.Row(
                "objective",
                Kit.Icon("wgUncompleted", "swords", IconSize),
                Kit.Icon("wgCompleted", "check", IconSize).With(Pop()).Hidden(),
                Kit.Text("lb_content", "", TextLook.Strong, RowWidth),
                Kit.Group("status", 0, 0).Dock(Pivot.Bottom).With(Status())
            )
            .Gap(4)
            .With(new DungeonObjectiveItemView());

    /// <summary>
    /// All three tweens start on activation: the text pops for 0.25, moves from -14 to -30 within
    /// 0.4, stays until 1 and has faded out at 1.3. To play them again, the object has to be
    /// deactivated and activated anew.
    /// </summary>
    private static SceneObject Status() =>
        Kit.Text("lb_status", TextLook.Title)
            .With(Pop())
            .With(
                new TweenPosition
                {
                    From = new(0, -14),
                    To = new(0, -30),
                    Duration = 0.4f,
                    Easing = Easing.EaseOutBack,
                    PlaysOnActivation = true,
                }
            )
            .With(
                new TweenAlpha
                {
                    From = 1,
                    To = 0,
                    Delay = 1,
                    Duration = 0.3f,
                    PlaysOnActivation = true,
                }
            )
            .Hidden();

    /// <summary>
    /// Makes a new tween at each call, because the check icon and the status text each need their
    /// own.
    /// </summary>
    private static TweenScale Pop() =>
        new()
        {
            From = Vector3.One * 1.6f,
            Duration = 0.25f,
            PlaysOnActivation = true,
        };
}
