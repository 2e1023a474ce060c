/*
 * Adapts a pet's skill to ISkillVisualInfo, so that SkillView can draw it, by passing the wrapped
 * skill on to PetUtils. The character id goes unused, since icon and texts follow from the skill's
 * own id and category.
 */
namespace Vitrail.Collection;

public sealed record PetSkillVisualInfo(PetSkillInfo PetSkillInfo) : ISkillVisualInfo
{
    public string IconName(CharacterId characterId, ConfigManager configManager) => PetUtils.GetSkillIconName(PetSkillInfo.BaseInfo);

    public string AtlasName() => AtlasNames.ICON_SKILL;

    public int Level() => PetSkillInfo.Level;

    public string SkillName(CharacterId characterId, ConfigManager configManager) => PetUtils.GetSkillName(PetSkillInfo.BaseInfo);

    public string SkillType(CharacterId characterId, ConfigManager configManager) => PetUtils.GetSkillType(PetSkillInfo.BaseInfo);

    public string SkillDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager) =>
        PetUtils.GetSkillDesc(PetSkillInfo.BaseInfo, PetSkillInfo.Level, isUnlock, configManager);

    public string GetSkillLevelUpDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager) =>
        PetUtils.GetSkillLevelUpDesc(PetSkillInfo, isUnlock, configManager);

    /// <summary>
    /// Throws, so that code which expects an equipment skill fails at once instead of going on with
    /// a made-up type.
    /// </summary>
    public int GetSkillTypeVisual() => throw new NotSupportedException("A pet's skill has no equipment skill type");
}
