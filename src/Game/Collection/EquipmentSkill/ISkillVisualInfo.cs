namespace Vitrail.Collection;

/// <summary>What a skill view shows of a skill, whether it comes from a piece or from a pet.</summary>
public interface ISkillVisualInfo
{
    string IconName(CharacterId characterId, ConfigManager configManager);

    string AtlasName();

    int Level();

    string SkillName(CharacterId characterId, ConfigManager configManager);

    string SkillType(CharacterId characterId, ConfigManager configManager);

    string SkillDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager);

    string GetSkillLevelUpDesc(bool isUnlock, CharacterId characterId, ConfigManager configManager);

    /// <summary>The number of an <see cref="EquipmentSkillType"/>.</summary>
    int GetSkillTypeVisual();
}
