/*
 * Claims more pass levels than the hero's points reach and plants a reward id the table lacks,
 * saves that state, then enters again and checks which claims and which reward are left.
 */
namespace Vitrail.Game.Tests;

/// <summary>Saves from before the passes had fewer levels and the board of free rewards lost a reward.</summary>
public sealed class ChangedTablesTests : SavedGameRun
{
    [Fact]
    public void Levels_that_are_still_to_come_can_be_claimed_and_every_step_holds_a_reward()
    {
        Enter();
        var (season, tower) = (Tables.GetConfig<BattlePassConfig>(), Tables.GetConfig<BloodTowerPassConfig>());
        // Experience for level 3, though seven levels get marked as claimed below: after loading,
        // 1 to 3 must still count as claimed and 4 to 7 be open again.
        Hero.battlePass.AddExp(season.FindExp(3));
        Hero.bloodTowerPass.InitPack(["Normal"]);
        Hero.bloodTowerPass.UnlockPack("Normal");
        Hero.bloodTowerPass.Point = tower.GetExpRequire(3);
        // The levels that took as much when they were shorter.
        for (var level = 1; level <= 7; level++)
            Hero.battlePass.SetClaimFree(level);
        for (var level = 1; level <= 6; level++)
            Hero.bloodTowerPass.ClaimReward("Normal", level);
        (Hero.days, Hero.keyValues) = (new(), []);
        IaaUtils.GenerateIaaRewardDatas(Tables, Hero);
        Hero.iaaData.GetLogIaa("1")!.currentRewardId = int.MaxValue;
        Shared<SaveAndLoadController>().Save();

        Enter();
        Assert.Equal([1, 2, 3], Enumerable.Range(1, 9).Where(Hero.battlePass.IsClaimedFree));
        Assert.Equal([1, 2, 3], Enumerable.Range(1, 9).Where(level => Hero.bloodTowerPass.IsReceivedReward("Normal", level)));
        // Generating the board again is what has to replace the id int.MaxValue, so this must come
        // before the look-up in the table.
        IaaUtils.GenerateIaaRewardDatas(Tables, Hero);
        Assert.True(Tables.GetConfig<IAAConfig>().HasReward(Hero.iaaData.GetLogIaa("1")!.currentRewardId));
    }
}
