/*
 * Builds the loss popup as a column: mask, emblem, title, battle time, tips, a hint on the paid
 * revival, the buttons and the close button. The buttons for both outcomes are created together,
 * and DungeonLosePopup activates the ones that fit when it opens. Many object names equal the
 * Child fields of DungeonLosePopup and DungeonLoseTipContainer, so a name has to change in both
 * places. Title, Buttons and Tips build a section each, while Choice and Tip keep their kind of
 * button uniform.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.DUNGEON_LOSE_POPUP)]
internal sealed class DungeonLosePopupTemplate : ITemplate
{
    /// <summary>
    /// All five buttons in the row use this width, so they look alike whichever of them are shown.
    /// </summary>
    private const int ButtonWidth = 280,
        ButtonHeight = 64;
    private const int TitleWidth = 720,
        TitleHeight = 76;

    public SceneObject Build(string path) =>
        Kit.Column(
                "DungeonLosePopup",
                Kit.Mask(alpha: 0.8f)
                    .With(
                        new TweenAlpha
                        {
                            To = 1,
                            Duration = 0.4f,
                            PlaysOnActivation = true,
                        }
                    ),
                Kit.Medal("emblem", 104).With(Kit.Icon("sp_skull", "skull", 70)),
                Title(),
                Kit.Row(
                        Kit.Icon("sp_clock", "clock", 26),
                        Kit.Text("lb_battleTime", "BATTLE_TIME", TextLook.Question),
                        Kit.Text("lb_time", TextLook.Question)
                    )
                    .Gap(8),
                Tips(),
                Kit.Text("lb_sparesCharge", "PAID_REVIVAL_SPARES_CHARGE", TextLook.Question),
                Buttons(),
                Kit.CloseButton("btnClose").Dock(Pivot.TopRight, 0, 24)
            )
            .Gap(16)
            .With(new Panel())
            .With(new DungeonLosePopup());

    /// <summary>
    /// The text box is smaller than the plate, 620 by 60 inside 720 by 76, which leaves a margin
    /// around the words. The LoseTitle on the plate is played at each opening of the popup.
    /// </summary>
    private static SceneObject Title() =>
        new SceneObject("title", new Engine.Shape(new ButtonForm(Look.Of(Tone.Red)), TitleWidth, TitleHeight), new LoseTitle()).With(
            Kit.Text("lb_text", "YOU_DIED", TextLook.Title, TitleWidth - 100, TitleHeight - 16).FontSize(40)
        );

    /// <summary>
    /// Retry carries three price tags, of which OfferRetry shows the one for the current mode. The
    /// tickets' "-1" is fixed text, so the tower's tag must be changed together with TicketPrice.
    /// The label and icon of the paid revival are filled in by OfferRevival, as they depend on the
    /// potion.
    /// </summary>
    private static SceneObject Buttons() =>
        Kit.Row(
                "table_button",
                Choice("btn_exit", "EXIT", Tone.Violet),
                Choice("btn_retry", "RETRY", Tone.Green)
                    .With(
                        CostStaminaView.Build("costStaminaRetryView"),
                        Kit.Price("costTicketView", "chapel-seal", "-1"),
                        Kit.Price("costBloodTowerTicketView", "spire-key", "-1")
                    ),
                Kit.PriceButton(
                    "btn_resurrectCost",
                    "REVIVE",
                    "sapphire",
                    tone: Tone.Blue,
                    width: ButtonWidth,
                    priceLabel: "lb_resurrectPrice",
                    priceIcon: "sp_resurrectPrice"
                ),
                Kit.PriceButton("btn_resurrect", "REVIVE", "heart", "FREE", width: ButtonWidth),
                Kit.VideoButton("btn_resurrectAds", "REVIVE", ButtonWidth).Hidden()
            )
            .Gap(Look.Margin);

    private static SceneObject Choice(string name, string text, Tone tone) => Kit.Button(name, text, tone, ButtonWidth, ButtonHeight);

    /// <summary>
    /// The fade does not play on activation; DungeonLoseTipContainer.Show restarts it and it ends
    /// after 0.6, the delay plus the duration. The glow behind the inventory tip stays hidden until
    /// then. Three tips carry a red dot, each with its own notifier.
    /// </summary>
    private static SceneObject Tips() =>
        Kit.Frame(
                "LoseTipContainer",
                Kit.Text("lb_touch", "LOSE_TIP_TITLE", TextLook.Heading),
                Kit.Row(
                    Tip("btn_inventory", "bag", "BTN_INVENTORY")
                        .With(
                            new SceneObject("highlightInventory", new Engine.Shape { Form = new GlowForm(Look.Focus) })
                                .Fill()
                                .Depth(-1)
                                .Hidden()
                        )
                        .With(Kit.RedDot())
                        .With(new InventoryLoseTipIconNotify()),
                    Tip("btn_achievement", "trophy", "ACHIEVEMENT"),
                    Tip("btn_Arcana", "golden-card", "SHOP_CARD").With(Kit.RedDot()).With(new ArcanaLoseTipIconNotify()),
                    Tip("btn_Aeon", "companion", "PET").With(Kit.RedDot()).With(new AeonLoseTipIconNotify()),
                    Tip("btn_Challenge", "swords", "CHALLENGE")
                )
            )
            .Stretch(false)
            .With(new TweenAlpha { Delay = 0.3f, Duration = 0.3f })
            .With(new DungeonLoseTipContainer());

    /// <summary>
    /// Stacks an icon of 60 over its text on a plate of 156 by 124, the same for each tip.
    /// </summary>
    private static SceneObject Tip(string name, string icon, string text) =>
        Kit.Pressable(name, new GlassForm(Look.Of(Tone.Dark)), 156, 124)
            .With(new ColumnFlow())
            .Padding(6)
            .Gap(4)
            .With(Kit.Icon("sp_icon", icon, 60), Kit.Text("label", text, TextLook.Value));
}
