/*
 * Builds two scene trees: the whole spin tab, and a single slot that the wheel controller
 * instantiates for each place in its rings. The names given to the objects are those by which the
 * Child fields of the attached components find them, so a name has to change in both places. The
 * groups wheelGO and guaranteeUniqueRewardParent are left empty here and filled at run time.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "SpinTab")]
[Template(AssetPaths.RECURRING_EVENT_SPINITEM_VIEW)]
internal sealed class SpinTabTemplate : ITemplate
{
    /// <summary>
    /// A slot reaches 36 to each side of its centre. Along the radius at the top, the outer slots
    /// (190) span 154 to 226 and the inner ones (95) span 59 to 131, which keeps them within the
    /// rings of WheelForm.
    /// </summary>
    private const int WheelSize = 520,
        SlotSize = 72,
        ButtonWidth = 208;

    public SceneObject Build(string path) => path == AssetPaths.RECURRING_EVENT_SPINITEM_VIEW ? Slot() : Tab();

    /// <summary>
    /// The right column is as wide as two spin buttons and the gap between them.
    /// </summary>
    private static SceneObject Tab() =>
        Kit.EventTab(
                "SpinTab",
                "SPIN",
                "RECURRING_EVENT_COUNT_2",
                Kit.Row(
                        Wheel(),
                        Kit.Column(
                                Kit.Row(RecurringEventCostumePreview.Build("previewReward"), Guarantees()).Gap(4),
                                SpinChestTemplate.Bar("chestContainer"),
                                Kit.Row(
                                    SingleButton(),
                                    SpinButton("spinX10Button", "FESTIVAL_SPIN_TEN", Tone.Blue).With(new SpinX10RequestButtonView())
                                )
                            )
                            .Width(2 * ButtonWidth + Look.Gap)
                    )
                    .Gap(Look.Margin)
                    .Grow()
            )
            .With(new SpinTabContainer());

    private static SceneObject Guarantees() =>
        Kit.Glass("guarantees", Kit.Column("guaranteeUniqueRewardParent"), Kit.Text("lb_countGuarantee", TextLook.Strong))
            .Padding(10, 48)
            .Grow();

    private static SceneObject Wheel() =>
        new SceneObject("spinWheelController", new Shape(new WheelForm(), WheelSize, WheelSize))
            .With(
                Kit.Group("lamps").With(Enumerable.Range(0, WheelForm.Sockets / 2).Select(Lamp)),
                Kit.Icon("hub", "star", 58),
                Kit.Group("wheelGO")
            )
            .With(new RecurringEventSpinWheelController());

    /// <summary>
    /// Takes the even sockets only: lamp 1 sits in socket 2, at 22.5 degrees. The wheel turns the
    /// group by one socket, 11.25 degrees, with each step, so the lamps swap between even and odd
    /// sockets. With a lamp in every socket the turn could not be seen.
    /// </summary>
    private static SceneObject Lamp(int index)
    {
        var position = WheelForm.SocketAt(2 * index, WheelSize);
        return new SceneObject("lamp", new Shape(new GlowForm(Look.Focus, 5), 10, 10))
            .With(new SceneObject("bulb", new Shape(new KnobForm(Look.Cream), 11, 11)))
            .At(position.X, position.Y);
    }

    /// <summary>
    /// Both lights and the item start hidden. The plates are 12 larger than the slot, so 6 of their
    /// colour shows on each side of the item.
    /// </summary>
    private static SceneObject Slot() =>
        Kit.Group("RecurringEventSpinItemView", SlotSize, SlotSize)
            .With(Light("spinHighlight", Color.White), Light("spinSelect", Look.Gold), Kit.Item("itemView", SlotSize).Hidden())
            .With(new RecurringEventSpinItemView());

    private static SceneObject Light(string name, Color color) =>
        new SceneObject(name, new Shape(new GlowForm(color, 18), SlotSize + 20, SlotSize + 20))
            .With(new SceneObject("plate", new Shape(new PlainForm(color, 14), SlotSize + 12, SlotSize + 12)))
            .Hidden();

    private static SceneObject SingleButton() =>
        SpinButton("spinX1Button", "FESTIVAL_SPIN_ONE", Tone.Green)
            .With(
                Kit.Text("freeState", "FREE", TextLook.Strong),
                Kit.Price("watchAdsState", "video", "WATCH", "lb_video", "sp_video").With(new VideoSign()).Hidden(),
                Kit.RedDot("notifyIcon")
            )
            .With(new SpinX1RequestButtonView());

    /// <summary>
    /// Adds no component; each caller attaches the view of its own button.
    /// </summary>
    private static SceneObject SpinButton(string name, string text, Tone tone) =>
        Kit.PriceButton(name, text, "ticket", tone: tone, width: ButtonWidth, height: 70, priceIcon: "iconTicket");
}
