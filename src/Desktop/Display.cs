namespace Vitrail.Desktop;

/// <summary>Checks for a display first, because the window library crashes without one.</summary>
internal static class Display
{
    /// <summary>Why no window can be opened; null when one can.</summary>
    public static string? Problem()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        var name = System.Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(name))
            return "There is no screen to open a window on: DISPLAY is not set";
        try
        {
            var display = X11.Open();
            if (display == 0)
                return $"There is no screen to open a window on: DISPLAY is {name}, and nothing answers there";
            X11.Close(display);
            return null;
        }
        catch (DllNotFoundException)
        {
            return "The library libX11, which opens windows, is not installed";
        }
    }
}
