using System.Runtime.Versioning;
using Microsoft.Win32;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>
/// Saves the game when the user logs out of Windows or shuts it down, of which a program without a console gets no signal.
/// </summary>
[SupportedOSPlatform("windows")]
internal sealed class SessionEnd : IDisposable
{
    /// <summary>Windows ends a program that answers later than this.</summary>
    private const int MaxMilliseconds = 4500;

    private readonly ManualResetEventSlim isSaved = new();

    // Subscribed on the window's thread, the event would wait for messages that nothing there dispatches.
    public SessionEnd() => Task.Run(() => SystemEvents.SessionEnding += OnSessionEnding);

    /// <summary>Call after the game has been saved.</summary>
    public void Dispose()
    {
        isSaved.Set();
        SystemEvents.SessionEnding -= OnSessionEnding;
    }

    private void OnSessionEnding(object sender, SessionEndingEventArgs arguments)
    {
        Application.Quit();
        isSaved.Wait(MaxMilliseconds);
    }
}
