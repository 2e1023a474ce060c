/*
 * Runs its checks once when the component starts, first the calls that a pool must refuse, then
 * one copy's way through obtaining, returning and obtaining again. An unmet expectation writes
 * nothing, so a failure shows only as a missing "passed" line.
 */
namespace Vitrail.Foundation.Pool;

/// <summary>For developers' scenes: checks <see cref="SimplePool"/> and logs each expectation that is met.</summary>
public sealed class SimplePoolTest : Component
{
    private const string Path = "path/to/prefab";

    protected override void OnStarted()
    {
        ExpectFailure("null path", pool => pool.AddDefinition(new(null, null)));
        ExpectFailure("empty path", pool => pool.AddDefinition(new("", null)));
        ExpectFailure("null prefab", pool => pool.AddDefinition(new("path", null)));
        ExpectFailure("undefined-null", pool => pool.Obtain(null));
        ExpectFailure("undefined-empty", pool => pool.Obtain(""));
        ExpectFailure("undefined", pool => pool.Obtain("path"));

        var defined = new SimplePool();
        defined.AddDefinition(new(Path, new("Prefab")));
        var item = defined.Obtain(Path);
        Expect("already defined", item.Owner.ActiveInScene);
        Expect("Obtain2TimesShouldReturnDifferentItems", defined.Obtain(Path) != item);
        defined.Return(item);
        Expect("ObtainAndReturn", !item.Owner.ActiveInScene);
        // The second copy was never returned, so the first is the only free one and must come
        // back.
        Expect("ReObtainShouldBeTheSame", defined.Obtain(Path) == item);
    }

    private static void Expect(string name, bool isMet)
    {
        if (isMet)
            DLog.Log($"{name} passed");
    }

    private static void ExpectFailure(string name, Action<SimplePool> use)
    {
        try
        {
            // Each check gets a new, empty pool, so no definition carries over. Exceptions of
            // other types are not caught here.
            use(new());
        }
        catch (Exception error) when (error is ArgumentException or KeyNotFoundException)
        {
            Expect(name, true);
        }
    }
}
