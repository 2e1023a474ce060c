/*
 * Checks how a battle's record turns into stars and rewards. The star rules are first judged alone
 * on fixed numbers, then the record's counts are read during a scripted fight, and last the reward
 * lists of a boss trial and a tower room are compared with the configuration. Record comes from
 * the running battle, so a test has to call Battle.Enter before reading it.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class BattleRecordTests : BattleSceneRun
{
    private DungeonDataManager Record => Battle.Get<DungeonDataManager>();

    [Fact]
    public void Star_rules_judge_and_describe_their_thresholds()
    {
        (IDungeonGetStarRule Rule, bool IsComplete, string Text)[] cases =
        [
            (new ClearWithinTimeStarRule(60, 59), true, "Win within 60\u00a0s"),
            (new ClearWithinTimeStarRule(60, 60), false, "Win within 60\u00a0s"),
            (new RemainingHpStarRule(0.125f, 0.125f), true, "Have 12% health left"),
            (new RemainingHpStarRule(0.3f, 0.29f), false, "Have 30% health left"),
            (new DamageTakenStarRule(0.129f, 0.129f), true, "Lose no more than 12% health"),
            (new DamageTakenStarRule(0.5f, 0.6f), false, "Lose no more than 50% health"),
        ];
        // The time limit is strict (59 of 60 passes, 60 fails), while the health and damage limits
        // include their own value. Percentages are cut, not rounded: 0.129 reads as 12%.
        Assert.Equal(cases.Select(row => (row.IsComplete, row.Text)), cases.Select(row => (row.Rule.IsComplete(), row.Rule.Description())));

        // Three of the six rules are complete, hence three stars. The level before (4.5) exceeds
        // the level after (1), and the result keeps 4.5, so a result doesn't show a drop in level.
        var parameter = new DungeonWinParameter([.. cases.Select(row => row.Rule)], 0, 0, levelBefore: 4.5f, levelAfter: 1, 0);
        Assert.Equal((3, 4.5f), (parameter.star, parameter.levelAfter));
    }

    [Fact]
    public void Only_the_hero_s_damage_and_casts_are_recorded()
    {
        Battle.Enter(new("4_1_Normal"));
        FightUntil(() => Battle.Monsters.Count > 0);
        Battle.Kill(Battle.Monsters[0]);
        Battle.Step(2);
        // A monster's death must leave both counts at zero; otherwise damage to monsters would
        // cost the player stars.
        Assert.Equal((0, 0), (Record.GetDamageTakenRaw(), Record.SkillCastingCount));
        Assert.Equal(3, Record.GetAdventureWinParameter(Battle.Get<MainCharacterData>(), Battle.Get<ConfigManager>()).star);

        var skill = Battle
            .Hero.GetComponent<EquippedSkillsComponent>()!
            .EquippedSkills.Actives.First(each => each.SkillId.Category == SkillCategory.Skill);
        Battle.Hero.GetComponent<SkillComponent>()!.Character!.CastSkill(skill.SkillId, SkillCastingSource.FromUserInput());
        Battle.Kill(Battle.Hero);
        Battle.Step(2);
        Assert.Equal((1, 0), (Record.SkillCastingCount, Record.HealCastingCount));
        Assert.True(Record.GetDamageTaken() >= 1);
        // Losing the hero breaks one of the three rules that were complete above.
        Assert.Equal([true, true, false], Record.GetAdventureModeStarRule().Select(rule => rule.IsComplete()));
    }

    [Fact]
    public void Trials_and_tower_rooms_list_their_rewards()
    {
        // The trial is static state, picked before the battle is entered.
        NewBossModeStaticDataManager.PickedTrial = 1;
        Battle.Enter(new("4_1_Normal"), BattleLauncher.CreateHero());
        var config = Battle.Get<ConfigManager>();
        var plain = NewBossModeUtils.GetRewardsForLevelAtTrial(1, Difficulty.Normal, 1, config, preCalculate: false);
        var trial = Record.GetBossModeWinParameter(1, Difficulty.Normal);
        // First-time rewards that allow multiplying are doubled: a quantity of 10 is listed as 20,
        // and one without the flag stays 10.
        Assert.Equal(
            plain.Select(reward => reward.Quantity * (reward.EnableMultiply ? 2 : 1)),
            trial.firstTimeRewards.Select(reward => reward.Quantity())
        );
        Assert.Empty(trial.rewards);

        // Swapping the driver's id makes the running battle count as a tower room, without
        // entering one.
        Battle.Driver.dungeonId = new(1000, 105, Difficulty.Normal);
        var first = config.GetConfig<NewBloodTowerConfig>().GetFirstRewardInfoRoom(1, 5);
        Assert.NotEmpty(first);
        Assert.Equal(first.Length, Record.GetBloodTowerWinParameter(isFirstWin: true).rewards.Count);
    }
}
