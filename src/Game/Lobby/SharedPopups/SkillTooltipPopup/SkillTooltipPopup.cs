/*
 * Describes one skill in a bubble beside the object in the parameter. The icon and the texts come
 * from the same skill, character and configuration, so they agree with each other.
 */
namespace Vitrail.Lobby;

public sealed class SkillTooltipPopup : AbsBubblePopup<ShowSkillTooltipPopupParameter>
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_type;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly SkillView skillView;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShowSkillTooltipPopupParameter parameter)
    {
        var (skill, hero) = (parameter.SkillInfo, parameter.CharacterId);
        skillView.Show(skill, parameter.IsUnlock, hero, ConfigManager);
        // The icon only illustrates here, so it takes no clicks of its own.
        skillView.DisableClick();
        lb_name.Text = skill.SkillName(hero, ConfigManager);
        lb_type.Text = skill.SkillType(hero, ConfigManager);
        // Level 3 reads "Lv.3".
        lb_level.Text = $"Lv.{skill.Level()}";
        lb_desc.Text = skill.SkillDesc(parameter.IsUnlock, hero, ConfigManager);
        bubble.PlaceBeside(parameter.ObjectClick);
    }
}
