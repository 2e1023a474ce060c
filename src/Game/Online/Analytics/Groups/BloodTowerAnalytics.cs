/*
 * Builds the tower events, from entering and fighting through rooms to choosing buffs and raiding
 * cleared floors. Each method hands the hub an event name and a lambda that lists the Type3 hero
 * block first and then the caller's values in a fixed order. Floor, room, season and times are
 * sent as passed, without checks or conversion, so the caller must supply them in the expected
 * form. The two buff events share Offer, which spreads a list over numbered parameters. Not every
 * event carries the season id or the pet level, so check the single payload before relying on
 * them.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the tower. The start of the season is given as "yyyy-MM-dd".</summary>
public sealed class BloodTowerAnalytics(Metrics metrics)
{
    /// <summary>
    /// Fixes how many offer_buff parameters are sent, whatever the length of the list.
    /// </summary>
    private const int OfferedBuffs = 3;

    /// <summary>
    /// Identifies the season by its start only, and adds the pet level and the reason for entering.
    /// </summary>
    public void SendBloodTowerEnter(MainCharacterData hero, ConfigManager configManager, string startTimeSeason, TriggerReason trigger) =>
        metrics.SendMetric(
            "blood_tower_enter",
            () => [.. Type3(hero, configManager), .. PetLevel(hero), ("start_time_season", startTimeSeason), ("trigger", trigger)]
        );

    /// <summary>
    /// loseCount, tryCount, floor and room are neighbouring ints, so a call with two of them
    /// swapped compiles and mislabels the numbers. Named arguments make such calls easier to check.
    /// </summary>
    public void SendBloodTowerStartRoom(
        MainCharacterData hero,
        ConfigManager configManager,
        int loseCount,
        int tryCount,
        int floor,
        int room,
        string startTimeSeason,
        int seasonId
    ) =>
        metrics.SendMetric(
            "blood_tower_start_room",
            () =>
                [
                    .. Type3(hero, configManager),
                    .. PetLevel(hero),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("floor", floor),
                    ("room", room),
                    ("start_time_season", startTimeSeason),
                    ("season_id", seasonId),
                ]
        );

    /// <summary>
    /// Adds the time spent in the room and the number of revivals to what the start event tells,
    /// but leaves out the pet level.
    /// </summary>
    public void SendBloodTowerWinRoom(
        MainCharacterData hero,
        ConfigManager configManager,
        int loseCount,
        int tryCount,
        int floor,
        int room,
        int roomTime,
        int resurrect,
        string startTimeSeason,
        int seasonId
    ) =>
        metrics.SendMetric(
            "blood_tower_win_room",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("floor", floor),
                    ("room", room),
                    ("room_time", roomTime),
                    ("resurrect", resurrect),
                    ("start_time_season", startTimeSeason),
                    ("season_id", seasonId),
                ]
        );

    /// <summary>
    /// Reports the revivals like the win, but has neither room_time nor season_id, so the season
    /// can only be matched by start_time_season.
    /// </summary>
    public void SendBloodTowerLoseRoom(
        MainCharacterData hero,
        ConfigManager configManager,
        int loseCount,
        int tryCount,
        int floor,
        int room,
        int resurrect,
        string startTimeSeason
    ) =>
        metrics.SendMetric(
            "blood_tower_lose_room",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("floor", floor),
                    ("room", room),
                    ("resurrect", resurrect),
                    ("start_time_season", startTimeSeason),
                ]
        );

    /// <summary>
    /// Concerns a whole floor, so it has floor_time in place of room_time and names no room.
    /// </summary>
    public void SendBloodTowerClearFloor(
        MainCharacterData hero,
        ConfigManager configManager,
        int floor,
        int floorTime,
        string startTimeSeason
    ) =>
        metrics.SendMetric(
            "blood_tower_clear_floor",
            () => [.. Type3(hero, configManager), ("floor", floor), ("floor_time", floorTime), ("start_time_season", startTimeSeason)]
        );

    /// <param name="offer">The tracking names of the offered buffs.</param>
    public void SendBloodTowerChooseBuff(
        MainCharacterData hero,
        ConfigManager configManager,
        int floor,
        int room,
        string chosenBuff,
        IReadOnlyList<string> offer,
        string startTimeSeason
    ) =>
        metrics.SendMetric(
            "blood_tower_choose_buff",
            () =>
                [
                    .. Type3(hero, configManager),
                    .. PetLevel(hero),
                    ("floor", floor),
                    ("room", room),
                    ("chosen_buff", chosenBuff),
                    .. Offer(offer),
                    ("start_time_season", startTimeSeason),
                ]
        );

    /// <param name="source">"watch_ad" or "soul".</param>
    public void SendBloodTowerRefreshBuff(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int floor,
        int room,
        string startTimeSeason,
        string source,
        IReadOnlyList<string> offer
    ) =>
        metrics.SendMetric(
            "blood_tower_refresh_buff",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("season_id", seasonId),
                    ("floor", floor),
                    ("room", room),
                    ("start_time_season", startTimeSeason),
                    ("source", source),
                    .. Offer(offer),
                ]
        );

    /// <summary>
    /// Tells only which floor of which season is raided; the rewards travel in
    /// SendBloodTowerRewardRaid.
    /// </summary>
    public void SendBloodTowerRaidFloor(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int floor,
        string startTimeSeason
    ) =>
        metrics.SendMetric(
            "blood_tower_raid_floor",
            () => [.. Type3(hero, configManager), ("season_id", seasonId), ("floor", floor), ("start_time_season", startTimeSeason)]
        );

    /// <summary>
    /// remainingSeconds is a long and is sent as remaining_time, a name that doesn't show the unit.
    /// </summary>
    public void SendBloodTowerRaidSkipAds(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int floor,
        string startTimeSeason,
        long remainingSeconds
    ) =>
        metrics.SendMetric(
            "blood_tower_raid_skip_ads",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("season_id", seasonId),
                    ("floor", floor),
                    ("start_time_season", startTimeSeason),
                    ("remaining_time", remainingSeconds),
                ]
        );

    /// <summary>
    /// The three reward amounts are separate parameters, so a further kind of reward needs a new
    /// argument and a new name here. An amount of 0 is still sent, since receivers drop only null
    /// values.
    /// </summary>
    public void SendBloodTowerRewardRaid(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int floor,
        string startTimeSeason,
        int rewardBlood,
        int rewardNectar,
        int rewardOculus
    ) =>
        metrics.SendMetric(
            "blood_tower_reward_raid",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("season_id", seasonId),
                    ("floor", floor),
                    ("start_time_season", startTimeSeason),
                    ("reward_blood", rewardBlood),
                    ("reward_nectar", rewardNectar),
                    ("reward_oculus", rewardOculus),
                ]
        );

    /// <summary>
    /// Numbers the buffs from 1 while the list counts from 0, hence the minus one. A missing buff
    /// gives a null value instead of an exception: the list "a", "b" yields offer_buff_1 = a,
    /// offer_buff_2 = b and offer_buff_3 = null. FirebaseReceiver then leaves the null entry out,
    /// while AppMetricaReceiver passes it on. Buffs after the third are ignored.
    /// </summary>
    private static IEnumerable<Parameter> Offer(IReadOnlyList<string> buffs) =>
        Enumerable
            .Range(1, OfferedBuffs)
            .Select(number => new Parameter($"offer_buff_{number}", ParameterKind.Text, buffs.ElementAtOrDefault(number - 1)));
}
