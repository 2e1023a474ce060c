/*
 * Yields each creature's output in turn: one table with its skills' numbers and costs, then each
 * skill's built file as text, followed by that skill's slashes. Stats and Resources shape the two
 * halves of the table. Owns judges by the path alone, without looking at what Generate yielded.
 */
using System.Text.RegularExpressions;

namespace Vitrail.Tables;

/// <summary>Writes each creature's skill table, its skill files and its slashes.</summary>
public sealed partial class SkillFiles : ITableGenerator
{
    public const string SlashFolder = "Slashes";

    /// <summary>What the table writes for a limit that a skill does not have.</summary>
    private const int None = -1;

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Generate is an iterator, so these run when the caller begins to enumerate, ahead of the
        // loop's first Build and its conversion to JSON.
        SkillEventTypes.Define();
        ModifierConfigTypes.Define();
        PassiveSkillClasses.Define();
        foreach (var creature in MoveList.All)
        {
            yield return ($"{creature.Group}_SkillConfig", new
            {
                skills = creature.Skills.ToDictionary(skill => skill.Id.StringValue, Stats),
                resources = creature.Skills.Where(skill => skill.Row.Cost != null).ToDictionary(skill => skill.Id.StringValue, Resources),
            });
            foreach (var skill in creature.Skills)
            {
                yield return (SkillLibrary.PathOf(creature.Group, skill.Id, skill.PlayStyle), SkillText.Of(skill.Build()));
                foreach (var slash in skill.Slashes) yield return slash;
            }
        }
    }

    public bool Owns(string path) => GeneratedPath().IsMatch(path);

    private static object Stats(SkillBuilder skill) => new
    {
        groupId = skill.Id.GroupId,
        level = skill.Id.Level,
        name = $"{skill.Id.Category}{skill.Id.MinorId}",
        aetherGenerated = skill.Row.AetherGained * Units.PointsOfGlow,
        powerScale = Math.Round(skill.Row.Power, 3),
        playStyle = skill.PlayStyle,
        instant = skill.Row.IsInstant,
    };

    /// <summary>
    /// Needs a skill with a cost, which Generate filters for. A null Aether stays null through the
    /// multiplication and becomes -1, while 30 gives 1500.
    /// </summary>
    private static object Resources(SkillBuilder skill) => new
    {
        groupId = skill.Id.GroupId,
        level = skill.Id.Level,
        name = $"{skill.Id.Category}{skill.Id.MinorId}",
        playStyle = skill.PlayStyle,
        cooldown = skill.Row.Cost!.Cooldown ?? None,
        cooldownConsumptionFrame = skill.Row.Cost.CooldownFrame,
        chargeReloadTime = skill.Row.Cost.Reload ?? None,
        chargeCount = skill.Row.Cost.Charges ?? None,
        chargeConsumptionFrame = 0,
        aetherRequired = skill.Row.Cost.Aether * Units.PointsOfGlow ?? None,
        aetherConsumptionFrame = 0,
    };

    /// <summary>
    /// Matches a skill file such as Characters/Group_5003/SkillConfig/x/1_Skill2_1, with no
    /// extension, but not a table such as 5003_SkillConfig.
    /// </summary>
    [GeneratedRegex($@"^Effect/{SlashFolder}/|^Characters/Group_\d+/SkillConfig/.*/\d+_[A-Za-z]+\d+_\d+$")]
    private static partial Regex GeneratedPath();
}
