namespace Vitrail.Showroom;

/// <summary>What answers a hand that holds, repeats and drags, and figures among widgets.</summary>
internal sealed class TouchPage : IGalleryPage
{
    private static readonly string[] Countries = ["VN", "JP", "BR", "SE", "US", "??"];

    public string Name => "Hold and press";

    public SceneObject Build()
    {
        var page = Kit.Group("touch", 1280, 720).With(Kit.Backdrop(), Kit.Frame("frame").Size(1180, 620));
        page.With(
            Kit.Text("lb_hold", "Held, it goes on counting", TextLook.Body, 260).At(-420, 260),
            Kit.IconButton("btn_less", "minus", Tone.Red, 56).At(-500, 200),
            Kit.Text("lb_held", "0", TextLook.Title, 90).At(-420, 200).With(new GalleryCounter()),
            Kit.IconButton("btn_more", "plus", Tone.Green, 56).At(-340, 200),
            Kit.Text("lb_rest", "Rests after a click", TextLook.Body, 260).At(-130, 260),
            Kit.Button("btn_rest", "ENHANCE").At(-130, 200).With(new ButtonWithDelayInterval()),
            Kit.Text("lb_swell", "Swells while it is held", TextLook.Body, 260).At(160, 260),
            Held("hold_left", "arrow-left").At(110, 200),
            Held("hold_right", "arrow-right").At(210, 200),
            Kit.Text("lb_exp", "Fills round by round", TextLook.Body, 260).At(430, 260),
            Kit.Group("experience")
                .At(430, 200)
                .With(new GalleryExperience())
                .With(Kit.Bar("progress", 240, 26, Tone.Green), Kit.Text("lbProgress", "", TextLook.Value))
        );

        for (var hero = 1; hero <= 5; hero++)
            page.With(AvatarContainer.Build($"avatar_{hero}", 72).At(-540 + hero * 84, 100).With(new GalleryFace { Hero = hero }));
        for (var i = 0; i < Countries.Length; i++)
            page.With(Kit.Icon($"flag_{i}", "", 60).At(60 + i * 80, 100).With(new GalleryFlag { Country = Countries[i] }));

        var heroes = Kit.Row("heroes").Gap(12);
        foreach (var hero in Enum.GetValues<Character>())
            heroes.With(
                Kit.Glass($"{hero}")
                    .Size(180, 270)
                    .With(new GalleryFigure { Path = $"Figures/Heroes/{hero}" })
                    .With(Kit.Text("lb", $"{hero}", TextLook.Heading, 160).At(0, -112))
            );
        return page.With(Kit.List("figures", heroes, ScrollAxis.Horizontal).Size(620, 286).At(-240, -130), Carousel().At(320, -130));
    }

    private static SceneObject Carousel()
    {
        var cells = Kit.Row("carousel").Gap(24).With(new CenterOnChild()).With(new UICenterScale());
        for (var i = 0; i < 9; i++)
            cells.With(
                Kit.Cell($"hero_{i}", 96)
                    .With(
                        new GalleryItem
                        {
                            Icon = "helmet",
                            Rarity = 1 + i % 6,
                            Level = i,
                        }
                    )
            );
        var list = Kit.List("centred", cells, ScrollAxis.Horizontal).Size(420, 140);
        list.Get<ScrollView>()!.Padding = 20;
        return list;
    }

    private static SceneObject Held(string name, string icon) => Kit.IconButton(name, icon, Tone.Blue, 64).With(new DetectInputPress());
}

internal sealed class GalleryCounter : Component
{
    private int count;

    protected override void OnStarted()
    {
        Bind("btn_less", -1);
        Bind("btn_more", 1);
    }

    private void Bind(string button, int step)
    {
        var hold = HoldAndClickDetector.Get(Owner.Parent!.FindChild(button)!);
        hold.Clicked += Count;
        hold.Held += Count;

        void Count() => Get<Label>()!.Text = $"{count += step}";
    }
}

internal sealed class GalleryExperience : Component
{
    private BaseProgressBar bar;

    protected override void OnCreated()
    {
        bar = Owner.Add<BaseProgressBar>();
        Fill();
    }

    private void Fill() => bar.StartProcess(0.2f, 0.6f, 2, finish: Fill, frame: () => bar.SetValueLabel(bar.ProgressBar.Value, 1200, 10));
}

internal sealed class GalleryFace : Component
{
    public int Hero { get; init; }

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
        if (TemplateUtils.InstantiateTemplate(Owner, Path) is not { } figure)
            return;
        figure.Transform.LocalPosition = new(0, Floor);
        figure.Transform.LocalScale = Vector3.One * Scale;
        InPanel.Attach(figure);
        figure.GetInChildren<ClipPlayer>()?.Play("Idle_Relax");
    }
}
