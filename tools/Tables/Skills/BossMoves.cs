namespace Vitrail.Tables;

/// <summary>A foe that breaks down before a hero's finishing move and has a trait in the boss trial.</summary>
public abstract class BossMoves(int group) : FoeMoves(group)
{
    private static readonly SkillCategory[] Traits =
        [SkillCategory.PassiveTraitPoison, SkillCategory.PassiveTraitShock, SkillCategory.PassiveTraitBleed, SkillCategory.PassiveTraitDark];

    public override string SwingSound(SkillId skill, int index) => $"SwingGreat{1 + (skill.MinorId + index) % 3}";

    protected override void DeclareMechanics()
    {
        base.DeclareMechanics();
        Shatter("ShatterBoss", "ShatterBoss", frame: 18);
        GuardBreak(AnimationName.STUN);
        foreach (var trait in Traits) Passive(1, category: trait).Placeholder();
    }

    /// <summary>Level 0 is the short break between two phases; level 1, one for each hero, waits for the finishing move.</summary>
    protected void GuardBreak(string clip)
    {
        Add(SkillCategory.GuardBreak, 1, level: 0).Clip(clip, 60).Sound(0, "BossRoar");
        foreach (var hero in HeroTables.All) Add(SkillCategory.GuardBreak, hero.Group).Clip(clip, Units.WholeBattle).Channels(20).Sound(0, "ShatterLarge1").Shake(0);
    }
}
