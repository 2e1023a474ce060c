namespace Vitrail.RandomPlay;

/// <summary>A press that is repeated at once brings nothing more, unless it closes a claim or pays a price of its own.</summary>
/// <remarks>The window of a reward covers the button at once. So both a late window and a missing check are needed to pay twice.</remarks>
internal sealed class RepeatedPresses : Rule
{
    /// <summary>In game time. Later, a player presses on purpose.</summary>
    private const double MaxSecondsBetween = 0.15;

    private Moment? before;
    private int claims;
    private bool isRepeated;
    private (SceneObject? Control, double Time, HashSet<string> Gains) latest = (null, 0, []);

    public override void BeforePress(Moment now, SceneObject? control)
    {
        isRepeated = control != null && control == latest.Control && Clock.Time - latest.Time < MaxSecondsBetween;
        before = now;
        claims = isRepeated ? OpenClaims.Count(now) : 0;
        if (!isRepeated)
            latest.Gains = [];
        (latest.Control, latest.Time) = (control, Clock.Time);
    }

    public override IEnumerable<string> AfterPress(Moment now)
    {
        if (before is not { IsInBattle: false } earlier || now.IsInBattle || !now.Follows(earlier) || now.Level > earlier.Level)
            yield break;
        var changes = now.Owned.ChangesSince(earlier.Owned).Where(change => !Holdings.GrowsByItself(change.Icon)).ToList();
        var again = changes.FindAll(change => change.Amount > 0 && latest.Gains.Contains(change.Icon));
        if (isRepeated && again.Count > 0 && changes.TrueForAll(change => change.Amount > 0) && OpenClaims.Count(now) == claims)
            yield return $"A repeated press brought {string.Join(", ", again.Select(gain => $"{gain.Amount} {gain.Icon}"))} again";
        latest.Gains.UnionWith(changes.Where(change => change.Amount > 0).Select(change => change.Icon));
    }

    public override void Forget() => (before, latest) = (null, (null, 0, []));
}
