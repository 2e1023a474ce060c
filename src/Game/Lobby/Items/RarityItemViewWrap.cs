/*
 * Shows one reward with its name and brings it in with a delayed pop. Appear fills the cell and
 * label first, then starts the count and the growth with the same delay, so neighbours can be
 * staggered by passing rising delays.
 */
namespace Vitrail.Lobby;

/// <summary>A reward above its name.</summary>
public sealed class RarityItemViewWrap : View
{
    private const float GrowSeconds = 0.3f,
        CountSeconds = 0.5f;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_name;

    /// <param name="delay">Seconds before it appears.</param>
    public void Appear(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager, float delay)
    {
        itemView.Show(reward, characterId, configManager);
        itemView.CountUp(reward, CountSeconds, delay);
        lb_name.Text = reward.NameText(characterId, configManager);
        lb_name.Color = Color.Lerp(reward.NameTextType().HudTextInfo()?.color ?? Look.Cream, Color.White, 0.4f);
        // Zero scale keeps the cell invisible during the delay, until the tween grows it.
        Transform.LocalScale = Vector3.Zero;
        var growth = TweenScale.Begin(Owner, GrowSeconds, Vector3.One);
        (growth.Delay, growth.Easing) = (delay, Easing.EaseOutBack);
    }
}
