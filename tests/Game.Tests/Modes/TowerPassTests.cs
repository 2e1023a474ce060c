/*
 * Checks that the tower's pass pays levels and quests once each. The constructor runs anew for
 * each test and lists the packs before unlocking one, since PassData ignores a pack it doesn't
 * know.
 */
namespace Vitrail.Game.Tests;

public sealed class TowerPassTests : RewardRun
{
    private readonly BloodTowerPass pass;

    public TowerPassTests()
    {
        pass = new(Hero, Tables);
        pass.Data.InitPack(Enum.GetNames<PassType>());
        pass.Data.UnlockPack(nameof(PassType.Normal));
        pass.Data.InitProgress(pass.Table.Quests.Select(quest => new PassQuestData(quest.Id, quest.Type, quest.Value, quest.Count)));
    }

    [Fact]
    public void Reached_levels_pay_once_and_the_premium_track_pays_them_after_its_unlock()
    {
        pass.AddLevels(1);
        Assert.NotEmpty(pass.Claim(pass.ClaimableCells()));
        Assert.False(pass.HasRewardToClaim);

        pass.Data.UnlockPack(nameof(PassType.Premium));
        // One added level leads from 1 to 2. Both Normal cells are claimed by now, so just the
        // Premium ones remain.
        Assert.Equal([(1, PassType.Premium), (2, PassType.Premium)], pass.ClaimableCells());
    }

    [Fact]
    public void Quests_pay_once_when_complete_and_added_levels_never_take_points_away()
    {
        var quest = pass.Data.GetAllQuests()[0];
        Assert.Equal(0, pass.ClaimQuest(quest));
        // Fills the points up to the top level's requirement. The quest's Exp then goes beyond it
        // once, and ten more levels must not cut that back.
        pass.AddLevels(1000);
        quest.progress = quest.count;
        pass.ClaimQuest(quest);
        pass.ClaimQuest(quest);
        pass.AddLevels(10);
        Assert.Equal(pass.Table.GetExpRequire(pass.MaxLevel) + pass.Table.GetQuest(quest.id)!.Exp, pass.Data.Point);
    }
}
