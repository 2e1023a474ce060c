namespace Vitrail.ContentChecks;

/// <summary>Every skill of the tables has a file, and the game accepts it.</summary>
public sealed class SkillCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        var tables = check.Tables.GetConfig<HeroAndMonsterConfig>();
        foreach (var skill in tables.HeroConfig.skills.Values.Concat(tables.MonsterConfig.skills.Values))
        {
            var path = SkillLibrary.PathOf(skill.groupId, skill.SkillId, skill.playStyle);
            check.ExpectResource(path, $"{skill.groupId}_SkillConfig", skill.SkillId.StringValue);
            if (!Resources.Exists(path))
                continue;
            SkillLibrary.Read(path, out var faults);
            foreach (var fault in faults)
                check.AddFault(path, fault.Key, fault.Reason);
        }
    }
}
