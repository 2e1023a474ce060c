/*
 * Draws one number per call and turns some of its values into trouble for a random playthrough:
 * jumps of the clock, server faults, a pause, or states that play seldom reaches. Most draws
 * change nothing. Disturb applies the drawn case to the running session, and only the early leave
 * can hand back a fault. The other cases just set the scene, and where they change a hero's
 * holdings by hand they call step(0), so that the rules start from the changed state.
 */
using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>Now and then time passes, the server fails or a rare state comes about, whatever the player is doing.</summary>
/// <param name="step">Lets frames pass, if any, and the rules look at what the next press begins with.</param>
internal sealed class Disturbances(GameSession session, RandomPlayer player, WayHome wayHome, System.Random random, Action<int> step)
{
    /// <summary>
    /// A case with a single value comes up once in 160 calls on average, one with four values once
    /// in 40.
    /// </summary>
    private const int ActionsForEach = 160;
    private const int PressesWithoutSapphires = 8,
        FramesBetweenPresses = 20;

    private readonly EarlyLeave earlyLeave = new(player, wayHome, random, step);

    /// <summary>Returns the fault, if there is one.</summary>
    public string? Disturb()
    {
        var server = LocalFunctions.Current;
        // Drawn on each call, though only cases 1 to 4 use it.
        var function = server.FunctionNames.ElementAt(random.Next(server.FunctionNames.Count()));
        // A value whose condition does not hold matches no case, and the call then does nothing.
        switch (random.Next(ActionsForEach))
        {
            case 0:
                player.Note("(hours pass)");
                session.Time.Advance(TimeSpan.FromHours(random.Next(1, 60)));
                break;
            case 1:
                server.Faults.Delay(function, random.Next(1, 30));
                break;
            case 2:
                server.Faults.Refuse(function, ErrorCode.EVENT_MAINTAINING);
                break;
            case 3:
                server.Faults.Silence(function);
                break;
            case 4:
                server.Faults.LoseReply(function);
                break;
            case 5:
                player.Note("(the player travels)");
                session.Time.Travel(random.Next(-11, 13));
                break;
            case 6:
                player.Note("(midnight is near)");
                var time = random.Next(2) == 0 ? session.Time.GetLocalNow() : session.Time.GetUtcNow();
                // Leaves 0 to 4 seconds until midnight, local or UTC. At 22:00:00 with a draw of 3
                // the clock moves on by 1:59:57, to 23:59:57.
                session.Time.Advance(TimeSpan.FromDays(1) - time.TimeOfDay - TimeSpan.FromSeconds(random.Next(5)));
                break;
            case 7:
                player.Note("(minimised)");
                Application.SetPaused(true);
                // One frame runs in the paused state before the clock jumps, so that the pause
                // begins at the old time.
                session.Step();
                session.Time.Advance(TimeSpan.FromMinutes(random.Next(1, 2000)));
                Application.SetPaused(false);
                break;
            case 8:
                player.Note("(the clock is changed)");
                // The range is -40 to 39 hours, so the clock may also go back.
                session.Time.Advance(TimeSpan.FromHours(random.Next(-40, 40)));
                break;
            case 9:
                player.Note("(offline)");
                server.IsReachable = false;
                break;
            case 10 when GameSession.IsInLobby && GameSession.Hero is { } hero:
                player.Note("(all quests are finished)");
                RareStates.FinishQuests(hero);
                step(0);
                break;
            case 11 when GameSession.IsInLobby && GameSession.Hero is { } hero:
                player.Note("(the season's end is near)");
                session.Time.Advance(RareStates.TimeUntilSeasonEnds(hero) - TimeSpan.FromSeconds(random.Next(5)));
                break;
            case >= 12 and < 16 when GameSession.IsInLobby && player.FindPrice(CountedReward.Soul) != null:
                ShopWithoutSapphires(GameSession.Hero!);
                break;
            case >= 16 and < 20 when GameSession.IsInLobby && player.FindQuestion() is { } question:
                return earlyLeave.After(question);
            // Being offline outlasts the call that began it. Nine values of 160 end it, which
            // takes about 18 calls on average.
            case > 150 when !server.IsReachable:
                player.Note("(online)");
                server.IsReachable = true;
                break;
        }
        return null;
    }

    private void ShopWithoutSapphires(MainCharacterData hero)
    {
        var owned = hero.GetSoul();
        hero.ConsumeSoul(owned, ConsumeReason.Compensation);
        player.Note(Moment.Arrangement);
        step(0);
        for (var press = 0; press < PressesWithoutSapphires; press++)
        {
            // Looked up anew before each press, because the press before may have changed what is
            // on the screen.
            if (player.FindPrice(CountedReward.Soul) is { } offer)
                player.Press(offer);
            else
                player.Act();
            step(FramesBetweenPresses);
        }
        // Adds the amount taken at the start to whatever came in meanwhile, and to the same hero
        // object, wherever the presses have led.
        hero.AddSoul(owned, AddReason.Developer);
        player.Note(Moment.Arrangement);
        step(0);
    }
}
