using Vitrail.Bot;

namespace Vitrail.Game.Tests;

public class BotTests : BattleSceneRun
{
    [Fact]
    public void The_careful_bot_dodges_what_hits_the_careless_one()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);

        var (careful, careless) = (DamageWhenSurrounded(isCareful: true), DamageWhenSurrounded(isCareful: false));

        Assert.True(careful < careless, $"careful {careful}, careless {careless}");
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void It_sees_a_footman_as_narrow_and_a_boss_as_wide()
    {
        Battle.Enter(new("4_5_Normal"));

        Assert.InRange(WidthOf("1100_1"), 0.5f, 0.9f);
        Assert.InRange(WidthOf("40010_1"), 1.2f, 3);

        float WidthOf(string foe)
        {
            Entity? creature = null;
            Battle
                .Driver.EntitySpawner.SpawnEntity(new(foe), 1, 4, 0, SpawnSource.Skill, Direction.Left, [1], EntityGroup.GROUP_B)
                .Then(spawned => creature = spawned)
                .Done();
            Battle.Step(5);
            return Eyes.BodyOf(creature!).Width;
        }
    }

    [Fact]
    public void A_battle_that_cannot_end_is_reported_as_stuck()
    {
        Battle.Enter(new("4_1_Normal"));
        Battle.Driver.dungeonLogic.Stop();

        Assert.True(Play(isCareful: true).IsStuck);
    }

    /// <summary>Footmen who cannot be killed stand on both sides of the hero.</summary>
    private float DamageWhenSurrounded(bool isCareful)
    {
        Battle.Enter(new("4_5_Normal"));
        Battle.Driver.dungeonLogic.Stop();
        foreach (var offset in new[] { -4, -2, 3, 5 })
        {
            var x = XOf(Battle.Hero) + offset;
            Battle
                .Driver.EntitySpawner.SpawnEntity(new("1100_1"), 1, x, 0, SpawnSource.Skill, Direction.Left, [1], EntityGroup.GROUP_B)
                .Then(footman => footman.GetComponent<HealthComponent>()!.SetHealthTo(1_000_000))
                .Done();
        }
        Play(isCareful);
        return Battle.Get<DungeonDataManager>().GetDamageTaken();
    }

    private BattleBot Play(bool isCareful)
    {
        using var bot = new BattleBot(Battle.Driver, isCareful ? BotKind.Careful : BotKind.Careless);
        while (!bot.IsDone && bot.Seconds < 60)
        {
            bot.Play();
            Battle.Step();
        }
        return bot;
    }
}
