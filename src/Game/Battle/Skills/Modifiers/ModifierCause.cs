namespace Vitrail.Battle;

/// <summary>Who puts a modifier on whom, and by which hit or skill event.</summary>
/// <param name="DamageScale">The scale of the hit; 0 outside hits.</param>
public readonly record struct ModifierCause(
    Entity Caster,
    Entity Target,
    Vector2 ProjectilePosition,
    Vector2 ImpactPosition,
    Skill? Skill,
    SkillId? SkillId,
    float DamageScale
)
{
    /// <summary>A skill event, which strikes at one place.</summary>
    public ModifierCause(Entity caster, Entity target, Vector2 position, Skill? skill, SkillId? skillId, float damageScale = 0)
        : this(caster, target, position, position, skill, skillId, damageScale) { }
}
