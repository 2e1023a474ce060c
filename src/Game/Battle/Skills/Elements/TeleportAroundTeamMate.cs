namespace Vitrail.Battle;

/// <summary>Makes the caster vanish and reappear near a teammate.</summary>
public sealed class TeleportAroundTeamMate(
    TeleportAction.AroundTeamMateMode mode,
    Skill skill,
    Skills.Environment environment,
    Skills.Character caster
) : TeleportAroundTargetLogic(mode, skill, environment, caster, FindingFilter.ExcludeEnemies);
