namespace Vitrail.Battle.AI.Authoring;

/// <summary>An active skill. It is skipped while the creature doesn't have it or cannot cast it.</summary>
/// <param name="Name">Its id without the group: "Skill2" for level 1, "Swap1_3" for another.</param>
public record Cast(string Name, float Range, float Cooldown) : Attack(Range, Cooldown)
{
    public override IEnumerable<AINode> Conditions(Archetype owner) => [.. base.Conditions(owner), IsCastable(owner)];

    public override AINode Perform(Archetype owner) => new CastSkillAction { skillName = IdFor(owner).StringValue };

    protected AINode IsCastable(Archetype owner)
    {
        var id = IdFor(owner);
        return new IsSkillCooldownCondition { groupId = id.GroupId, category = id.Category, minorId = id.MinorId, level = id.Level };
    }

    private SkillId IdFor(Archetype owner) => new($"{owner.Group}_{Name}{(Name.Contains('_') ? "" : "_1")}");
}
