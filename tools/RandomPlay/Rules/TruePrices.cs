/*
 * Compares what a press changes in the hero's possessions with the price and the things read from
 * the button beforehand. BeforePress keeps these as a promise. AfterPress checks it against the
 * immediate change and stores the offer under each newly placed order; AfterFrames checks that
 * offer once the order is no longer open. Compare moves the field before on at each call, so a
 * check sees only the change since the last one.
 */
namespace Vitrail.RandomPlay;

/// <summary>What a button costs is what leaves, and what stands beside it comes in: at once, or when the server has booked it.</summary>
internal sealed class TruePrices : Rule
{
    /// <summary>More than worn pieces can add to a reward.</summary>
    public const double HighestBonus = 0.5;

    private readonly Dictionary<string, Promise> orders = [];
    private HashSet<string> earlierOrders = [];
    private Promise shown = new(null, []);
    private Moment? before;

    public override void BeforePress(Moment now, SceneObject? control)
    {
        // A press on a list hits one of its rows.
        var button = control?.Get<ScrollView>() == null ? control : null;
        // An empty promise, as for the back key or a list, leads to no faults.
        shown = button == null ? new(null, []) : new(ScreenReader.PriceOn(button), ScreenReader.ThingsBeside(button));
        earlierOrders = [.. now.Hero.openOrders.Select(order => order.id)];
        before = now;
    }

    public override IEnumerable<string> AfterPress(Moment now)
    {
        var placed = now.Hero.openOrders.FindAll(order => !earlierOrders.Contains(order.id));
        // The price is put aside at once.
        placed.ForEach(order => orders[order.id] = new(null, shown.Offer));
        var price = placed.Sum(order => order.soul);
        // This must come before Compare, which replaces the earlier moment. Without a new order
        // the price is 0 and the sum spent is not negative, so placed[0] is read only when there
        // is one.
        var spent = before == null ? 0 : -now.Owned.ChangesSince(before.Owned).Where(IsSpentSoul).Sum(change => change.Amount);
        if (before != null && now.Follows(before) && spent < price)
            yield return $"{placed[0].function} costs {price} Sapphires, but {spent} left";
        foreach (var fault in Compare(now, shown))
            yield return fault;

        static bool IsSpentSoul((string Icon, long Amount) change) => change.Icon == CountedReward.Soul.Icon && change.Amount < 0;
    }

    public override IEnumerable<string> AfterFrames(Moment now)
    {
        var settled = orders.Keys.Except(now.Hero.openOrders.Select(order => order.id)).ToList();
        // When several orders settle together, their payments cannot be told apart, and a new day
        // may bring income of its own. Nothing is checked then.
        var promise = settled.Count == 1 && now.Day == before?.Day ? orders[settled[0]] : null;
        settled.ForEach(order => orders.Remove(order));
        return Compare(now, promise);
    }

    public override void Forget()
    {
        orders.Clear();
        before = null;
    }

    private IEnumerable<string> Compare(Moment now, Promise? promise)
    {
        var earlier = before;
        before = now;
        return promise != null && earlier is { IsInBattle: false } && !now.IsInBattle && now.Follows(earlier)
            ? promise.FindFaults(earlier, now)
            : [];
    }

    private sealed record Promise((string Icon, long Amount)? Price, IReadOnlyList<(string Icon, long Amount)> Offer)
    {
        public IEnumerable<string> FindFaults(Moment earlier, Moment now)
        {
            var changes = now.Owned.ChangesSince(earlier.Owned).ToList();
            // Only icons whose amount has changed are looked at, so a thing that has not come at
            // all is no fault here: its order may still be open.
            foreach (var (icon, change) in changes)
            {
                var promise = Holdings.GrowsByItself(icon) ? 0 : Offer.Where(thing => thing.Icon == icon).Sum(thing => thing.Amount);
                if (change > 0 && promise > 0 && Price is { } price && changes.TrueForAll(other => other.Amount > 0))
                    yield return $"{change} {icon} came in, but the {price.Amount} {price.Icon} on the button have not left";
                if (change > 0 && change < promise)
                    yield return $"{promise} {icon} stand beside the button, but {change} came in";
                // With 100 promised, 150 may come in and 151 are a fault, unless a new level has
                // added its gifts.
                if (promise > 0 && change > promise * (1 + HighestBonus) && now.Level == earlier.Level)
                    yield return $"Only {promise} {icon} stand beside the button, but {change} came in";
                if (change < 0 && Holdings.IsCurrency(icon) && Price is { } shown && shown != (icon, -change))
                    yield return $"The button costs {shown.Amount} {shown.Icon}, but {-change} {icon} left";
            }
        }
    }
}
