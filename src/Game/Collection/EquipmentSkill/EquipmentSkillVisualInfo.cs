/*
 * Adapts an EquipmentSkillInfo to ISkillVisualInfo, so that SkillView can show an equipment skill
 * without knowing its source. The level and type number come straight from the wrapped info and
 * the atlas is fixed, while the icon name and the texts are requested from EquipmentUtils on each
 * call.
 */
namespace Vitrail.Collection;

public sealed record EquipmentSkillVisualInfo(EquipmentSkillInfo SkillInfo) : ISkillVisualInfo
{
    public string IconName(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentSkill(SkillInfo, characterId, configManager);

    public string AtlasName() => AtlasNames.ICON_SKILL;

    public int Level() => SkillInfo.Level;

    public string SkillName(CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetSkillName(SkillInfo, characterId, configManager);

    /// <summary>
    /// The type text depends on the skill alone; the interface requires the parameters.
    /// </summary>
    public string SkillType(CharacterId characterId, ConfigManager configManager) => EquipmentUtils.GetSkillType(SkillInfo);

    public string SkillDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetSkillDesc(SkillInfo, isUnlock, characterId, configManager);

    public string GetSkillLevelUpDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager) =>
        EquipmentUtils.GetSkillLevelUpDesc(SkillInfo, isUnlock, characterId, configManager);

    public int GetSkillTypeVisual() => SkillInfo.SkillTypeVisual;
}
