/*
 * Puts moving samples on one page: four tweened icons, a card, a shaking button, a text, a row of
 * heroes and a recycled list. Build creates the objects, and small Gallery components add
 * behaviour by handling a press, by working in OnFrame or by filling their part at creation. For
 * the long list, GalleryEndless makes the rows and GalleryRows writes the text of the item that a
 * row has to show.
 */
namespace Vitrail.Showroom;

/// <summary>What moves by itself: tweens, a card that turns over, a text that writes itself, a carousel and a list without end.</summary>
internal sealed class MotionPage : IGalleryPage
{
    public string Name => "Motion";

    public SceneObject Build() =>
        Kit.Column(
            "motion",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.Row(
                            Kit.Column(
                                    Kit.Row(
                                        Tweened("Alpha", new TweenAlpha { From = 0.1f }),
                                        Tweened(
                                            "Position",
                                            new TweenPosition
                                            {
                                                From = new(-40, 0),
                                                To = new(40, 0),
                                                Arc = 30,
                                            }
                                        ),
                                        Tweened("Scale", new TweenScale { From = Vector3.One * 0.5f, Easing = Easing.EaseOutBack }),
                                        Tweened("Rotation", new TweenRotation { To = 180 }),
                                        Card()
                                    ),
                                    Kit.Row(
                                        Kit.Group("shaken", 150, 50)
                                            .With(Kit.Button("btn_shake", "SHAKE", Tone.Red, 150).With(new GalleryShake())),
                                        Kit.Text("written", "[b]The night reader:[/b] It is only glass. [ff6a5e]Mostly.[-]")
                                            .Grow()
                                            .With(new GalleryWriter())
                                    ),
                                    Kit.List(
                                        "heroes",
                                        Kit.Row(Enumerable.Range(0, 9).Select(Hero)).With(new CenterOnChild()),
                                        ScrollAxis.Horizontal
                                    )
                                )
                                .Gap(70)
                                .Grow(),
                            Kit.List("endless").Size(420, 560).With(new GalleryEndless())
                        )
                        .Gap(40)
                )
                .Width(1180)
        );

    private static SceneObject Tweened(string name, Tween tween) =>
        Kit.Column(
                Kit.Group("stage", 120, 80).With(Kit.Icon($"icon_{name}", "star", 64).Swing(1.2f, tween)),
                Kit.Text("lb", name, TextLook.Small)
            )
            .Align(Pivot.Center);

    /// <summary>
    /// The button and the clips sit on the group itself, where GalleryCard looks for a Button and a
    /// StateAnimator; the trigger "Flip" that it sets has to exist among the clips named here.
    /// </summary>
    private static SceneObject Card() =>
        Kit.Group("card", 86, 86)
            .With(new Button())
            .With(
                Kit.Medal("Back", 86).With(Kit.Icon("sp_icon", "question")),
                Kit.Medal("Face", 86).With(Kit.Icon("sp_icon", "golden-card", 60))
            )
            .WithClips("Clips/Interface", "Covered")
            .With(new GalleryCard());

    private static SceneObject Hero(int index) =>
        Kit.Cell($"hero_{index}", 110)
            .With(
                new GalleryItem
                {
                    Icon = "helmet",
                    Rarity = 1 + index % 6,
                    Level = index,
                }
            );
}

internal sealed class GalleryShake : Component
{
    /// <summary>
    /// Shakes the button itself, while the group "shaken" around it keeps its place in the row.
    /// </summary>
    protected override void OnCreated() => Get<Button>()!.Clicked += () => TweenShake.Begin(Owner, 0.5f, 8);
}

/// <summary>Turns over whenever it is pressed.</summary>
internal sealed class GalleryCard : Component
{
    protected override void OnCreated() => Get<Button>()!.Clicked += () => Get<StateAnimator>()!.SetTrigger("Flip");
}

/// <summary>Writes its label letter by letter, again and again.</summary>
internal sealed class GalleryWriter : Component
{
    /// <summary>
    /// Letters exceeds the 43 visible characters of the text, so the whole text stands for a while
    /// before it starts over: a round takes 80 / 24, about 3.3 seconds.
    /// </summary>
    private const int LettersPerSecond = 24,
        Letters = 80;

    /// <summary>
    /// Taken from the clock, with no state kept: at 5 seconds, 5 * 24 % 80 = 40 letters.
    /// </summary>
    protected override void OnFrame() => Get<Label>()!.VisibleCharacters = (int)(Clock.RealTime * LettersPerSecond % Letters);
}

/// <summary>A thousand rows, of which only a few exist.</summary>
internal sealed class GalleryEndless : Component
{
    protected override void OnCreated()
    {
        var scroll = Get<ScrollView>()!;
        // ItemSize is set before NeededRows is read, and the rows must exist before Fill. A step
        // of 60 with rows 56 high leaves a gap of 4.
        var rows = SceneObject.Create("rows", scroll.Content).Add(new GalleryRows { ItemSize = 60 });
        for (var i = 0; i < rows.NeededRows; i++)
        {
            var row = Kit.Strip($"row_{i}").Size(400, 56).With(Kit.Text("lb", "", TextLook.Strong));
            // Made at creation, after the gallery has given the page its layer, so the row takes
            // it from the owner.
            row.SetLayerOfAll(Owner.Layer);
            rows.Owner.With(row);
        }
        rows.Fill(GalleryRows.Last);
    }
}

internal sealed class GalleryRows : RecycledList
{
    public const int Last = 1000;

    /// <summary>
    /// The row may have shown another item before, so its text is replaced whole. The index counts
    /// from 0, which reads "Row 1 of 1000".
    /// </summary>
    protected override void ShowItem(SceneObject row, int index) => row.GetInChildren<Label>()!.Text = $"Row {index + 1} of {Last}";
}
