using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public static class SparringExtensions
{
    /// <summary>Lets the skill's owner cast it at a hero who follows the script.</summary>
    public static bool IsHeroHurtBy(this Sparring sparring, string skill, float distance, string script)
    {
        var id = new SkillId(skill);
        sparring.SetUp(new(new("1_1"), new(id.GroupId, 1)) { Distance = distance });
        sparring.Victim.CastSkill(id, SkillCastingSource.FromUserInput());
        sparring.Play(script);
        Assert.Empty(sparring.Errors);
        var health = sparring.Caster.Entity.GetComponent<HealthComponent>()!;
        return health.Health < health.MaxHealth;
    }
}
