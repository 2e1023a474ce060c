/*
 * Draws a single star chest from the state that StarProgressRewardView passes in; it keeps none
 * itself, so Show must be called again after a change.
 */
namespace Vitrail.Lobby;

/// <summary>One of a chapter's chests: closed, ready or claimed.</summary>
public sealed class StarChestView : Component
{
    public const int Count = 3;

    [Child]
    private readonly Sprite icon;

    [Child]
    private readonly SceneObject fx;

    [Child]
    private readonly SceneObject tick;

    [Child]
    private readonly Label lb_stars;

    public Button Button => Get<Button>()!;

    public void Show(int requiredStars, bool isReached, bool isClaimed)
    {
        lb_stars.Text = $"{requiredStars}";
        lb_stars.Color = isReached ? Look.Gold : Look.Pale;
        icon.Color = isClaimed ? new(0.4f, 0.4f, 0.4f, 1) : Color.White;
        tick.Active = isClaimed;
        // The glow marks a chest that waits to be opened, so claiming puts it out although the
        // stars are still reached.
        fx.Active = isReached && !isClaimed;
    }

    protected override void OnStarted() => EffectType.LightSquare.PlayInPanel(fx, depth: 0);
}
