namespace Vitrail.RandomPlay;

/// <summary>Chooses what to press. It prefers controls that it has pressed least, so that it gets to every screen.</summary>
internal sealed class RandomPlayer(System.Random random)
{
    private const double ShareOfBackKey = 0.04;
    private const int HistoryLength = 12;

    private readonly Dictionary<string, int> presses = [];

    /// <summary>The latest actions, oldest first.</summary>
    public Queue<string> History { get; } = [];

    /// <summary>Raised right before a press, with null for the back key.</summary>
    public event Action<SceneObject?>? Pressing;

    /// <summary>Raised right after it, in the same frame if it was a control.</summary>
    public event Action? Pressed;

    public static string ScreenOf(SceneObject control) => control.GetInParents<AbsPopup>()?.GetType().Name ?? "scene";

    /// <summary>Presses one control, or the back key.</summary>
    public void Act(Action step) => Press(random.NextDouble() < ShareOfBackKey ? null : Choose(), step);

    /// <param name="control">Null for the back key.</param>
    public void Press(SceneObject? control, Action step)
    {
        var name = control == null ? "Escape" : NameOf(control);
        Note(name);
        presses[name] = presses.GetValueOrDefault(name) + 1;
        Pressing?.Invoke(control);
        if (control != null)
        {
            Interface.Press(control);
        }
        else
        {
            Input.Feed(Key.Escape, true);
            step();
            Input.Feed(Key.Escape, false);
        }
        Pressed?.Invoke();
    }

    /// <summary>A row outside its list's view counts as reachable while the list is.</summary>
    public static bool IsReachable(SceneObject control)
    {
        var shown = control.GetInParents<ScrollView>() is { } list && !list.IsInView(control) ? list.Owner : control;
        return Interface.IsOnScreen(shown) && !Interface.IsCovered(shown, ignoring: shown);
    }

    public void Note(string action)
    {
        History.Enqueue(action);
        if (History.Count > HistoryLength)
            History.Dequeue();
    }

    private static string NameOf(SceneObject control) => $"{ScreenOf(control)}.{control.Name}";

    private SceneObject? Choose() =>
        Scenes
            .FindAll<PressArea>()
            .Where(area => area is { IsActive: true } && (area.Clicked.Any || area.Pressed.Any || area.Get<Button>() != null))
            .Select(area => area.Owner)
            .GroupBy(NameOf)
            .OrderBy(alike => random.NextDouble() * (1 + presses.GetValueOrDefault(alike.Key)))
            .SelectMany(alike => alike.OrderBy(_ => random.Next()).Take(3))
            .FirstOrDefault(IsReachable);
}
