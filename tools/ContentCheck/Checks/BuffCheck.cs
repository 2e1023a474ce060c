/*
 * Checks the buffs listed for heroes 1 to 5: the skill behind each, its texts and its icon. Expect
 * is the entry for other checks, which name a buff without its hero and want it to exist for all
 * five.
 */
namespace Vitrail.ContentChecks;

/// <summary>The buffs of the tower and of the trial exist for every hero.</summary>
public sealed class BuffCheck : IContentCheck
{
    private const string File = "BuffConfig";

    public void Run(ContentCheck check)
    {
        for (var group = 1; group <= 5; group++)
            check.Try(File, $"hero {group}", () => CheckHero(check, new(group, 1)));
    }

    /// <summary>Returns whether all heroes can get a buff, given as category, number and level.</summary>
    public static void Expect(ContentCheck check, string file, string key, string buff)
    {
        // The hero's group is put in front of the buff, so hero 3 is asked for an id that starts
        // with "3_". The result is dropped; only the lookup matters.
        for (var group = 1; group <= 5; group++)
            check.Try(file, key, () => check.Tables.GetConfig<BuffConfig>().GetBuffBy(new(group, 1), new($"{group}_{buff}")));
    }

    private static void CheckHero(ContentCheck check, CharacterId hero)
    {
        foreach (var buff in check.Tables.GetConfig<BuffConfig>().GetArrayBuffByCharacter(hero))
        {
            var key = buff.SkillId.StringValue;
            // A skill that exists but belongs to another group is a fault too.
            check.Expect(
                buff.SkillId.GroupId == hero.GroupId && check.Tables.GetConfig<HeroConfig>().FindSkillStats(buff.SkillId, out _),
                File,
                key,
                "the hero has no such skill"
            );
            _ = buff.BuffType;
            // The text keys are looked up in upper case, whatever the table holds.
            check.ExpectText(buff.Name.ToUpperInvariant(), File, key);
            check.ExpectText(buff.Description.ToUpperInvariant(), File, key);
            check.ExpectResource($"Pictures/SkillIcon/{buff.Icon}", File, key);
        }
    }
}
