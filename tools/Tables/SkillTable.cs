namespace Vitrail.Tables;

/// <summary>Collects the skills of one character group under their ids.</summary>
public sealed class SkillTable(int group)
{
    /// <summary>What a skill that has no such limit writes.</summary>
    private const int None = -1;

    private readonly Dictionary<string, object> skills = [];
    private readonly Dictionary<string, object> resources = [];

    public (string Name, object Table) Table => ($"{group}_SkillConfig", new { skills, resources });

    /// <summary>Adds a skill. With a style, only heroes take it who carry a weapon of that style; its level is then the style too.</summary>
    public void Add(SkillCategory category, int minor, int level = 1, double power = 1, int style = None, int aetherGained = 0, bool instant = false, Cost? cost = null)
    {
        var id = $"{group}_{category}{minor}_{level}";
        skills.Add(id, new
        {
            groupId = group,
            level,
            name = $"{category}{minor}",
            aetherGenerated = aetherGained,
            powerScale = Math.Round(power, 3),
            playStyle = style,
            instant,
        });
        if (cost == null) return;
        resources.Add(id, new
        {
            groupId = group,
            level,
            name = $"{category}{minor}",
            playStyle = style,
            cooldown = cost.Cooldown ?? None,
            cooldownConsumptionFrame = cost.CooldownFrame,
            chargeReloadTime = cost.Reload ?? None,
            chargeCount = cost.Charges ?? None,
            chargeConsumptionFrame = 0,
            aetherRequired = cost.Aether ?? None,
            aetherConsumptionFrame = 0,
        });
    }
}

/// <summary>What casting takes: seconds, charges that come back after seconds, and aether out of 100.</summary>
public sealed record Cost(float? Cooldown = null, int? Charges = null, float? Reload = null, int? Aether = null, int CooldownFrame = 0);
