namespace Vitrail.Battle;

/// <summary>A skill was cast while it couldn't be.</summary>
public sealed class SkillCastingRequirementException(string message) : Exception(message);
