namespace Vitrail.Battle;

/// <summary>The hit or skill event that a modifier comes from.</summary>
/// <param name="Factory">Gives access to the battle's services.</param>
/// <param name="DamageScale">The scale of the hit; 0 outside hits.</param>
public sealed record ModifierContext(
    ModifierFactory Factory,
    Entity Caster,
    Entity Target,
    Vector2 ProjectilePosition,
    Vector2 ImpactPosition,
    Skill? Skill,
    SkillId? SkillId,
    float DamageScale
)
{
    public Skills.Environment Environment => Factory.Environment;
}
