/*
 * Checks the conversion between frames and seconds and the windows of time in which attack input
 * is accepted. The window tests compare a plain window with combo windows built on the shared
 * Doubled stats, whose attack speed of 2 halves the times.
 */
using Accepted = Vitrail.Battle.InputAcceptWindow.Input;

namespace Vitrail.Game.Tests;

public sealed class TimingTests
{
    private static readonly Stats Doubled = Stats.FloatStats(StatsType.AtkSpeed, 2);

    /// <summary>
    /// Seconds are rounded to three decimals: 2 / 30 becomes 0.067. Going back, 0.067 × 30 = 2.01
    /// rounds to 2 again.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0.033f)]
    [InlineData(2, 0.067f)]
    [InlineData(29, 0.967f)]
    [InlineData(100, 3.333f)]
    public void Frames_are_thousandths_of_seconds(int frames, float seconds)
    {
        Assert.Equal(seconds, FrameAndSecondsConverter._30Fps.FramesToSeconds(frames));
        Assert.Equal(frames, FrameAndSecondsConverter._30Fps.SecondsToFrames(seconds));
    }

    /// <summary>
    /// The products are 1.5, 2.5 and 10.5 frames, which become 2, 2 and 10.
    /// </summary>
    [Theory]
    [InlineData(0.05f, 2)]
    [InlineData(1 / 12f, 2)]
    [InlineData(0.35f, 10)]
    public void Half_frames_round_to_even(float seconds, int frames) =>
        Assert.Equal(frames, FrameAndSecondsConverter._30Fps.SecondsToFrames(seconds));

    [Fact]
    public void Windows_open_sooner_and_close_with_the_attack_speed()
    {
        var plain = new AcceptWindow(0.6f, 1.2f);
        var combo = new ComboAttackAcceptWindow(0.6f, 1.2f, Doubled);
        Assert.Equal((0.6f, 1.2f, 0.3f, 0.6f), (plain.Start(), plain.End(), combo.Start(), combo.End()));
        foreach (var window in new[] { plain, combo })
        {
            // Both ends belong to the window, and NaN is refused.
            Assert.Equal(
                (true, true, false, false),
                (
                    window.IsAccept(window.Start()),
                    window.IsAccept(window.End()),
                    window.IsAccept(window.Start() - 0.01f),
                    window.IsAccept(float.NaN)
                )
            );
            // Shifts add up and are divided by the attack speed too: 0.6 - 0.2 = 0.4 for the plain
            // window, and 0.4 / 2 = 0.2 for the combo.
            window.StartSoonerBy(0.1f);
            window.StartSoonerBy(0.1f);
        }
        Assert.Equal(
            (0.4f, 0.2f),
            (plain.Start(), combo.Start()),
            (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.0001f
        );
        plain.ReturnToOriginalValue();
        combo.ReturnToOriginalValue();
        Assert.Equal((0.6f, 0.3f), (plain.Start(), combo.Start()));
        Assert.True(new ComboAttackStateWindow(0.6f, 1.2f, Doubled).IsTransitionAvailable(0.3f));
    }

    [Fact]
    public void Only_the_listed_inputs_are_taken()
    {
        var window = new InputAcceptWindow(new(1, 2), [Accepted.ComboAttack]);
        Assert.Equal(
            (true, false, false),
            (window.IsAccept(1, Accepted.ComboAttack), window.IsAccept(1, Accepted.Dash), window.IsAccept(2.5f, Accepted.ComboAttack))
        );
    }
}
