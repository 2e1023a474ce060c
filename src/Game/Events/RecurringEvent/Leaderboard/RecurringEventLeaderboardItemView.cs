/*
 * Fills a row from board data or, for a hero without a place, from placeholders. Both ways end in
 * Show, which sets the texts, token icon, medal and background together.
 */
namespace Vitrail.Events;

/// <summary>A row of a leaderboard. The first ranks stand on medals.</summary>
public sealed class RecurringEventLeaderboardItemView : Component
{
    /// <summary>
    /// Indexed by rank minus one, so rank 1 takes the first colour and rank 3 the last.
    /// </summary>
    private static readonly Color[] Medals = [Color.Parse("e0a83f"), Color.Parse("9aa3b8"), Color.Parse("b0693a")];

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_rank;

    [Child]
    private readonly Label lb_token;

    [Child]
    private readonly Shape rankIcon;

    [Child]
    private readonly Sprite tokenIcon;

    /// <summary>A negative rank lies below the listed ones.</summary>
    public void OnShow(RecurringEventLeaderBoardRowData row, bool isOwn) =>
        Show(row.displayName, row.rank < 0 ? "100+" : $"{row.rank}", row.gainedEventTokens.ToNumberQuantityFormat(), row.rank, isOwn);

    /// <summary>
    /// Rank 0 lies outside the medal range, so the row gets no badge.
    /// </summary>
    public void ShowUnranked(string? name) => Show(name ?? "", "?", "???", rank: 0, isOwn: true);

    private void Show(string name, string rankText, string tokens, int rank, bool isOwn)
    {
        (lb_name.Text, lb_rank.Text, lb_token.Text) = (name, rankText, tokens);
        tokenIcon.Show(AtlasNames.ATLAS_ELEMENT, RecurringEventUtils.SelectedTokenEventIconName);
        // Null clears the form, so a row filled again does not keep an earlier medal.
        rankIcon.Form = rank >= 1 && rank <= Medals.Length ? new BadgeForm(Medals[rank - 1]) : null;
        Get<Shape>()!.Form = new PlainForm(isOwn ? Look.Of(Tone.Violet) : Look.Row);
    }
}
