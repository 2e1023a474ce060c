/*
 * Lets a bot play battles in the headless scene, to compare the damage that a careful and a
 * careless one take and to check that a hopeless battle is reported as stuck. Play alternates one
 * move of the bot with one battle step until the bot is done.
 */
using Vitrail.Bot;

namespace Vitrail.Game.Tests;

public class BotTests : BattleSceneRun
{
    [Fact]
    public void The_careful_bot_dodges_what_hits_the_careless_one()
    {
        // The base constructor switched this off; monsters that stand still would not tell the two
        // bots apart.
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);

        var (careful, careless) = (DamageInWin(isCareful: true), DamageInWin(isCareful: false));

        Assert.True(careful < careless, $"careful {careful}, careless {careless}");
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_battle_that_nobody_can_end_is_stuck()
    {
        Battle.Enter(new("4_1_Normal"));
        Battle.Driver.dungeonLogic.Stop();

        Assert.True(Play(isCareful: true).IsStuck);
    }

    private float DamageInWin(bool isCareful)
    {
        Battle.Enter(new("4_5_Normal"));
        Play(isCareful);
        Assert.Equal(DungeonResult.Completed, Battle.Result);
        return Battle.Get<DungeonDataManager>().GetDamageTaken();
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
