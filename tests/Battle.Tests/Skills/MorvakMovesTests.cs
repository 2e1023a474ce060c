/*
 * Plays scripted input for fighter 4_1 against 1100_1 and checks the number of hits, or the damage
 * they add up to. Both tests reuse one Sparring for all their cases: SetUp stages the next bout,
 * Play runs a script, and Hits is read afterwards. The expected counts hold only if SetUp also
 * empties the hits of the previous bout.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class MorvakMovesTests
{
    [Fact]
    public void Every_blow_and_throw_lands_although_he_springs_back()
    {
        (int Style, float Distance, string Script, int Hits)[] rows =
        [
            (1, 2.2f, "mash*36 wait*2 jump wait*7 mash*18 wait*12", 5 + 3),
            (2, 3.2f, "mash*42", 4),
            (3, 2.8f, "mash*46", 3),
            (1, 6, "dash wait*4 attack wait*18 attack*14 wait*24", 1 + 1 + 3),
            (2, 7, "dash wait*4 attack wait*18 attack*14 wait*24", 1 + 1 + 1),
            (3, 5.5f, "dash wait*4 attack wait*13 jump wait*6 mash*26 wait*12", 1 + 3),
            (3, 1.8f, "attack*16 wait*24", 1 + 2),
        ];
        using var sparring = new Sparring();
        Assert.All(
            rows,
            row =>
            {
                sparring.SetUp(new(new("4_1"), new("1100_1")) { Distance = row.Distance, Style = row.Style });
                sparring.Play(row.Script);

                Assert.Empty(sparring.Errors);
                Assert.Equal(row.Hits, sparring.Hits.Count);
            }
        );
    }

    [Fact]
    public void Bleeding_is_a_part_of_the_power_that_the_text_shows()
    {
        using var sparring = new Sparring();
        foreach (var (skill, power) in new[] { ("4_Skill1_1", 2.2), ("4_Skill1_2", 2.6) })
        {
            sparring.SetUp(new(new("4_1"), new("1100_1")) { Style = new SkillId(skill).Level });
            var attack = sparring.Caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Atk)!;
            attack.SetBaseFloatValue(100_000);
            var defence = sparring.Victim.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Def)!;
            defence.SetBaseFloatValue(0);
            sparring.Victim.Entity.GetComponent<HealthComponent>()!.SetHealthTo(int.MaxValue);

            sparring.Play($"{skill} wait*120");
            // Attack 100,000 and defence 0 turn the summed damage divided by attack into a plain
            // power figure, so 2.2 means about 220,000 damage in all. The 6% tolerance accepts
            // 2.068 to 2.332 there, well apart from the 2.444 to 2.756 accepted for 2.6.
            Assert.Equal(power, sparring.Hits.Sum(hit => hit.Damage) / attack.BakedFloatValue, tolerance: 0.06 * power);
        }
    }
}
