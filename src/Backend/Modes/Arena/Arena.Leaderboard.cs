/*
 * Builds the season's ranking from computed rivals and the hero's stored points. RivalsOf yields
 * the rivals for a season and a number of days, PlaceOf ranks the hero among them, and
 * ListLeaderboard inserts the hero's row and cuts out a page. TurnSeason finds the final place
 * with the same two methods, so a change to them also affects the season's rewards.
 */
using static Vitrail.Modes.ArenaContentRanking;

namespace Vitrail.Backend;

public sealed partial class Arena
{
    /// <summary>The slowest and the fastest rival's power and level, as shares of the player's.</summary>
    private const float MinRivalStrength = 0.6f,
        MaxRivalStrength = 1.4f;

    private static List<Rival> RivalsOf(int season, double days) =>
        Rivals.Board(season, days, ArenaRules.Current.MinRivalPointsPerDay, ArenaRules.Current.MaxRivalPointsPerDay);

    /// <summary>
    /// A tie favours the hero: with 400 points against rivals at 500 and 400, the place is 2.
    /// </summary>
    private static int PlaceOf(ArenaRecord record, List<Rival> rivals) => 1 + rivals.Count(rival => rival.Points > record.Season.Points);

    /// <summary>The board is short enough to page by number, so "lastPoint" is not read.</summary>
    private LeaderBoardInfo ListLeaderboard(FunctionCall call)
    {
        var record = InRunningSeason(call);
        var (page, limit) = (call.Get<int>("page"), call.Get<int>("limit"));
        if (page < 1 || limit < 1)
            throw new Refusal(ErrorCode.ERROR_POST_DATA);
        var rivals = RivalsOf(
            record.Season.Number,
            (calendar.Now - calendar.Of(call.UserId, Cycle.Arena).Start) / (double)Calendar.SecondsPerDay
        );
        var own = OwnRow(record, PlaceOf(record, rivals));
        var board = rivals.ConvertAll(rival => RowOf(rival, record.Profile));
        // Fits only if the rivals are sorted by falling points: place 3 becomes index 2, behind
        // the two stronger rivals.
        board.Insert(own.rankNum - 1, own);
        // Page 2 with a limit of 20 shows rows 21 to 40; beyond the end the page is empty and
        // lastPoint is 0.
        CharacterInfo[] rows = [.. board.Skip((page - 1) * limit).Take(limit)];
        return new()
        {
            leaderboard = rows,
            lastPoint = rows.LastOrDefault()?.point ?? 0,
            isCurrentRankUpdate = true,
            currentUserRank = own,
        };
    }

    private static CurrentUserRankData OwnRow(ArenaRecord record, int place) =>
        new CurrentUserRankData
        {
            userId = record.Profile.userId,
            displayName = record.Profile.displayName,
            characterGroupId = record.Profile.characterGroupId,
            characterLevel = record.Profile.characterLevel,
            characterPower = record.Profile.characterPower,
            countryInfo = record.Profile.countryInfo,
            point = record.Season.Points,
            rankNum = place,
        }.AtStep(record.Season.Step);

    private static CharacterInfo RowOf(Rival rival, CharacterInfo player)
    {
        // A pace of 0.5 gives a strength of 1, the hero's own; at a pace of 0, a hero's power of
        // 1000 becomes 600.
        var strength = float.Lerp(MinRivalStrength, MaxRivalStrength, rival.Pace);
        return new CharacterInfo
        {
            userId = rival.Id,
            displayName = rival.Name,
            isBot = true,
            characterGroupId = rival.GroupId,
            characterLevel = ArenaBots.LevelOf(rival.GroupId, player.characterLevel * strength),
            characterPower = Numbers.Round(player.characterPower * strength),
            countryInfo = rival.Country,
            point = rival.Points,
        }.AtStep(ArenaLadder.StepOf(rival.Points));
    }
}
