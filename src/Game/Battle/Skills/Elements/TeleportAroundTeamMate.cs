namespace Vitrail.Battle;

/// <summary>Lets the caster vanish and appear around somebody of its own side.</summary>
public sealed class TeleportAroundTeamMate(
    TeleportAction.AroundTeamMateMode mode,
    Skill skill,
    Skills.Environment environment,
    Skills.Character caster
) : TeleportAroundTargetLogic(mode, skill, environment, caster, FindingFilter.ExcludeEnemies);
