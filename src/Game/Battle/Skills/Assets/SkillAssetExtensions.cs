namespace Vitrail.Battle;

public static class SkillAssetExtensions
{
    /// <summary>Where the events of a skill are written.</summary>
    public static string ToSkillPath(this HeroConfig.SkillStats skill, CharacterId characterId) =>
        SkillLibrary.PathOf(characterId.GroupId, skill.SkillId, skill.playStyle);
}
