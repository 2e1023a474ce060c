namespace Vitrail.Battle.Skills;

/// <summary>What skills, their elements and modifiers may ask of the battle around them.</summary>
public interface Environment
{
    /// <summary>The creatures near a character, in the order of the world. Things of the surroundings don't count.</summary>
    List<Character> FindNearbyCharacters(Character subject, Vector3 relativePosition, float distance, params ReadOnlySpan<FindingFilter> filters);

    /// <summary>Makes the running modifier that an info describes; nothing when it can't have an effect on the target.</summary>
    Modifier? CreateModifier(ModifierInfo info, Entity caster, Entity target, Vector2 projectilePosition, Vector2 impactPosition, Skill? skill, SkillId? skillId, float damageScale);
}
