/*
 * Checks PassData by itself, with no game running: which quests it lists as current and which
 * reward claims it accepts.
 */
namespace Vitrail.Game.Tests;

public class PassDataTests
{
    [Fact]
    public void Each_chain_of_quests_shows_its_first_open_one()
    {
        var pass = new PassData();
        var type = PassQuestType.ClearBloodTowerFloor;
        // Quests of equal value form a chain, so 1, 2 and 3 belong together and 7 stands alone.
        // The ids come unsorted to show that the lowest goes first.
        pass.InitProgress(from id in new[] { 3, 1, 2, 7 } select new PassQuestData(id, type.ToString(), id == 7 ? "2" : "any", count: 1));

        Assert.Equal([1, 7], pass.GetCurrentQuests([type], checkHasClaim: true).Select(quest => quest.id));
        pass.ClaimQuest(type.ToString(), 1);
        pass.ClaimQuest(type.ToString(), 7);
        // Once claims count, 2 follows 1 and the chain of 7 is used up.
        Assert.Equal([2], pass.GetCurrentQuests([type], checkHasClaim: true).Select(quest => quest.id));
        Assert.Equal([1, 7], pass.GetCurrentQuests([type], checkHasClaim: false).Select(quest => quest.id));
    }

    [Fact]
    public void Only_unlocked_packs_of_the_pass_pay()
    {
        var pass = new PassData();
        pass.InitPack(["Normal", "Premium"]);
        pass.UnlockPack("Normal");
        pass.UnlockPack("Unknown");

        pass.ClaimReward("Normal", 4);
        pass.ClaimReward("Premium", 4);

        Assert.True(pass.IsReceivedReward("Normal", 4));
        Assert.False(pass.IsReceivedReward("Premium", 4) || pass.IsUnlockedPack("Unknown"));
    }
}
