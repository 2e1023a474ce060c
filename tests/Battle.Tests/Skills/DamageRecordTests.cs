/*
 * Checks the record of a single hit: the chain of sources that led to it, and the modifiers filed
 * under the phase of the hit that applies them.
 */
using Vitrail.Battle.ModifierConfigs;
using Source = Vitrail.Battle.DamageFromAttack.Source;
using SourceType = Vitrail.Battle.DamageFromAttack.SourceType;

namespace Vitrail.Game.Tests.Battle.Skills;

public class DamageRecordTests
{
    [Fact]
    public void A_hit_keeps_its_history_and_the_modifiers_of_each_phase()
    {
        // Add returns the history to use, with the first source kept as the origin and later ones
        // behind it.
        var history = new DamageFromAttack.SourceHistory(Source.FromDieSystem()).Add(Source.FromSkill(null, new("3_Skill1_1")));
        Assert.Equal(SourceType.DieSystem, history.ShowOrigin().Type);
        Assert.Equal("3_Skill1_1", ((DamageFromAttack.SourceFromSkill)history.Find(SourceType.Skill)!).SkillId.StringValue);
        Assert.False(history.Contains(SourceType.Modifier));

        var hit = Hit(new(), new());
        var stun = ModifierInfoFactory.CreateFrom(null, new StunModifierConfig());
        hit.AddModifierInfo(CastProjectileAction.OnHitPhase.Damaged, stun);
        hit.AddModifierInfo(CastProjectileAction.OnHitPhase.Damaged, stun);
        hit.AddModifierInfo(CastProjectileAction.OnHitPhase.Impact, null);
        // The same modifier added twice is kept twice, and the null one creates no entry for
        // Impact, so Damaged is the only phase present.
        Assert.Equal([stun, stun], Assert.Single(hit.ModifierInfoByOnHitPhase).Value);
        Assert.Equal("null buffStats", Assert.Throws<NullReferenceException>(() => Hit(new(), null!)).Message);

        // Builds a hit around the shared history with neutral values, so that just the two stats
        // containers vary between calls. A null buffStats must be refused by the constructor
        // itself.
        DamageFromAttack Hit(BakedStatsContainer characterStats, BakedStatsContainer buffStats) =>
            new(
                history,
                1,
                false,
                1,
                1,
                0,
                default,
                default,
                characterStats,
                buffStats,
                false,
                CastProjectileAction.DeathBehavior.Neutral,
                true,
                false
            );
    }
}
