namespace Vitrail.Battle;

/// <summary>A buff's icon over its amount, which is golden at the highest level. The icon opens the buff's tooltip.</summary>
public sealed class SkillBuffMiniView : Component
{
    [Child]
    private readonly Label lbPercent;

    [Child]
    private readonly SkillView skillView;

    public void UpdateData(SkillId skillId, ConfigManager configManager, MainCharacterData mainCharacterData)
    {
        lbPercent.Text = BuffUtils.FindDetail(skillId, configManager, mainCharacterData) is { } detail ? BuffUtils.AmountText(detail) : "";
        lbPercent.Color = NewBloodTowerUtils.IsBuffLevelMax(skillId, BuffUtils.DetailsOf(mainCharacterData, configManager))
            ? Look.Gold
            : Color.White;
        skillView.ShowBuffIcon(skillId, configManager);
    }
}
