/*
 * Gives a skill's icon and level a view that is hidden by switching off its whole owner object.
 */
namespace Vitrail.Collection;

/// <summary>The icon and level of a skill.</summary>
public sealed class SkillView : View
{
    public void Show(
        ISkillVisualInfo info,
        bool isUnlock,
        CharacterId characterId,
        ConfigManager configManager,
        bool enableSkill = true,
        bool showSkillLevel = false,
        bool showSkillLevelUp = false,
        bool highlightLevel = false
    ) => throw NotBuilt.Yet();

    public void Hide() => Owner.Active = false;
}
