namespace Vitrail.Tables;

public sealed class UnframedMoves() : BossMoves(60010)
{
    protected override void Declare()
    {
        Attack(1, level: 1).PlaceholderBlow(2.8);
        Attack(1, level: 2).PlaceholderBlow(2.8);
        Attack(1, level: 3).PlaceholderBlow(2.8);
        Run(Kinds[0].Speed, level: 2);
        Run(Kinds[0].Speed, level: 3);
        ToStance(Add(SkillCategory.Swap, level: 1), stance: 1, idle: "").Holds(10).Placeholder();
        ToStance(Add(SkillCategory.Swap, level: 2), stance: 2, idle: "").Holds(10).Placeholder();
        ToStance(Add(SkillCategory.Swap, level: 3), stance: 3, idle: "").Holds(10).Placeholder();
        Skill(1).Power(1.5).PlaceholderShot();
        Skill(2).PlaceholderBlow(4.2);
        Skill(6).Power(2).PlaceholderShot();
        Passive(1).Placeholder();
    }
}
