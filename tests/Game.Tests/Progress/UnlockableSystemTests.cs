/*
 * Tests the unlocking rules on their own, without a running game. One part compares the cookies a
 * condition requires with those in a report. The other builds a small system of properties, a
 * metric that feeds them and an entity that depends on them, then follows the values through
 * updates, rejected input and a reset.
 */
using Vitrail.Progress.Unlockables;

namespace Vitrail.Game.Tests;

public sealed class UnlockableSystemTests
{
    /// <summary>
    /// Keeps the value in memory; each property gets its own instance, so values don't mix.
    /// </summary>
    private sealed class Stored : SyncedValueProperty.Value
    {
        private int value;

        public int Get() => value;

        public void Set(int value) => this.value = value;
    }

    /// <summary>
    /// Order and extra cookies don't matter, and a semicolon lists alternatives that must match
    /// whole, so 45 does not pass for 4 or 5. Two equal required cookies need two reported ones.
    /// Count is a minimum for the combo metric (63 passes for 50, 49 fails) but a maximum for the
    /// timer (120 passes, 121 fails).
    /// </summary>
    [Theory]
    [InlineData(MetricName.CLEAR_A_DUNGEON, "", "", true)]
    [InlineData(MetricName.CLEAR_A_DUNGEON, "MapId:4 Difficulty:Hard", "Difficulty:Hard DungeonId:2 MapId:4", true)]
    [InlineData(MetricName.CLEAR_A_DUNGEON, "MapId:4 Difficulty:Hard", "MapId:4 Difficulty:Hell", false)]
    [InlineData(MetricName.CLEAR_A_DUNGEON, "MapId:4;5", "MapId:5", true)]
    [InlineData(MetricName.CLEAR_A_DUNGEON, "MapId:4;5", "MapId:45 DungeonId:5", false)]
    [InlineData(MetricName.CONSUME_ESSENCE, "Number:1 Number:1", "Number:1", false)]
    [InlineData(MetricName.CLEAR_A_DUNGEON_COMBO, "MapId:4 Count:50", "MapId:4 Count:63", true)]
    [InlineData(MetricName.CLEAR_A_DUNGEON_COMBO, "MapId:4 Count:50", "MapId:4 Count:49", false)]
    [InlineData(MetricName.CLEAR_A_DUNGEON_COMBO, "MapId:4 Count:50", "MapId:5 Count:63", false)]
    [InlineData(MetricName.CLEAR_A_DUNGEON_TIMER, "Count:120", "Count:120", true)]
    [InlineData(MetricName.CLEAR_A_DUNGEON_TIMER, "Count:120", "Count:121", false)]
    public void A_report_counts_when_it_satisfies_every_required_cookie(MetricName metric, string required, string reported, bool matches)
    {
        Assert.Equal(matches, new GenericCookiesMatcher().Match(1, Parse(required), (int)metric, Parse(reported)));

        static Cookie[] Parse(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Cookie.From)];
    }

    [Fact]
    public void An_entity_unlocks_once_when_all_its_properties_are_active()
    {
        var messages = new List<string>();
        var system = new UnlockableSystem(messages.Add);
        system.DefineSyncedValueProperty(1, new Stored(), new ActiveIfGreaterThanOrEqual(), 2, 0, ["daily"], []);
        system.DefineSyncedValueProperty(3, new Stored(), new ActiveIfGreaterThan(), 2, 0, [], []);
        // Property 2 is not defined, which gives the single message expected below and doesn't
        // stop the others from counting.
        system.DefineMetric(9, [1, 2, 3], []);
        var entity = system.DefineEntity(7, [1, 3], unlocked: false);

        // At 2 the first property is active (at least 2) but the third is not (more than 2). One
        // more brings both to 3 and unlocks the entity, which is reported only once.
        system.UpdateMetric(9, 2, []);
        Assert.Single(messages);
        Assert.Empty(system.UnlockReached());
        system.UpdateMetric(9, 1, []);
        Assert.Equal([entity], system.UnlockReached());
        Assert.Empty(system.UnlockReached());

        Assert.Equal(
            "Property id '1' value '-1'",
            Assert.Throws<NotAllowedNewValueException>(() => system.UpdateMetric(9, -1, [])).Message
        );
        // Property 3 is known and comes first, yet keeps its 3: the unknown id 2 is refused before
        // anything is added.
        Assert.Throws<PropertyNotFoundException>(() => system.AddPropertiesValue([3, 2], 5));
        // Only property 1 carries the tag and falls to 0. The entity stays unlocked although one
        // of its conditions no longer holds.
        system.ResetProperties(["daily"]);
        Assert.Equal((0, 3, true), (system.GetPropertyValue(1), system.GetPropertyValue(3), entity.IsUnlocked));
    }
}
