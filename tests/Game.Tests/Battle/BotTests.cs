using Vitrail.Bot;

namespace Vitrail.Game.Tests;

public class BotTests : BattleSceneRun
{
    [Fact]
    public void A_battle_that_nobody_can_end_is_stuck()
    {
        Battle.Enter(new("4_1_Normal"));
        Battle.Driver.dungeonLogic.Stop();

        Assert.True(Play(isCareful: true).IsStuck);
    }

    private BattleBot Play(bool isCareful)
    {
        using var bot = new BattleBot(Battle.Driver, isCareful);
        while (!bot.IsDone)
        {
            bot.Play();
            Battle.Step();
        }
        return bot;
    }
}
