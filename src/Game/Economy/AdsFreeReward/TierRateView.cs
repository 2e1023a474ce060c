/*
 * Builds and fills the table of tier chances that the level-up popup and the tier rate popup
 * share. Templates call BuildTable for the rows, and the popups later pass those rows to ShowTable
 * with one pool or two. The chances come from the same weights that IaaUtils uses to draw a tier.
 */
namespace Vitrail.Economy;

/// <summary>One row of a table of tier chances.</summary>
public sealed class TierRateView : Component
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_rate;

    /// <summary>
    /// Null in a table built without comparison.
    /// </summary>
    [Child]
    private readonly Label? lb_rate2;

    /// <summary>For templates: the column "table", with a row for each tier.</summary>
    /// <param name="compares">Adds a second chance to each row.</param>
    public static SceneObject BuildTable(bool compares) =>
        Kit.Column("table", Enumerable.Range(0, IaaUtils.NUM_TIER).Select(_ => BuildRow(compares))).Gap(6);

    /// <summary>Fills the rows, highest tier first.</summary>
    public static void ShowTable(List<TierRateView> rows, IAAConfig.RewardPool pool, IAAConfig.RewardPool? nextPool = null)
    {
        foreach (var (index, row) in rows.Index())
        {
            // With five tiers, row 0 shows tier 5 and row 4 shows tier 1.
            var tier = IaaUtils.NUM_TIER - index;
            // Must run before the chances are written, as they copy the colour it gives the name.
            ShowTier(row.lb_name, tier);
            (row.lb_rate.Text, row.lb_rate.Color) = (Chance(pool, tier), row.lb_name.Color);
            if (nextPool != null)
                (row.lb_rate2!.Text, row.lb_rate2.Color) = (Chance(nextPool, tier), row.lb_name.Color);
        }
    }

    public static void ShowTier(Label label, int tier)
    {
        label.Text = string.Format(LocalizationText.GetString("TIER"), tier);
        // Cream stands in when the text type has no colour info.
        label.Color = IaaUtils.ConvertTierAdsFreeRewardToHUDTextType(tier).HudTextInfo()?.color ?? Look.Cream;
    }

    /// <summary>
    /// Expects TierRates in order from tier 1. A weight of 3 in a sum of 40 gives 7.5 %; if all
    /// weights are 0, the divisor of 1 gives 0 % instead of a division by zero.
    /// </summary>
    private static string Chance(IAAConfig.RewardPool pool, int tier) =>
        $"{(100.0 * pool.TierRates[tier - 1].Weight / Math.Max(1, pool.TierRates.Sum(rate => rate.Weight))).ToReadable("0.#")} %";

    private static SceneObject BuildRow(bool compares) =>
        Kit.Strip("row", Kit.Text("lb_name", TextLook.Strong).Grow(), Rate("lb_rate"))
            .With(compares ? [Kit.Icon("sp_arrow", "arrow-right", 20), Rate("lb_rate2")] : [])
            .With(new TierRateView());

    private static SceneObject Rate(string name) => Kit.Text(name, TextLook.Strong).Width(76).Align(Pivot.Right);
}
