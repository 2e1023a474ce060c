/*
 * Converts points to a fill share of the bar and places one chest per threshold. Both divide the
 * bar into equal steps, so the fill reaches a chest just when its threshold is met. Chests must
 * come in ascending order of requireToClaim.
 */
namespace Vitrail.Events;

/// <summary>The challenge points on a bar along which the chests stand at equal distances, whatever their thresholds.</summary>
public sealed class ChallengePointBar : Component
{
    internal const int Length = 780;

    private readonly List<EventChallengeChestView> chestsView = [];

    [Child]
    private readonly Sprite spIcon;

    [Child]
    private readonly Label lbPoints;

    [Child]
    private readonly SpriteSlideEffect spProgress;

    [Child]
    private readonly SceneObject containerOfTemplate;

    /// <summary>Where the points lie on the bar, from 0 to the last threshold.</summary>
    public static float CalculateVirtualPoint(int[] thresholds, float points)
    {
        if (thresholds.Length == 0)
            return 0;
        var passed = thresholds.Count(threshold => threshold < points);
        if (passed == thresholds.Length)
            return thresholds[^1];
        var step = thresholds[^1] / thresholds.Length;
        var from = passed == 0 ? 0 : thresholds[passed - 1];
        // With thresholds 10, 30, 90 and 20 points, one is passed and step is 30: 30 * (1 + 10 /
        // 20) = 45, half the bar. Max avoids 0 / 0 when the first threshold is 0.
        return step * (passed + (points - from) / Math.Max(1, thresholds[passed] - from));
    }

    public void Show(RecurringEventChestItemData[] chests, int points, string icon, Action<RecurringEventChestItemData> onClaim)
    {
        Owner.Active = chests.Length > 0;
        if (chests.Length == 0)
            return;
        spIcon.Show(AtlasNames.ATLAS_ELEMENT, icon);
        lbPoints.Text = $"{points}";
        var thresholds = Array.ConvertAll(chests, chest => chest.requireToClaim);
        spProgress.SetTargetValue(CalculateVirtualPoint(thresholds, points) / Math.Max(1, thresholds[^1]));
        chestsView.Fill(containerOfTemplate, AssetPaths.EVENT_CHALLENGE_CHEST_VIEW, chests, (view, chest) => view.Show(chest, onClaim));
        // Positions count from the bar's middle: three chests stand at -130, 130 and 390.
        for (var i = 0; i < chests.Length; i++)
            chestsView[i].Owner.At(Length * ((i + 1f) / chests.Length - 0.5f), 0);
    }

    public void SkipSlide() => spProgress.Finish();
}
