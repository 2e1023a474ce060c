/*
 * Fills a bubble with the name, quantity and description of a gift's reward, then places it beside
 * the pressed icon.
 */
namespace Vitrail.Events;

/// <summary>Explains a daily gift beside its icon.</summary>
public sealed class DailyLoginTooltipPopup : AbsBubblePopup<DailyLoginRewardItemParameter>
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_des;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(DailyLoginRewardItemParameter parameter)
    {
        // Uses the same rule as the calendar cell, so the second reward is explained wherever the
        // cell shows it.
        var reward = DailyLoginUtils.RewardOf(parameter.gift, Hero, UserData, ConfigManager);
        lb_name.Text = DailyLoginUtils.Caption(reward, Hero, ConfigManager);
        lb_des.Text = reward.Desc(Hero.CharacterId(), ConfigManager);
        bubble.PlaceBeside(parameter.source);
    }
}
