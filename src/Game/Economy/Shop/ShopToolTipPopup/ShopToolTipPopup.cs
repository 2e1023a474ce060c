/*
 * Shows a reward's amount and name, with its description on a second line, in a bubble above a
 * given point.
 */
namespace Vitrail.Economy;

public sealed class ShopToolTipPopup : AbsBubblePopup<ShopRewardItemParameter>
{
    [Child]
    private readonly Label lb_des;

    [Child]
    private readonly SceneObject anchor;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShopRewardItemParameter parameter)
    {
        var (reward, hero) = (parameter.reward, Hero.CharacterId());
        lb_des.Text =
            $"{reward.Quantity().ToNumberQuantityFormat()} {reward.NameText(hero, ConfigManager)}\n{reward.Desc(hero, ConfigManager)}";
        // The anchor must be moved first, because the bubble is placed relative to it.
        anchor.Transform.Position = parameter.position;
        bubble.PlaceAbove(anchor);
    }
}
