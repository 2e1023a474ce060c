namespace Vitrail.Battle.AI.Authoring;

/// <summary>A skill that is used only while the creature's shield is whole.</summary>
public sealed record ShieldCast(string Name, float Range, float Cooldown) : Cast(Name, Range, Cooldown)
{
    public override IEnumerable<AINode> Conditions(Archetype owner) => [.. base.Conditions(owner), new HasShieldCondition()];
}
