namespace Vitrail.RandomPlay;

/// <summary>What a button costs is what leaves, and what stands beside it comes in.</summary>
internal sealed class TruePrices : Rule
{
    /// <summary>More than worn pieces can add to a reward.</summary>
    public const double HighestBonus = 0.5;

    private Moment? before;
    private (string Icon, long Amount)? price;
    private IReadOnlyList<(string Icon, long Amount)> offer = [];

    public override void BeforePress(Moment now, SceneObject? control)
    {
        // A press on a list hits one of its rows.
        var button = control?.Get<ScrollView>() == null ? control : null;
        before = now;
        price = button == null ? null : ScreenReader.PriceOn(button);
        offer = button == null ? [] : ScreenReader.ThingsBeside(button);
    }

    public override IEnumerable<string> AfterPress(Moment now)
    {
        if (before is not { IsInBattle: false } earlier || now.IsInBattle || !now.Follows(earlier))
            yield break;
        foreach (var (icon, change) in now.Owned.ChangesSince(earlier.Owned))
        {
            var promise = Holdings.GrowsByItself(icon) ? 0 : offer.Where(thing => thing.Icon == icon).Sum(thing => thing.Amount);
            if (change > 0 && change < promise)
                yield return $"{promise} {icon} stand beside the button, but {change} came in";
            if (promise > 0 && change > promise * (1 + HighestBonus) && now.Level == earlier.Level)
                yield return $"Only {promise} {icon} stand beside the button, but {change} came in";
            if (change < 0 && Holdings.IsCurrency(icon) && price is { } shown && shown != (icon, -change))
                yield return $"The button costs {shown.Amount} {shown.Icon}, but {-change} {icon} left";
        }
    }
}
