/*
 * Gives views access to a button's caption through its child label.
 */
namespace Vitrail.Lobby;

public sealed class ButtonWithLabel : Component
{
    [Child]
    public Label lb_button;
}
