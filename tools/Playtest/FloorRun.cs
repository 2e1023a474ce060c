/*
 * Turns one tower trial into a single result. Climb builds a hero for the floor, opens the tower
 * with him and then alternates between the climb's screens and TrialRun's fights until a room
 * isn't won or the last one is done. The same hero object goes through all rooms, and the results
 * of the rooms are merged at the end.
 */
namespace Vitrail.Playtest;

/// <summary>Plays a floor of the tower as a player does: from the key through every buff choice and room to the floor's reward.</summary>
internal static class FloorRun
{
    /// <summary>Comes before the floor's number in a trial's node.</summary>
    public const string Prefix = "tower_";

    public static TrialResult Climb(Trial trial, HeadlessBattle battle)
    {
        // "tower_12" gives floor 12.
        var floor = int.Parse(trial.Node[Prefix.Length..]);
        var tables = battle.Get<ConfigManager>();
        var hero = ExpectedHero.Create(
            trial.Hero,
            trial.Style,
            trial.HasPair,
            tables.GetConfig<NewBloodTowerConfig>().GetRecommnededCP(floor) * trial.Power,
            tables
        );
        var climb = new TowerClimb(battle);
        climb.Open(hero, floor);

        var rooms = new List<TrialResult>();
        var lines = new List<string>();
        do
        {
            climb.Press(rooms.Count == 0 ? "btnStart" : "btnContinue");
            climb.EnterRoom();
            // Read before the fight, so the row shows the buffs with which he enters the room.
            var buffs = string.Join(
                ' ',
                NewBloodTowerUtils.GetAllBuffSkillsSelected(hero).Select(buff => $"{(BuffType)(buff.MinorId - 1)}{buff.Level}")
            );
            var room = TrialRun.FightRunning(trial, battle, hero);
            rooms.Add(room);
            lines.AddRange([
                $"room {rooms.Count, 2} {room.Outcome, -6} {room.Seconds, 4} s {room.HealthLeft, 5:0%}  {buffs}",
                .. room.Trace,
            ]);
        } while (rooms[^1].Outcome == Outcome.Won && rooms.Count < NewBloodTowerUtils.LAST_ROOM_OF_FLOOR);

        if (rooms[^1].Outcome == Outcome.Won)
        {
            climb.Press("btnClaim");
            // Steps on until the hero's data show the reward as claimed.
            battle.StepUntil(() => !hero.newBloodTowerData.CanClaimRewardClearFloor(floor));
        }
        // The outcome is that of the last room. Stacked is a plain mean over rooms, whatever their
        // length: 0.1 and 0.3 give 0.2.
        return rooms[^1] with
        {
            Seconds = rooms.Sum(room => room.Seconds),
            DamageTaken = rooms.Sum(room => room.DamageTaken),
            QuietSeconds = rooms.Max(room => room.QuietSeconds),
            Stacked = rooms.Average(room => room.Stacked),
            Trace = lines,
        };
    }
}
