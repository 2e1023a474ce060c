/*
 * Gathers controls that stay busy after Build: a counter, press effects, a looping bar, avatars,
 * flags, figures and a centred carousel. Build lays them out in three rows and hangs a small
 * component on the objects that need behaviour. Faces, flags and figures take their settings from
 * init properties, set before With attaches them, and do their work in OnCreated. GalleryCounter
 * waits for OnStarted, as it needs its neighbours.
 */
namespace Vitrail.Showroom;

/// <summary>Controls that react to holding, repeating and dragging, and figures among widgets.</summary>
internal sealed class TouchPage : IGalleryPage
{
    /// <summary>
    /// The last entry is no country code and shows what the flag lookup does with an unknown one.
    /// </summary>
    private static readonly string[] Countries = ["VN", "JP", "BR", "SE", "US", "??"];

    public string Name => "Hold and press";

    public SceneObject Build() =>
        Kit.Column(
            "touch",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.Row(
                        Sample(
                            "Held, it goes on counting",
                            Kit.IconButton("btn_less", "minus", Tone.Red, 56),
                            Kit.Text("lb_held", "0", TextLook.Title).Width(80).With(new GalleryCounter()),
                            Kit.IconButton("btn_more", "plus", Tone.Green, 56)
                        ),
                        Sample("Rests after a click", Kit.Button("btn_rest", "ENHANCE").With(new ButtonWithDelayInterval())),
                        Sample("Swells while it is held", Held("hold_left", "arrow-left"), Held("hold_right", "arrow-right")),
                        Sample("Fills round by round", Kit.Bar("progress", 240, 26, Tone.Green, label: "lbProgress"))
                            .With(new GalleryExperience())
                    ),
                    Kit.Row(
                        Kit.Row(
                            Enumerable
                                .Range(1, 5)
                                .Select(hero => AvatarContainer.Build($"avatar_{hero}", 72).With(new GalleryFace { Hero = hero }))
                        ),
                        Kit.Spacer(),
                        Kit.Row(
                            Countries.Select(country => Kit.Icon($"flag_{country}", "", 60).With(new GalleryFlag { Country = country }))
                        )
                    ),
                    Kit.Row(
                            Kit.List("figures", Kit.Row(Enum.GetValues<Character>().Select(Hero)), ScrollAxis.Horizontal).Grow(),
                            Carousel()
                        )
                        .Gap(60)
                )
                .Gap(40)
                .Width(1180)
        );

    private static SceneObject Sample(string text, params SceneObject[] controls) =>
        Kit.Column(Kit.Text("lb", text), Kit.Row(controls).Height(64)).Align(Pivot.Center).Grow();

    private static SceneObject Hero(Character hero) =>
        Kit.Glass($"{hero}", Kit.Text("lb", $"{hero}", TextLook.Heading))
            .Align(Pivot.Bottom)
            .Size(180, 270)
            .With(new GalleryFigure { Path = $"Figures/Heroes/{hero}" });

    /// <summary>
    /// Nine cells of 96 with eight gaps of 24 make 1056, wider than the list's 420, so there is
    /// something to scroll. Rarity runs from 1 to 6 and starts again: the last cell gets 1 + 8 % 6
    /// = 3.
    /// </summary>
    private static SceneObject Carousel()
    {
        var cells = Kit.Row(
            "carousel",
            Enumerable
                .Range(0, 9)
                .Select(i =>
                    Kit.Cell($"hero_{i}", 96)
                        .With(
                            new GalleryItem
                            {
                                Icon = "helmet",
                                Rarity = 1 + i % 6,
                                Level = i,
                            }
                        )
                )
        );
        var list = Kit.List("centred", cells.Gap(24).With(new CenterOnChild()).With(new UICenterScale()), ScrollAxis.Horizontal);
        list.Get<ScrollView>()!.Padding = 20;
        return list.Size(420, 140);
    }

    private static SceneObject Held(string name, string icon) => Kit.IconButton(name, icon, Tone.Blue, 64).With(new DetectInputPress());
}

internal sealed class GalleryCounter : Component
{
    /// <summary>
    /// Shared by both buttons and without limits: from 0, one click on minus shows -1.
    /// </summary>
    private int count;

    protected override void OnStarted()
    {
        // Build puts this component on the label before the label joins its row, so the neighbours
        // can be looked up only at the start.
        Bind("btn_less", -1);
        Bind("btn_more", 1);
    }

    private void Bind(string button, int step)
    {
        var hold = HoldAndClickDetector.Get(Owner.Parent!.FindChild(button)!);
        hold.Clicked += Count;
        // Assigned, not added, so it replaces an earlier handler, whereas Clicked keeps its
        // others. Both lead to the same Count.
        hold.Held = () =>
        {
            Count();
            return true;
        };

        void Count() => Get<Label>()!.Text = $"{count += step}";
    }
}

internal sealed class GalleryExperience : Component
{
    private BaseProgressBar bar;

    /// <summary>
    /// The component sits on the whole sample, not on the bar itself, so BaseProgressBar is added
    /// there too. It must be stored before Fill, which uses it.
    /// </summary>
    protected override void OnCreated()
    {
        bar = Owner.Add<BaseProgressBar>();
        Fill();
    }

    /// <summary>
    /// Hands itself over as finish, so each finished round starts the next.
    /// </summary>
    private void Fill() => bar.StartProcess(0.2f, 0.6f, 2, finish: Fill, frame: () => bar.SetValueLabel(bar.ProgressBar.Value, 1200, 10));
}

internal sealed class GalleryFace : Component
{
    public int Hero { get; init; }

    /// <summary>
    /// Needs an AvatarContainer on the same object, so attach this to what AvatarContainer.Build
    /// returns.
    /// </summary>
    protected override void OnCreated() => Get<AvatarContainer>()!.UpdateAvatar(Hero);
}

internal sealed class GalleryFlag : Component
{
    public string Country { get; init; } = "";

    protected override void OnCreated() => CountryUtilities.GetCountryFlag(Country, Get<Sprite>()!);
}

/// <summary>A living figure among widgets.</summary>
internal sealed class GalleryFigure : Component
{
    public string Path { get; init; } = "";

    /// <summary>Interface units for one of the figure's.</summary>
    public float Scale { get; init; } = 105;

    /// <summary>Where its feet are, from the middle.</summary>
    public float Floor { get; init; } = -92;

    protected override void OnCreated()
    {
        // With no template under this path, the glass shows only the hero's name.
        if (TemplateUtils.InstantiateTemplate(Owner, Path) is not { } figure)
            return;
        // With the defaults, a figure 2 units tall would reach from -92 to -92 + 2 * 105 = 118,
        // within the 270 of its glass.
        figure.Transform.LocalPosition = new(0, Floor);
        figure.Transform.LocalScale = Vector3.One * Scale;
        InPanel.Attach(figure);
        // A figure without a ClipPlayer is still shown, only without the idle clip.
        figure.GetInChildren<ClipPlayer>()?.Play("Idle_Relax");
    }
}
