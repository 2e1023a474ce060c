/*
 * Checks how numbers are written for the player and how small helpers for lists, vectors,
 * rotations and dates treat their edge cases. Number formats depend on the static
 * Localization.Language, so a test that changes it has to set it back.
 */
namespace Vitrail.Game.Tests;

public sealed class NumberExtensionTests : ContentRun
{
    /// <summary>
    /// Grouping starts at 1000, and negative amounts are left ungrouped.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1,000")]
    [InlineData(1234567, "1,234,567")]
    [InlineData(-5000, "-5000")]
    public void Amounts_are_grouped(int number, string text) => Assert.Equal(text, number.ToNumberQuantityFormat());

    [Theory]
    [InlineData(SystemLanguage.English, "1,234,567", "1,000 %", "12.5 %")]
    [InlineData(SystemLanguage.German, "1.234.567", "1.000 %", "12,5 %")]
    [InlineData(SystemLanguage.Russian, "1\u00a0234\u00a0567", "1\u00a0000 %", "12,5 %")]
    [InlineData(SystemLanguage.Japanese, "1,234,567", "1,000 %", "12.5 %")]
    public void Numbers_are_written_as_the_player_reads_them(SystemLanguage language, string amount, string share, string part)
    {
        Localization.Language = $"{language}";
        // The three texts are made while the language is set, and it is reset before the
        // assertion, so a failed comparison cannot leave it changed.
        var written = (1234567.ToNumberQuantityFormat(), 10.0.ToPercent(), 0.125.ToPercent());
        Localization.Language = nameof(SystemLanguage.English);
        Assert.Equal((amount, share, part), written);
    }

    /// <summary>
    /// One decimal is kept and a zero there is dropped, so 12.05 is written as 12. A negative share
    /// loses its decimals altogether: -12.5 becomes -12.
    /// </summary>
    [Theory]
    [InlineData(0.1, "10 %")]
    [InlineData(0.125, "12.5 %")]
    [InlineData(0.1234, "12.3 %")]
    [InlineData(0.1205, "12 %")]
    [InlineData(0.5, "50 %")]
    [InlineData(4.93, "493 %")]
    [InlineData(-0.125, "-12 %")]
    public void Shares_are_written_in_percent(double share, string text) => Assert.Equal(text, share.ToPercent());

    [Fact]
    public void Arrays_and_lists_are_edited_correctly()
    {
        string[] words = ["a", null!, "b"];
        // An index past the end gives back the same array, not a copy.
        Assert.Same(words, words.RemoveAt(3));
        Assert.Equal(["a", "b"], words.RemoveAt(1));
        // Null entries are dropped even though the predicate accepts everything.
        Assert.Equal(["a", "b"], words.Filter(_ => true));

        _ = Run;
        var numbers = Enumerable.Range(0, 20).ToList();
        numbers.Shuffle();
        Assert.NotEqual(Enumerable.Range(0, 20), numbers);
        // Sorting restores the full range, so the shuffle neither loses nor doubles an entry.
        Assert.Equal(Enumerable.Range(0, 20), numbers.Order());
    }

    [Fact]
    public void Vectors_turn_with_the_creature()
    {
        var vector = new Vector2(2, 3);
        // Only X changes sign, and only if the two directions differ.
        Assert.Equal(
            (new(-2, 3), vector),
            (vector.FlipFollowDirection(Direction.Left, Direction.Right), vector.FlipFollowDirection(Direction.Right, Direction.Right))
        );
        // An X of zero counts as right.
        Assert.Equal(
            (Direction.Right, Direction.Left),
            (new Vector2(0, 5).ToLeftOrRightDirectionEnum(), new Vector2(-1, 0).ToLeftOrRightDirectionEnum())
        );
        Assert.Equal("x: 1.5 y: -0.333 z: 2", new Vector3(1.5f, -1 / 3f, 2).ToPreciseString());
    }

    [Fact]
    public void Rotations_have_powers_and_blend_the_short_way()
    {
        var quarter = Quaternion.AngleAxis(90, Vector3.Forward);
        Assert.True(quarter.Pow(0.5f) == Quaternion.AngleAxis(45, Vector3.Forward));
        // All four parts are zero here, so there is no axis to divide by; the exponential of zero
        // is the identity.
        Assert.Equal(Quaternion.Identity, new Quaternion().Exp());
        // A quaternion and its negative are the same rotation. The short way has to notice this
        // and stay put rather than blend between opposite signs.
        Assert.True(quarter.ScalarMultiply(-1).Interpolate(quarter, Easing.Linear, 0.3f, shortWay: true) == quarter);
    }

    /// <summary>
    /// The time of day is cut off. Monday at midnight already belongs to its own week, while the
    /// last minute of Sunday still belongs to the week before.
    /// </summary>
    [Theory]
    [InlineData("2024-03-06 15:30", "2024-03-04")]
    [InlineData("2024-03-04 00:00", "2024-03-04")]
    [InlineData("2024-03-03 23:59", "2024-02-26")]
    public void A_week_starts_on_its_monday(string time, string monday) =>
        Assert.Equal(DateTime.Parse(monday), DateTime.Parse(time).StartOfWeek(DayOfWeek.Monday));
}
