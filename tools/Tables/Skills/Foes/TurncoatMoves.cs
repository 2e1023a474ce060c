namespace Vitrail.Tables;

public sealed class TurncoatMoves() : FoeMoves(1111)
{
    protected override void Declare()
    {
        Attack(1, level: 1).PlaceholderBlow(2.4);
        Attack(1, level: 2).PlaceholderBlow(2.4);
        Attack(1, level: 3).PlaceholderBlow(2.4);
        Run(Kinds[0].Speed, level: 2);
        Run(Kinds[0].Speed, level: 3);
        ToStance(Add(SkillCategory.Swap, level: 1), stance: 1, idle: "").Holds(10).Placeholder();
        ToStance(Add(SkillCategory.Swap, level: 2), stance: 2, idle: "").Holds(10).Placeholder();
        ToStance(Add(SkillCategory.Swap, level: 3), stance: 3, idle: "").Holds(10).Placeholder();
    }
}
