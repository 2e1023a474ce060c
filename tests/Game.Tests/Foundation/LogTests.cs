/*
 * Collects what DLog writes through the Log.Written event and checks level, colour tag and filter
 * together.
 */
namespace Vitrail.Game.Tests;

public sealed class LogTests : ConfigTest
{
    [Fact]
    public void Lines_are_coloured_and_filtered_by_level()
    {
        var lines = new List<LogEntry>();
        void Note(LogEntry line) => lines.Add(line);
        Log.Written += Note;
        try
        {
            DLog.Log(null);
            DLog.Log("yellow", new Color(1, 0.92156863f, 0.015686275f));
            // Channels are rounded to bytes: 0.5 * 255 = 127.5 becomes 128, hex 80.
            DLog.LogWarning("half", new Color(0.5f, 0.2f, 0.4f));
            // The switch silences plain lines only; the exception below is still written.
            DLog.enableLogInfo = false;
            DLog.Log("unheard");
            DLog.LogException(new InvalidOperationException("broken"));
        }
        finally
        {
            // Flag and event are static, so they are restored even if a call throws.
            DLog.enableLogInfo = true;
            Log.Written -= Note;
        }
        Assert.Equal(
            [
                (LogLevel.Info, "Null"),
                (LogLevel.Info, "<color=#ffeb04>yellow</color>"),
                (LogLevel.Warning, "<color=#803366>half</color>"),
                (LogLevel.Error, "System.InvalidOperationException: broken"),
            ],
            lines.Select(line => (line.Level, line.Text))
        );
    }
}
