/*
 * Lays a confirm popup over a backdrop and a set of docked buttons, so that a change of window
 * shape shows at once; none of the buttons has a click handler.
 */
namespace Vitrail.Showroom;

/// <summary>A popup over a screen, with its surroundings at every window shape.</summary>
internal sealed class PopupPage : IGalleryPage
{
    public string Name => "A window";

    public SceneObject Build()
    {
        var popup = Kit.Popup(
            "Confirm",
            "CHANGE HERO?",
            Kit.Text(
                "lb_content",
                "Your place in the Leadwood is kept. Do you want to go back to the five windows and choose another hero?"
            ),
            Kit.Row(Kit.Button("btn_no", "STAY", Tone.Violet), Kit.Button("btn_yes", "CHANGE"))
        );
        popup.Get<Panel>()!.Depth = 50;

        var corners = Kit.Group("corners").Fill();
        // Walks the enum, so a pivot added there gets its button here without a change.
        foreach (var pivot in Enum.GetValues<Pivot>())
            corners.With(Kit.Button($"dock_{pivot}", pivot.ToString(), Tone.Blue, 150, 44).Dock(pivot, 16, 16));
        return Kit.Group("window").Fill().With(Kit.Backdrop(), corners, popup);
    }
}
