/*
 * Builds a counter of the resource bar for whichever of the listed paths is loaded. Build turns
 * the path into a kind, and Make assembles the icon, the amount, the recovery plate and, where
 * more can be bought, a plus and the button. The view is attached last, so the children and the
 * button that it looks up are there by then. The child names must match the fields of TicketView.
 */
namespace Vitrail.Lobby;

/// <summary>Every path ends in the name of a <see cref="TicketKind"/> and "TicketView".</summary>
[Template(AssetPaths.WING_TOKEN_TICKET_VIEW)]
[Template(AssetPaths.AEON_OCULUS_TICKET_VIEW)]
[Template(AssetPaths.AEON_NECTAR_TICKET_VIEW)]
[Template(AssetPaths.STAMINA_TICKET_VIEW)]
[Template(AssetPaths.VANTLE_TICKET_VIEW)]
[Template(AssetPaths.BOSS_KEY_TICKET_VIEW)]
[Template(AssetPaths.BLOOD_TOWER_TICKET_VIEW)]
[Template(AssetPaths.ARENA_TAG_TICKET_VIEW)]
[Template(AssetPaths.ARENACOIN_TICKET_VIEW)]
[Template(AssetPaths.ESSENCE_ATK_TICKET_VIEW)]
[Template(AssetPaths.ESSENCE_DEF_TICKET_VIEW)]
[Template(AssetPaths.ESSENCE_HP_TICKET_VIEW)]
[Template(AssetPaths.CATALYST_ATK_TICKET_VIEW)]
[Template(AssetPaths.CATALYST_DEF_TICKET_VIEW)]
[Template(AssetPaths.CATALYST_HP_TICKET_VIEW)]
[Template(AssetPaths.GOLDEN_CARD_TICKET_VIEW)]
[Template(AssetPaths.BLOOD_TICKET_VIEW)]
[Template(AssetPaths.SOUL_TICKET_VIEW)]
[Template(AssetPaths.RECURRING_EVENT_SPIN_TICKET_VIEW)]
[Template(AssetPaths.RECURRING_EVENT_TOKEN_TICKET_VIEW)]
internal sealed class TicketViewTemplate : ITemplate
{
    private const string Suffix = "TicketView";

    private const int Width = 162,
        IconSize = 40,
        PlusSize = 26;

    /// <summary>
    /// For a path that ends in BossKeyTicketView, the last 10 characters are cut and BossKey is
    /// parsed. The match is case-sensitive, and a name that is no TicketKind throws.
    /// </summary>
    public SceneObject Build(string path) => Make(Enum.Parse<TicketKind>(Path.GetFileName(path)[..^Suffix.Length]));

    /// <summary>A counter that sells more is a button as a whole; the plus only says so.</summary>
    public static SceneObject Make(TicketKind kind)
    {
        var info = TicketInfo.Of(kind);
        var sells = info.Buy != null;
        // The amount leaves 32 on the left for the icon. On the right it leaves 26 + 6 = 32 for
        // the plus, or 14 without one.
        var counter = new SceneObject(
            $"{kind}{Suffix}",
            new Shape(new PlateForm(Color.Lerp(Look.Plate, Look.Night, 0.5f)), Width, Look.BarHeight)
        ).With(
            new SceneObject("sp_ticket", new Sprite(info.Atlas, info.Icon, IconSize)).Dock(Pivot.Left, -10),
            Kit.Text("lbTicket", "", TextLook.Strong, Width).Fill(32, sells ? PlusSize + 6 : 14),
            Recovery()
        );
        if (sells)
            counter.With(Plus()).With(new PressArea()).With(new Button());
        // The two event counters need the subclass, which replaces the default icon with the
        // event's own.
        return counter.With(
            kind switch
            {
                TicketKind.RecurringEventSpin or TicketKind.RecurringEventToken => new RecurringEventTicketView(kind),
                _ => new TicketView(kind),
            }
        );
    }

    /// <summary>
    /// The sign inside the knob measures 26 * 6 / 10 = 15, by integer division.
    /// </summary>
    private static SceneObject Plus() =>
        new SceneObject("btnBuy", new Shape(new KnobForm(Look.Of(Tone.Green)), PlusSize, PlusSize))
            .With(Kit.Icon("sp_plus", "plus", PlusSize * 6 / 10))
            .Dock(Pivot.Right, 3);

    /// <summary>
    /// Stays hidden until TicketView reads a recovery time above 0.
    /// </summary>
    private static SceneObject Recovery() =>
        new SceneObject("wgRecovery", new Shape(new PlateForm(Look.Night), 84, 19))
            .With(Kit.Text("lbRecovery", "", TextLook.Small, 68))
            .Dock(Pivot.Bottom, 0, -14)
            .Hidden();
}
