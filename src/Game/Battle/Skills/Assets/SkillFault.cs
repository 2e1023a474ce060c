namespace Vitrail.Battle;

/// <summary>Something wrong in a skill file.</summary>
/// <param name="Key">Where in the file, such as "events[0].events[2].action".</param>
public readonly record struct SkillFault(string Key, string Reason);
