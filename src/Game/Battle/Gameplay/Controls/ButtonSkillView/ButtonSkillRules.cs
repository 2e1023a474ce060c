/*
 * Holds the rules that ButtonSkillView consults: one closed lock is enough to grey a button,
 * whereas all requirements must hold. Both implementations need the entity's SkillComponent and
 * its Character when they are constructed.
 */
namespace Vitrail.Battle;

/// <summary>Greys a skill button.</summary>
public interface ILockSkillLogic
{
    bool IsLocked();
}

/// <summary>Says whether a passive skill's button is shown.</summary>
public interface IRequirementLogic
{
    bool IsEnable();
}

public sealed class AetherLockSkillLogic(SkillId skillId, Entity entity) : ILockSkillLogic
{
    /// <summary>
    /// Found once, at construction. A skill without this resource leaves null and is never locked
    /// by it.
    /// </summary>
    private readonly AetherResource? aetherResource = entity
        .GetComponent<SkillComponent>()!
        .Character!.GetSkillCastingRequirements(skillId)
        ?.GetAetherResource();

    public bool IsLocked() => aetherResource is { IsAvailable: false };
}

public sealed class SkillCastableRequirementLogic(SkillId skillId, Entity entity) : IRequirementLogic
{
    private readonly Skills.Character character = entity.GetComponent<SkillComponent>()!.Character!;

    /// <summary>
    /// Asks afresh at each call; a skill without casting requirements counts as not castable.
    /// </summary>
    public bool IsEnable() => character.GetSkillCastingRequirements(skillId) is { IsAllConditionsMeet: true };
}
