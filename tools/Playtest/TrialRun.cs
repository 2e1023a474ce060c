/*
 * Turns a trial into a result by running it to its end. Play chooses by the prefix of the trial's
 * node: skill and promise checks go to their own runners, and other trials get a new
 * HeadlessBattle, in which FloorRun climbs or Fight enters one dungeon. FightRunning needs a
 * battle that has already been entered; it lets the bot act frame by frame and measures the fight.
 * Play fills in the errors last, so those logged after the battle's end are included.
 */
using Vitrail.Backend;
using Vitrail.Configuration;
using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <summary>Plays one trial in a fresh game.</summary>
internal static class TrialRun
{
    /// <summary>The victory or defeat sequence and its popup, whose errors count too.</summary>
    private const int FramesAfterBattle = 8 * BattleBot.FramesPerSecond;

    public static TrialResult Play(Trial trial)
    {
        if (trial.Node.StartsWith(SkillSweep.Prefix))
            return SkillSweep.Run(trial);
        if (trial.Node.StartsWith(PromiseRun.Prefix))
            return PromiseRun.Run(trial);

        // Battles seed their draws with the time of day.
        var clock = new TourClock();
        // The seed counts as hours, so from the same start, seeds 24 apart reach the same time of
        // day and differ by the Seed option below.
        clock.Advance(TimeSpan.FromHours(trial.Seed));
        using var battle = new HeadlessBattle(options =>
            options with
            {
                Seed = trial.Seed,
                TimeProvider = clock,
                Server = new LocalFunctions(),
                Services = LocalServices.Create(),
            }
        );
        // An exception from here on becomes a Broken result that keeps the errors logged before
        // it. One thrown earlier leaves Play, which in a worker ends the process, and Workers then
        // reports the trial as Broken.
        try
        {
            var result = trial.Node.StartsWith(FloorRun.Prefix) ? FloorRun.Climb(trial, battle) : Fight(trial, battle);
            return result with { Errors = [.. battle.Errors] };
        }
        catch (Exception error)
        {
            return new(trial, Outcome.Broken) { Errors = [.. battle.Errors, $"{error}"] };
        }
    }

    private static TrialResult Fight(Trial trial, HeadlessBattle battle)
    {
        var id = new DungeonId(trial.Node);
        var tables = battle.Get<ConfigManager>();
        var power = tables.GetConfig<DungeonConfig>().FindNode(id).recommendedCP * trial.Power;
        var hero = ExpectedHero.Create(trial.Hero, trial.Style, trial.HasPair, power, tables);
        if (trial.Trait is { } trait)
            SetSeason(trait, draw: id.NodeId + trial.Seed, tables);
        // The seed also picks the opponent: with five heroes, seed 7 takes the one at index 2.
        // Only a PvP node uses it.
        var rival = HeroTables.All[trial.Seed % HeroTables.All.Length].Group;
        battle.Enter(id, hero, opponent: id.IsPvpMode() ? ArenaBots.Create(rival, (float)(power * trial.Rival), trial.Seed) : null);
        return FightRunning(trial, battle, hero);
    }

    /// <summary>The season's buffs take turns, so that a sweep over the bosses and traits plays all of them.</summary>
    private static void SetSeason(Trait trait, int draw, ConfigManager tables)
    {
        // Each draw takes a run of neighbouring buffs, one for each trait, and the remainder wraps
        // at the end of the list. With three traits and ten buffs, draw 4 starts at 12 % 10 = 2
        // and draw 5 at 15 % 10 = 5.
        var buffs = tables.GetConfig<NewBossModeConfig>().Buffs();
        NewBossModeStaticDataManager.SetBuff(buffs[(draw * Enum.GetValues<Trait>().Length + (int)trait) % buffs.Length], $"{trait}");
    }

    /// <summary>Lets the bot play the battle that has just been entered.</summary>
    public static TrialResult FightRunning(Trial trial, HeadlessBattle battle, MainCharacterData hero)
    {
        var result = new TrialResult(trial, Outcome.Stuck) { Power = StatUtils.GetPower(hero, battle.Get<ConfigManager>()) };

        var record = battle.Get<DungeonDataManager>();
        // Fetched before the loop, because the driver may have no live hero by the time HealthLeft
        // is read.
        var health = battle.Hero.GetComponent<HealthComponent>()!;
        var pacing = new Pacing();
        var bossFight = new BossFight(battle);
        var trace = trial.IsTraced ? new BattleTrace(battle) : null;
        using (var bot = new BattleBot(battle.Driver, trial.Bot))
        {
            while (!bot.IsDone)
            {
                bot.Play();
                battle.Step();
                // Frames without a live hero are not measured, but the loop goes on until the bot
                // is done.
                if (battle.Driver.LiveHero == null)
                    continue;
                var foes = battle.Monsters;
                pacing.Observe(foes, battle.Driver.dungeonEnvironment.DeadMonstersSoFar.Count);
                bossFight.Observe(foes);
                // The boss fight observes the foes first, so if it begins in this very frame, they
                // are already spared.
                if (!trial.HasWaves && !bossFight.HasBegun)
                    foes.ForEach(foe => battle.Kill(foe));
            }
        }

        var isWon = battle.Result == DungeonResult.Completed;
        result = result with
        {
            Outcome =
                isWon ? Outcome.Won
                : battle.Result == DungeonResult.Failed ? Outcome.Lost
                : Outcome.Stuck,
            Seconds = record.BattleTime,
            HealthLeft = health.Percent,
            DamageTaken = record.GetDamageTaken(),
            BossSeconds = bossFight.Seconds,
            BossDamage = bossFight.Damage,
            BossHealth = bossFight.HealthLeft,
            Stars = isWon ? record.GetAdventureModeStarRule().Count(rule => rule.IsComplete()) : 0,
            QuietSeconds = pacing.QuietSeconds,
            Stacked = pacing.Stacked,
            Trace = [.. trace?.Lines ?? []],
        };
        // A stuck battle gets this description even if the trial isn't traced. It must come before
        // the steps below, which would move the fighters on.
        if (result.Outcome == Outcome.Stuck)
            result.Trace.Add(BattleTrace.DescribeFighters(battle));
        // The outcome and measurements are already taken and the bot is disposed, so these frames
        // can add errors but don't change the numbers.
        battle.Step(FramesAfterBattle);
        return result;
    }
}
