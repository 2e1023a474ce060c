using System.Diagnostics;
using Raylib_cs;
using Vitrail.Engine;
using Screen = Vitrail.Engine.Screen;

namespace Vitrail.Desktop;

/// <summary>The window around a run of the game.</summary>
internal sealed class GameWindow : IDisposable
{
    private const int MinWidth = 640,
        MinHeight = 360;
    private const int DefaultWidth = 1280,
        DefaultHeight = 720;

    private readonly InputDevices inputDevices = new();
    private readonly KeyboardLayout keyboardLayout = new();
    private readonly InputMethod? inputMethod = OperatingSystem.IsWindows() ? new() : null;
    private readonly StickyKeys? stickyKeys = OperatingSystem.IsWindows() ? new() : null;
    private readonly Stopwatch sinceLastFrame = Stopwatch.StartNew();
    private readonly bool isHurried;
    private int framesPerSecond;
    private bool isMinimised,
        isFocused,
        isFullScreen;

    /// <summary>Opens the window. When hurried, the frame rate is unlimited; otherwise it is the game's target rate.</summary>
    public GameWindow(Options options, bool isHurried = false)
    {
        this.isHurried = isHurried;
        Raylib.SetConfigFlags(
            ConfigFlags.ResizableWindow
                | ConfigFlags.Msaa4xHint
                | ConfigFlags.AlwaysRunWindow
                | (isHurried ? 0 : ConfigFlags.VSyncHint)
                | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0)
        );
        var (width, height) = options.Size ?? (DefaultWidth, DefaultHeight);
        Raylib.InitWindow(width, height, "Vitrail");
        ShowIcon();
        if (options.Size == null && !isHurried)
            FitScreen();
        Raylib.SetWindowMinSize(MinWidth, MinHeight);
        // Escape is the game's own "back".
        Raylib.SetExitKey(KeyboardKey.Null);
    }

    private static void ShowIcon()
    {
        using var file = typeof(GameWindow).Assembly.GetManifestResourceStream("icon")!;
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        var icon = Raylib.LoadImageFromMemory(".png", bytes);
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }

    /// <summary>The player closed the window.</summary>
    public bool IsClosed => Raylib.WindowShouldClose();

    /// <summary>Forwards window events since the last frame to the engine.</summary>
    public void FeedEvents()
    {
        if (Raylib.IsWindowMinimized() != isMinimised)
            Application.SetPaused(isMinimised = !isMinimised);
        if (Raylib.IsWindowFocused() != isFocused && !(isFocused = !isFocused))
            Application.LoseFocus();
        if (Screen.IsFull != isFullScreen)
        {
            isFullScreen = !isFullScreen;
            Raylib.ToggleBorderlessWindowed();
        }
        if (!isHurried && framesPerSecond != Clock.TargetFramesPerSecond)
            Raylib.SetTargetFPS(framesPerSecond = Clock.TargetFramesPerSecond);
        if (!isMinimised)
            Screen.SetSize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    public void FeedInput()
    {
        keyboardLayout.Sync();
        if (OperatingSystem.IsWindows())
        {
            inputMethod!.Sync();
            stickyKeys!.Sync(isFocused && !isMinimised);
        }
        inputDevices.Feed();
    }

    /// <summary>Suspends the game while the window is minimised.</summary>
    public void WaitWhileMinimised()
    {
        const int millisecondsBetweenLooks = 100;
        while (isMinimised && Raylib.IsWindowMinimized() && !IsClosed && !Application.QuitRequested)
        {
            Thread.Sleep(millisecondsBetweenLooks);
            Raylib.PollInputEvents();
        }
    }

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>Real seconds since the last call.</summary>
    public double ReadElapsedSeconds()
    {
        var seconds = sinceLastFrame.Elapsed.TotalSeconds;
        sinceLastFrame.Restart();
        return seconds;
    }

    /// <summary>Shows a fatal error in the window until a key or mouse button is pressed.</summary>
    public void ShowFatalError(string message)
    {
        const int margin = 40;
        if (OperatingSystem.IsWindows())
            stickyKeys!.Sync(hasFocus: false);
        Raylib.SetTargetFPS(30);
        var (text, textWidth) = (new Texture2D(), 0);
        while (!Raylib.WindowShouldClose() && Raylib.GetKeyPressed() == 0 && !Raylib.IsMouseButtonPressed(MouseButton.Left))
        {
            var width = Math.Max(margin, Raylib.GetScreenWidth() - margin * 2);
            if (textWidth != width)
            {
                Raylib.UnloadTexture(text);
                (text, textWidth) = (DrawText($"{message}\n\nAny key closes this window.", width), width);
            }
            Raylib.BeginDrawing();
            Raylib.ClearBackground(new(18, 13, 28, 255));
            Raylib.DrawTexture(text, margin, margin, new(255, 240, 214, 255));
            Raylib.EndDrawing();
        }
    }

    public void Dispose()
    {
        inputDevices.Dispose();
        keyboardLayout.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>
    /// Keeps the window and its title bar within the usable area, and enlarges it on a screen of very many or very small pixels, where it
    /// would be tiny. Some room is left around an enlarged one.
    /// </summary>
    private static void FitScreen()
    {
        const int usualTitleBar = 40;
        const float maxShare = 0.9f;
        // macOS measures in scaled units already.
        var scaling = OperatingSystem.IsMacOS() ? 1 : Raylib.GetWindowScaleDPI().X;
        var titleBar = (int)(usualTitleBar * scaling);
        var screen = Raylib.GetCurrentMonitor();
        // Counted on the whole screen: a title bar or taskbar would turn an exact multiple into the next lower one.
        var multiple = Math.Min(Raylib.GetMonitorWidth(screen) / DefaultWidth, Raylib.GetMonitorHeight(screen) / DefaultHeight);
        var area = UsableArea.Read();
        var fits = Math.Min((float)area.Width / DefaultWidth, (float)(area.Height - titleBar) / DefaultHeight);
        var enlarged = Math.Max(multiple - 1, Math.Min(scaling, maxShare * fits));
        var growth = Math.Min(fits, Math.Max(1, enlarged));
        var (width, height) = ((int)(DefaultWidth * growth), (int)(DefaultHeight * growth));
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(area.Left + (area.Width - width) / 2, area.Top + (area.Height + titleBar - height) / 2);
    }

    private static unsafe Texture2D DrawText(string text, int width)
    {
        try
        {
            using var font = typeof(GameWindow).Assembly.GetManifestResourceStream("font")!;
            using var picture = MessagePicture.Draw(text, font, width);
            return Raylib.LoadTextureFromImage(
                new()
                {
                    Data = (void*)picture.GetPixels(),
                    Width = picture.Width,
                    Height = picture.Height,
                    Mipmaps = 1,
                    Format = PixelFormat.UncompressedR8G8B8A8,
                }
            );
        }
        // The message may be that the library is missing which draws texts.
        catch (Exception error) when (error is TypeInitializationException or DllNotFoundException)
        {
            return Raylib.LoadTextureFromImage(Raylib.ImageText($"{text}\n", 20, Raylib_cs.Color.White));
        }
    }
}
