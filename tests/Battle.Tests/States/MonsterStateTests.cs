namespace Vitrail.Game.Tests.Battle.States;

public sealed class MonsterStateTests : StateRun
{
    [Fact]
    public void A_footman_gets_by_with_a_move_and_an_attack() =>
        AssertTable(
            Footman,
            [
                ("left*5", "Idle Run"),
                ("back*3 wait", "Idle"), // no backward move
                ("dash wait", "Idle"), // no dash
                ("right*3 right+attack", "Idle ComboAttack11"),
                ("attack*14 wait*20", "Idle ComboAttack11"), // a single attack repeats
                ("attack stun", "Idle Modifier"),
                ("right*3 stun wait free", "Idle"),
                ("attack die", "Idle Die"),
            ]
        );

    [Fact]
    public void A_recovery_skill_gets_a_monster_out_of_crowd_control()
    {
        Define(new("1100_PassiveRecovery1_1"), new());
        CreateIdle(Footman);

        AssertPlays("down PassiveRecovery1_1", "Idle Skill");
    }

    [Fact]
    public void A_boss_casts() =>
        AssertTable(
            "60010_1",
            [
                ("right*3 right+Skill4_1", "Idle Run Skill"),
                ("Skill4_1 wait*5 Skill2_1 release wait*20", "Idle"), // skills do not chain
                ("Skill4_1 stun", "Idle Modifier"),
            ]
        );

    [Fact]
    public void Every_hero_and_monster_of_the_tables_gets_a_machine()
    {
        var ids = Tables
            .HeroConfig.constantStat.Values.Concat(Tables.MonsterConfig.constantStat.Values)
            .Where(stats => stats.ShowTemplateName() != TemplateName.Pet)
            .DistinctBy(stats => stats.groupId);
        Assert.All(ids, stats => CreateIdle($"{stats.groupId}_{stats.subId}"));
        Assert.Empty(Errors);
    }
}
