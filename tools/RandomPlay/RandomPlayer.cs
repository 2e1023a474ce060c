namespace Vitrail.RandomPlay;

/// <summary>Chooses what to press. It prefers controls that it has pressed least, and those that lead to them.</summary>
/// <param name="step">Lets a frame pass, in which the game takes the back key.</param>
internal sealed class RandomPlayer(System.Random random, Action step)
{
    private const double ShareOfBackKey = 0.04;
    private const int HistoryLength = 12;

    /// <summary>How much less a seldom pressed control attracts from one screen further away.</summary>
    private const double LossPerScreen = 1.2;

    /// <summary>How strongly it prefers what attracts it.</summary>
    private const double Preference = 3;

    /// <summary>How many of a list's rows are looked at.</summary>
    private const int MostAlike = 3;

    /// <summary>How often each control was pressed, or could not be although it was shown.</summary>
    private readonly Dictionary<string, int> tries = [];

    /// <summary>By control, the screen that followed its latest press.</summary>
    private readonly Dictionary<string, string> targets = [];

    /// <summary>By screen, the weight of its most attractive control when it was last looked at.</summary>
    private readonly Dictionary<string, double> attractions = [];

    /// <summary>Controls whose press has made the player wait for the server.</summary>
    private readonly HashSet<string> questions = [];

    private string latest = "";
    private SceneObject? latestControl;

    /// <summary>The latest actions, oldest first.</summary>
    public Queue<string> History { get; } = [];

    /// <summary>Raised right before a press, with null for the back key.</summary>
    public event Action<SceneObject?>? Pressing;

    /// <summary>Raised right after it, in the same frame if it was a control.</summary>
    public event Action? Pressed;

    public static bool IsWaiting => Scenes.FindFirst<WaitingResponsePopup>() is { IsActive: true };

    public static string ScreenOf(SceneObject control) => control.GetInParents<AbsPopup>()?.GetType().Name ?? "scene";

    /// <summary>Presses one control, or the back key.</summary>
    public void Act() => Press(random.NextDouble() < ShareOfBackKey ? null : Choose());

    /// <summary>A control in reach that pays something or claims it, if there is one.</summary>
    public SceneObject? FindPayment() => FindButton(button => ScreenReader.PriceOn(button) != null || RedDots.IsClaim(button));

    public SceneObject? FindPrice(CountedReward currency) => FindButton(button => ScreenReader.PriceOn(button)?.Icon == currency.Icon);

    /// <summary>A control in reach that asks the server, if there is one.</summary>
    public SceneObject? FindQuestion() => FindButton(button => questions.Contains(NameOf(button)));

    /// <summary>Presses the latest control once more if it is still there, like a player whose finger slips.</summary>
    public void Repeat()
    {
        if (latestControl is { IsAlive: true } control && IsReachable(control))
            Press(control);
    }

    /// <param name="control">Null for the back key.</param>
    public void Press(SceneObject? control)
    {
        var name = control == null ? "Escape" : NameOf(control);
        Note(name);
        Count(name);
        latest = name;
        latestControl = control;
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
        if (control != null && IsWaiting)
            questions.Add(name);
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

    private SceneObject? FindButton(Predicate<SceneObject> isMeant) =>
        Scenes
            .FindAll<Button>()
            .Where(button => button is { IsActive: true, IsGrey: false })
            .Select(button => button.Owner)
            .OrderBy(_ => random.Next())
            .FirstOrDefault(button => isMeant(button) && IsReachable(button));

    private SceneObject? Choose()
    {
        var controls = Scenes
            .FindAll<PressArea>()
            .Where(area => area is { IsActive: true } && (area.Clicked.Any || area.Pressed.Any || area.Get<Button>() != null))
            .Select(area => area.Owner)
            .GroupBy(NameOf)
            .OrderBy(alike => random.NextDouble() * Math.Pow(WeightOf(alike.Key), Preference))
            .ToList();
        var at = 0;
        SceneObject? chosen = null;
        for (; chosen == null && at < controls.Count; at++)
            chosen = controls[at].OrderBy(_ => random.Next()).Take(MostAlike).FirstOrDefault(IsReachable);
        if (chosen == null)
            return null;

        var screen = ScreenOf(chosen);
        // A press whose screen is still to come says nothing about where it leads.
        if (!latest.StartsWith($"{screen}.", StringComparison.Ordinal))
            targets[latest] = screen;
        var onScreen = controls.FindAll(alike => ScreenOf(alike.First()) == screen);
        // Otherwise one that can't be reached would be preferred in every later choice.
        foreach (var alike in controls.Take(at - 1).Intersect(onScreen))
            Count(alike.Key);
        attractions[screen] = onScreen.Min(alike => WeightOf(alike.Key));
        return chosen;
    }

    private void Count(string name) => tries[name] = tries.GetValueOrDefault(name) + 1;

    /// <summary>The lower, the more it attracts.</summary>
    private double WeightOf(string name)
    {
        double weight = 1 + tries.GetValueOrDefault(name);
        return targets.TryGetValue(name, out var target) && attractions.TryGetValue(target, out var behind)
            ? Math.Min(weight, 1 + LossPerScreen * behind)
            : weight;
    }
}
