using System.Diagnostics;

namespace Vitrail.Engine;

/// <summary>Events from the host program to the game, and the game's requests to it.</summary>
public static class Application
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>The window was minimised (true) or restored (false).</summary>
    public static event Action<bool> Paused
    {
        add => Current.Value.Paused += value;
        remove => Current.Value.Paused -= value;
    }

    /// <summary>The player has turned to another window. The game goes on.</summary>
    public static event Action FocusLost
    {
        add => Current.Value.FocusLost += value;
        remove => Current.Value.FocusLost -= value;
    }

    /// <summary>The window is minimised and the game has been notified.</summary>
    public static bool IsPaused => Current.Value.IsPaused;

    /// <summary>The program is quitting; the window still exists.</summary>
    public static event Action Quitting
    {
        add => Current.Value.Quitting += value;
        remove => Current.Value.Quitting -= value;
    }

    /// <summary>All that belongs to the frame has happened.</summary>
    public static event Action FrameEnded
    {
        add => Current.Value.FrameEnded += value;
        remove => Current.Value.FrameEnded -= value;
    }

    /// <summary>The name under which the game stores its data.</summary>
    public const string Identifier = "game.vitrail";

    public static string Version => EngineRun.Settings.Version;

    public static SystemLanguage SystemLanguage => EngineRun.Settings.Language;

    /// <summary>Identifies this installation; generated on first use and stored with the settings.</summary>
    public static string DeviceId
    {
        get
        {
            const string key = "deviceId";
            if (Preferences.GetText(key) == "")
                Preferences.Set(key, EngineRun.Settings.DeviceId ?? Guid.NewGuid().ToString("N"));
            return Preferences.GetText(key);
        }
    }

    /// <summary>The folder for everything that the game writes.</summary>
    public static string DataFolder => EngineRun.Settings.DataFolder;

    /// <summary>The game requested to quit; the run's owner ends it after this frame.</summary>
    public static bool QuitRequested => Current.Value.QuitRequested;

    public static void Quit() => Current.Value.QuitRequested = true;

    /// <summary>Called by the window; the game is notified in its next frame.</summary>
    public static void SetPaused(bool paused) => Current.Value.PendingPause = paused;

    /// <summary>Called by the window; the game is notified in its next frame.</summary>
    public static void LoseFocus() => Current.Value.HasLostFocus = true;

    /// <summary>Opens a page in the player's browser. Anything but a full http or https address is refused.</summary>
    public static bool OpenLink(string link)
    {
        if (
            !Uri.TryCreate(link, UriKind.Absolute, out var address)
            || (address.Scheme != Uri.UriSchemeHttp && address.Scheme != Uri.UriSchemeHttps)
        )
        {
            Log.Warning($"Not a web address, so not opened: \"{link}\"");
            return false;
        }
        return Current.Value.LinkOpener(address);
    }

    /// <summary>Replaces the browser; tests and headless runs record links with it.</summary>
    public static void OpenLinksWith(Func<Uri, bool> opener) => Current.Value.LinkOpener = opener;

    /// <summary>The system clipboard's text.</summary>
    public static string Clipboard
    {
        get => Current.Value.ReadClipboard?.Invoke() ?? Current.Value.Clipboard;
        set
        {
            Current.Value.Clipboard = value;
            Current.Value.WriteClipboard?.Invoke(value);
        }
    }

    /// <summary>Joins the clipboard to that of the system; without a window the game keeps its own.</summary>
    public static void UseClipboard(Func<string> read, Action<string> write) =>
        (Current.Value.ReadClipboard, Current.Value.WriteClipboard) = (read, write);

    internal static void RaisePending()
    {
        var state = Current.Value;
        if (state.HasLostFocus)
        {
            state.HasLostFocus = false;
            Log.Guard(() => state.FocusLost?.Invoke());
        }
        if (state.PendingPause is not { } paused)
            return;
        state.PendingPause = null;
        if (paused == state.IsPaused)
            return;
        state.IsPaused = paused;
        RaisePaused(paused);
    }

    private static void RaisePaused(bool paused) => Log.Guard(() => Current.Value.Paused?.Invoke(paused));

    internal static void RaiseQuit() => Log.Guard(() => Current.Value.Quitting?.Invoke());

    internal static void RaiseFrameEnd() => Log.Guard(() => Current.Value.FrameEnded?.Invoke());

    private static bool OpenBrowser(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Exception error)
        {
            Log.Error("No browser opened", error);
            return false;
        }
    }

    private sealed class State
    {
        public Action<bool>? Paused;
        public Action? Quitting,
            FocusLost,
            FrameEnded;
        public bool? PendingPause;
        public bool IsPaused,
            HasLostFocus,
            QuitRequested;
        public string Clipboard = "";
        public Func<string>? ReadClipboard;
        public Action<string>? WriteClipboard;
        public Func<Uri, bool> LinkOpener = OpenBrowser;
    }
}
