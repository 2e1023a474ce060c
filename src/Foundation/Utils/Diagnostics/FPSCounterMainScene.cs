/*
 * Averages the frame rate over intervals of UpdateInterval seconds and shows the results on four
 * labels. OnFrame adds up one rate per frame until the time left runs out, then passes the mean to
 * Show and starts a new interval. Show writes the current rate and the average each time, the
 * extremes only when they change.
 */
namespace Vitrail.Foundation;

/// <summary>Shows the current, minimum and maximum frame rate, and a moving average.</summary>
public sealed class FPSCounterMainScene : Component
{
    private const int Highest = 300;

    /// <summary>Made once, so that the labels change without building texts.</summary>
    private static readonly string[] _stringsFrom00To300 = [.. Enumerable.Range(0, Highest + 1).Select(rate => $"{rate:00}")];

    [Child]
    private Label lb_currentFPS,
        lb_minFPS,
        lb_maxFPS,
        lb_averageFPS;
    private float _framesAccumulated,
        _timeLeft;
    private int _framesDrawnInTheInterval;
    /// <summary>
    /// The minimum label is first written when a reading falls below 60.
    /// </summary>
    private int _minFPS = 60,
        _maxFPS,
        _averageFPS = 60;

    /// <summary>Seconds between two readings.</summary>
    public float UpdateInterval { get; set; } = 1;

    protected override void OnStarted() => _timeLeft = UpdateInterval;

    protected override void OnFrame()
    {
        // A delta of zero would otherwise be a divisor below.
        if (Clock.Delta <= 0)
            return;
        _framesDrawnInTheInterval++;
        _framesAccumulated += Clock.Scale / Clock.Delta;
        _timeLeft -= Clock.Delta;
        if (_timeLeft > 0)
            return;
        // The clamp keeps the rate a valid index into the 301 prepared texts.
        Show((int)Math.Clamp(_framesAccumulated / _framesDrawnInTheInterval, 0, Highest));
        (_framesAccumulated, _framesDrawnInTheInterval, _timeLeft) = (0, 0, UpdateInterval);
    }

    private void Show(int rate)
    {
        Write(lb_currentFPS, rate);
        if (rate < _minFPS)
            Write(lb_minFPS, _minFPS = rate);
        if (rate > _maxFPS)
            Write(lb_maxFPS, _maxFPS = rate);
        // Each reading weighs half, in whole numbers: after 60, two readings of 30 give 45 and
        // then 37.
        Write(lb_averageFPS, _averageFPS = (rate + _averageFPS) / 2);
    }

    private static void Write(Label label, int rate) => label.Text = _stringsFrom00To300[rate];
}
