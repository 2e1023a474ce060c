/*
 * Shows a player with a place, both in the list and as the player's own entry. Show writes the
 * place as a plain number, lights the medal and marks the player's own row; ShowOwn builds on it
 * and then replaces the number's text. ArenaContentRanking uses the row sizes to find the top
 * visible row.
 */
namespace Vitrail.Modes;

/// <summary>A row of the leaderboard.</summary>
public sealed class ArenaLeaderboardView : Component
{
    /// <summary>
    /// Stands for an unknown percentile; it is also the default of ArenaCharacterInfo.percentRank.
    /// </summary>
    public const string NoPlace = "--";

    /// <summary>
    /// Together 72 per row: scrolled by 720, the list has row index 10 at the top. The list's real
    /// spacing has to match, or pages load too early or too late.
    /// </summary>
    public const int RowHeight = 68,
        RowGap = 4;

    /// <summary>
    /// In order of place. Build makes one medal per colour, so a fourth colour would give fourth
    /// place a medal.
    /// </summary>
    private static readonly Color[] MedalColors = [Look.Gold, Look.Pale, Look.Of(Tone.Amber)];

    [Child]
    private readonly ArenaPlayerView player;

    [Child]
    private readonly Label lbIndex;

    [Child]
    private readonly SceneObject currentRank;

    /// <summary>The medals of the first places.</summary>
    [Child]
    private readonly List<SceneObject> indexFlag;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Strip(
                name,
                ArenaKit.RowBed("currentRank", Tone.Amber),
                Kit.Group("place", 96, 52)
                    .With(
                        Kit.Group("indexFlag")
                            .With(MedalColors.Select(color => new SceneObject("medal", new Shape(new KnobForm(color), 52, 52)))),
                        Kit.Text("lbIndex", "", TextLook.Title, 96, 40)
                    ),
                ArenaPlayerView.Build("player")
            )
            .Height(RowHeight)
            .With(new ArenaLeaderboardView());

    /// <param name="place">From 1.</param>
    public void Show(ArenaCharacterInfo info, int place)
    {
        player.Show(info);
        lbIndex.Text = $"{place}";
        currentRank.Active = info.userId == NewArenaUtils.MainCharacterInfo.userId;
        // Place 2 lights index 1; a place below 1 or above 3 lights none.
        foreach (var (index, medal) in indexFlag.Index())
            medal.Active = index + 1 == place;
    }

    public void ShowOwn(ArenaCharacterInfo info)
    {
        // Show has to run first, because it writes the bare number, such as 0, that the next line
        // replaces.
        Show(info, info.rankNum);
        lbIndex.Text = info.rankNum >= 1 ? $"#{info.rankNum}" : GetRankIndexText(info.percentRank);
    }

    /// <summary>
    /// A percentile of 5 reads "Top 5%"; the placeholder stays bare.
    /// </summary>
    private static string GetRankIndexText(string percentile) => percentile == NoPlace ? percentile : $"Top {percentile}%";
}
