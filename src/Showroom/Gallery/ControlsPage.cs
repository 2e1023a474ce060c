namespace Vitrail.Showroom;

/// <summary>Everything that can be pressed, dragged or typed into.</summary>
internal sealed class ControlsPage : IGalleryPage
{
    public string Name => "Controls";

    public SceneObject Build()
    {
        var page = Kit.Group("controls", 1280, 720).With(Kit.Backdrop(), Kit.Frame("frame", 1180, 620));
        var tones = Enum.GetValues<Tone>();
        for (var i = 0; i < tones.Length; i++)
        {
            page.With(Kit.Button($"btn_{tones[i]}", tones[i].ToString().ToUpperInvariant(), tones[i], 148).At(-492 + i * 160, 260));
            page.With(Kit.IconButton($"icon_{tones[i]}", "gear", tones[i]).At(-540 + i * 58, 190));
        }
        var grey = Kit.Button("btn_grey", "NOT NOW", Tone.Green, 148).At(492, 260);
        grey.Get<Button>()!.SetUsable(false);
        page.With(
            grey,
            Kit.Button("btn_small", "Small", Tone.Blue, 96, 34).At(-140, 190),
            Kit.Button("btn_long", "A text that is much longer than its button", Tone.Green, 220).At(40, 190),
            Kit.PriceButton("btn_price", "BUY", "sapphire", "1 200", Tone.Green, 180).At(260, 190),
            Kit.PriceButton("btn_price2", "", "ruby-dust", "320", Tone.Blue, 150, 46).At(450, 190)
        );

        page.With(
            Kit.TabBar("tabs", 902, "All", "Weapon", "Armour", "Jewel").At(-320, 110),
            Kit.Switch("switch_off").At(-20, 110),
            Kit.Switch("switch_on", true).At(70, 110),
            Kit.CheckBox("check", "Show damage", true).At(240, 110),
            Kit.CheckBox("radio", "Small buttons", false, 903).At(450, 125),
            Kit.CheckBox("radio2", "Big buttons", true, 903).At(450, 90)
        );

        page.With(
            Kit.Text("slider_name", "Music", TextLook.Body, 100, pivot: Pivot.Left).At(-550, 40),
            Kit.Slider("slider", 300).At(-300, 40),
            Kit.TextInput("input", "Your name", 260, 16).At(10, 40),
            Kit.DropDown(
                    "drop",
                    200,
                    "All",
                    Markup.Colored("Common", Look.Rarity(1)),
                    Markup.Colored("Rare", Look.Rarity(4)),
                    Markup.Colored("Ultimate", Look.Rarity(6))
                )
                .At(270, 40),
            Kit.Bubble("bubble", 170, 70)
                .At(480, 25)
                .With(Kit.Text("lb", "A small bubble beside what it explains.", TextLook.Small, 146, 50))
        );

        var shares = new[] { 0f, 0.03f, 0.25f, 0.6f, 1f };
        for (var i = 0; i < shares.Length; i++)
        {
            var bar = Kit.Bar($"bar_{i}", 210, 24, (Tone)(i % 5), $"{shares[i]:0 %}");
            bar.Get<ProgressBar>()!.Value = shares[i];
            page.With(bar.At(-450 + i * 225, -30));
        }

        for (var rarity = 1; rarity <= 6; rarity++)
        {
            var cell = Kit.Cell($"cell_{rarity}")
                .With(
                    new GalleryItem
                    {
                        Icon = "shield",
                        Rarity = rarity,
                        Level = rarity * 3,
                    }
                );
            if (rarity == 2)
                cell.With(new GalleryMark { IsSelected = true });
            if (rarity == 3)
                cell.With(new GalleryMark { IsNew = true });
            page.With(cell.At(-520 + (rarity - 1) * 97, -120));
        }
        FillDirection[] ways =
        [
            FillDirection.Right,
            FillDirection.Left,
            FillDirection.Up,
            FillDirection.Down,
            FillDirection.Clockwise,
            FillDirection.Clockwise,
        ];
        for (var i = 0; i < ways.Length; i++)
        {
            var part = Kit.Icon($"part_{i}", "flame", 60).At(90 + i * 76, -120);
            var sprite = part.Get<Sprite>()!;
            (sprite.FillDirection, sprite.Fill) = (ways[i], i == 5 ? 0.3f : 0.7f);
            page.With(part);
        }
        return page.With(
            Kit.Resource("resource", "ruby-dust", "12 480").At(-460, -215),
            Kit.Value("value", "Critical chance", "12 %", "+2 %").At(-210, -215),
            Kit.Text("hint", "Arrow keys move the light frame, Enter presses. Everything answers within a frame.", TextLook.Body, 460, 44)
                .At(250, -215)
        );
    }
}
