namespace Vitrail.Engine;

/// <summary>The window's inside, in pixels.</summary>
public static class Screen
{
    public const string FullScreenSetting = "fullScreen";

    private static readonly RunState<(int Width, int Height)> Size = new(() => (1280, 720));

    public static int Width => Size.Value.Width;
    public static int Height => Size.Value.Height;
    public static float Aspect => (float)Width / Height;

    /// <summary>Whether the window is full screen; a persistent player setting.</summary>
    public static bool IsFull
    {
        get => Preferences.GetInt(FullScreenSetting) != 0;
        set => Preferences.Set(FullScreenSetting, value ? 1 : 0);
    }

    public static void SetSize(int width, int height) => Size.Value = (Math.Max(1, width), Math.Max(1, height));
}
