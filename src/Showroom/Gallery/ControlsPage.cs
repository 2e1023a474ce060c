/*
 * Puts the kit's controls on one framed page, in their various tones, sizes and states. Build
 * stacks the rows, and small helpers make the pieces that need a state set after creation or that
 * repeat over a list: the disabled button, the bars, the item cells and the partly filled icons.
 * Nothing here reacts to the controls beyond what they do by themselves.
 */
namespace Vitrail.Showroom;

/// <summary>Everything that can be pressed, dragged or typed into.</summary>
internal sealed class ControlsPage : IGalleryPage
{
    public string Name => "Controls";

    /// <summary>
    /// Read from the enum, so a new tone gets its button and its icon button here without further
    /// changes.
    /// </summary>
    private static readonly Tone[] Tones = Enum.GetValues<Tone>();
    /// <summary>
    /// Covers both ends and, with 0.03, a bar that is almost empty. There must not be more shares
    /// than tones, because Bar uses a share's index to pick its tone.
    /// </summary>
    private static readonly float[] Shares = [0, 0.03f, 0.25f, 0.6f, 1];

    /// <summary>
    /// The two radio boxes sit in a column of their own because Toggle.Siblings ties together
    /// toggles under the same parent; placed directly in the row, they would have the "Show damage"
    /// box as a sibling.
    /// </summary>
    public SceneObject Build() =>
        Kit.Column(
            "controls",
            Kit.Backdrop(),
            Kit.Frame(
                    "frame",
                    Kit.Row(Tones.Select(tone => Kit.Button($"btn_{tone}", $"{tone}", tone).Grow())).With(Disabled().Grow()),
                    Kit.Row(Tones.Select(tone => Kit.IconButton($"icon_{tone}", "gear", tone)))
                        .With(
                            Kit.Button("btn_small", "Small", Tone.Blue, height: 34),
                            Kit.Button("btn_long", "A text that is much longer than its button", width: 220),
                            Kit.PriceButton("btn_price", "BTN_BUY", "sapphire", "1 200"),
                            Kit.PriceButton("btn_price2", "", "ruby-dust", "320", Tone.Blue, height: 46)
                        ),
                    Kit.Row(
                            Kit.TabBar("tabs", Kit.Tab("tab_0", "All"), Kit.Tab("tab_1", "Weapon", "sword"), Kit.Tab("tab_2", "Armour")),
                            Kit.Switch("switch_off"),
                            Kit.Switch("switch_on", true),
                            Kit.CheckBox("check", "Show damage", true),
                            Kit.Column(
                                    Kit.CheckBox("radio", "Small buttons", false, Toggle.Siblings),
                                    Kit.CheckBox("radio2", "Big buttons", true, Toggle.Siblings)
                                )
                                .Gap(4)
                        )
                        .Gap(30),
                    Kit.Row(
                            Kit.Text("slider_name", "MUSIC"),
                            Kit.Slider("slider").Grow(),
                            Kit.TextInput("input", "Your name", limit: 16),
                            Kit.DropDown(
                                "drop",
                                200,
                                "All",
                                Markup.Colored("Common", Look.Rarity(1)),
                                Markup.Colored("Rare", Look.Rarity(4))
                            ),
                            Kit.Bubble("bubble", Kit.Text("lb", "A small bubble beside what it explains.", TextLook.Small)).Width(180)
                        )
                        .Gap(Look.Margin),
                    Kit.Row(Shares.Select(Bar)),
                    Kit.Row(Enumerable.Range(1, 6).Select(Cell)).With(Enum.GetValues<FillDirection>().Select(PartlyFilled)),
                    Kit.Row(
                            Kit.Resource("resource", "ruby-dust", "12 480"),
                            Kit.Value("value", "Critical chance", "12 %", "+2 %").Width(260),
                            Kit.Text("hint", "Arrow keys move the light frame, Enter presses. Everything responds within a frame.")
                        )
                        .Gap(Look.Margin)
                )
                .Gap(Look.Margin)
                .Width(1180)
        );

    /// <summary>
    /// A button is made usable and has to be switched off afterwards, which is why it isn't written
    /// inline like the others.
    /// </summary>
    private static SceneObject Disabled()
    {
        var button = Kit.Button("btn_grey", "NOT NOW");
        button.Get<Button>()!.SetUsable(false);
        return button;
    }

    /// <summary>
    /// The index comes from Select and gives the bar its name and tone. The format multiplies by
    /// 100, so 0.03 reads "3 %", while the bar itself takes the plain share.
    /// </summary>
    private static SceneObject Bar(float share, int index)
    {
        var bar = Kit.Bar($"bar_{index}", height: 24, tone: Tones[index], text: $"{share:0 %}").Grow();
        bar.Get<ProgressBar>()!.Value = share;
        return bar;
    }

    /// <summary>
    /// Called with rarities 1 to 6. The level is three times the rarity, so the cells show 3 to 18.
    /// Rarity 2 is marked as selected and rarity 3 as new, so the two marks appear on separate
    /// cells beside plain ones.
    /// </summary>
    private static SceneObject Cell(int rarity) =>
        Kit.Cell($"cell_{rarity}")
            .With(
                new GalleryItem
                {
                    Icon = "shield",
                    Rarity = rarity,
                    Level = rarity * 3,
                }
            )
            .With(new GalleryMark { IsSelected = rarity == 2, IsNew = rarity == 3 });

    /// <summary>
    /// Called once for each fill direction. The fill is the same 0.7 throughout, so the icons
    /// differ only in the side from which they are cut.
    /// </summary>
    private static SceneObject PartlyFilled(FillDirection direction) =>
        new($"part_{direction}", new Sprite(Kit.IconAtlas, "flame", 60) { FillDirection = direction, Fill = 0.7f });
}
