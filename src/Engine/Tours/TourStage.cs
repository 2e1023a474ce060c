namespace Vitrail.Engine;

/// <summary>Where a tour is played: what moves the game on, and what keeps its pictures.</summary>
public sealed record TourStage
{
    public const double FrameSeconds = 1 / 60.0;

    /// <summary>Of frames that pass without a picture, only some are shown: enough to watch.</summary>
    private const int ShownEvery = 6;

    private int passed;

    public required FrameRunner Player { get; init; }

    /// <summary>The calendar of the run, if tours may turn it.</summary>
    public TourClock? Clock { get; init; }

    /// <summary>The folder for pictures; they are taken only where the player has a device.</summary>
    public required string PictureFolder { get; init; }

    /// <summary>Whether picture steps save their picture. A failure always saves one.</summary>
    public bool KeepsPictures { get; init; } = true;

    /// <summary>Receives the steps' output lines.</summary>
    public Action<string> Print { get; init; } = _ => { };

    /// <summary>Resizes the window or the headless screen.</summary>
    public Action<int, int> Resize { get; init; } = Screen.SetSize;

    /// <summary>Returns the wordings that a text of the tour may have in the language of the run.</summary>
    public Func<string, IEnumerable<string>> Translate { get; init; } = _ => [];

    /// <summary>The size of the window when the tour began.</summary>
    internal (int Width, int Height) FirstSize { get; } = (Screen.Width, Screen.Height);

    /// <summary>What the checks of the pictures found. The tour goes on, so that one run shows all of it, and fails at its end.</summary>
    internal List<string> ScreenFaults { get; } = [];

    /// <summary>The pictures taken so far.</summary>
    public List<string> Pictures { get; } = [];

    /// <summary>Errors of the log that no step has expected.</summary>
    internal List<string> Errors { get; } = [];

    /// <summary>Plays one frame of the usual length.</summary>
    public void Frame(string? picture = null, bool isShown = false)
    {
        string? file = null;
        if (picture != null && Player.Device != null)
            Pictures.Add(file = Path.Combine(PictureFolder, $"{picture}.png"));
        Clock?.Advance(TimeSpan.FromSeconds(FrameSeconds));
        Player.Play(FrameSeconds, file, isShown || file != null || passed++ % ShownEvery == 0);
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Frame();
    }

    /// <summary>Plays until a condition holds; false on time-out.</summary>
    public bool Until(Func<bool> condition, double seconds)
    {
        for (var left = Numbers.Round((float)(seconds / FrameSeconds)); ; left--)
        {
            if (condition())
                return true;
            if (left <= 0)
                return false;
            Frame();
        }
    }

    internal void TakeError(string text)
    {
        var index = Errors.FindIndex(error => error.Contains(text, StringComparison.OrdinalIgnoreCase));
        if (index < 0)
            throw new TourException($"expected an error that says \"{text}\", but the log has {(Errors.Count == 0 ? "none" : "others")}");
        Errors.RemoveAt(index);
    }
}
