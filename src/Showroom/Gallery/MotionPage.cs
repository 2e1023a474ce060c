namespace Vitrail.Showroom;

/// <summary>What moves by itself: tweens, a card that turns over, a text that writes itself, a carousel and a list without end.</summary>
internal sealed class MotionPage : IGalleryPage
{
    public string Name => "Motion";

    public SceneObject Build()
    {
        var page = Kit.Group("motion", 1280, 720).With(Kit.Backdrop(), Kit.Frame("frame").Size(1180, 620));
        (string Name, Tween Tween)[] tweens =
        [
            ("Alpha", new TweenAlpha { From = 0.1f }),
            (
                "Position",
                new TweenPosition
                {
                    From = new(-390, 215),
                    To = new(-310, 215),
                    Arc = 30,
                }
            ),
            ("Scale", new TweenScale { From = Vector3.One * 0.5f, Easing = Easing.EaseOutBack }),
            ("Rotation", new TweenRotation { To = 180 }),
        ];
        for (var i = 0; i < tweens.Length; i++)
        {
            var (name, tween) = tweens[i];
            (tween.Duration, tween.Style, tween.PlaysOnActivation) = (1.2f, TweenStyle.PingPong, true);
            var place = new Vector2(-500 + i * 150, 220);
            page.With(
                Kit.Icon($"icon_{name}", "star", 64).At(place.X, place.Y).With(tween),
                Kit.Text($"lb_{name}", name, TextLook.Small, 100).At(place.X, place.Y - 60)
            );
        }

        page.With(
            Kit.Group("card", 86, 86)
                .With(new PressArea())
                .With(new Button())
                .With(
                    Kit.Medal("Back", 86).With(Kit.Icon("sp_icon", "question", 48)),
                    Kit.Medal("Face", 86).With(Kit.Icon("sp_icon", "golden-card", 60))
                )
                .WithClips("Clips/Interface", "Covered")
                .With(new GalleryCard())
                .At(60, 215)
        );

        var carousel = Kit.Row("carousel").Gap(16).With(new CenterOnChild());
        for (var i = 0; i < 9; i++)
            carousel.With(
                Kit.Cell($"hero_{i}", 110)
                    .With(
                        new GalleryItem
                        {
                            Icon = "helmet",
                            Rarity = 1 + i % 6,
                            Level = i,
                        }
                    )
            );
        return page.With(
            Kit.Button("btn_shake", "SHAKE", Tone.Red, 150).At(-480, 40).With(new GalleryShake()),
            Kit.Text("written", "[b]The night reader:[/b] It is only glass. [ff6a5e]Mostly.[-]", TextLook.Body, 320, 50, Pivot.Left)
                .At(-380, 40)
                .With(new GalleryWriter()),
            Kit.List("heroes", carousel, ScrollAxis.Horizontal).Size(520, 124).At(-300, -120),
            Kit.List("endless").Size(420, 560).At(340, 0).With(new GalleryEndless())
        );
    }
}

internal sealed class GalleryShake : Component
{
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
    private const int LettersPerSecond = 24,
        Letters = 80;

    protected override void OnFrame() => Get<Label>()!.VisibleCharacters = (int)(Clock.RealTime * LettersPerSecond % Letters);
}

/// <summary>A thousand rows, of which only a few exist.</summary>
internal sealed class GalleryEndless : Component
{
    protected override void OnCreated()
    {
        var scroll = Get<ScrollView>()!;
        var rows = SceneObject.Create("rows", scroll.Content).Add(new GalleryRows { ItemSize = 60 });
        for (var i = 0; i < rows.NeededRows; i++)
        {
            var row = Kit.Strip($"row_{i}").Size(400, 56).With(Kit.Text("lb", "", TextLook.Strong));
            row.SetLayerOfAll(Owner.Layer);
            rows.Owner.With(row);
        }
        rows.Fill(GalleryRows.Last);
    }
}

internal sealed class GalleryRows : RecycledList
{
    public const int Last = 1000;

    protected override void ShowItem(SceneObject row, int index) => row.GetInChildren<Label>()!.Text = $"Row {index + 1} of {Last}";
}
