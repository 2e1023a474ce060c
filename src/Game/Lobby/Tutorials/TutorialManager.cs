using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Lobby;

/// <summary>
/// Starts and completes tutorials. A tutorial is registered at the start of the run, admitted by
/// <see cref="AddTutorialQueueSignal"/> and started by <see cref="AddTutorialRequestSignal"/>. Only completions are saved.
/// </summary>
public sealed class TutorialManager
{
    private readonly Dictionary<TutorialName, BaseTutorial> groups = [];
    private readonly List<TutorialName> queueList = [];

    /// <param name="enable">The master switch; if false, no tutorial is registered.</param>
    public TutorialManager(UserData userData, bool enable)
        : this(userData, enable, TutorialFactory.GetTutorial) { }

    /// <param name="create">Returns null for a name without a class.</param>
    public TutorialManager(UserData userData, bool enable, Func<TutorialName, TutorialManager, BaseTutorial?> create)
    {
        UserData = userData;
        if (!enable)
            return;
        foreach (var entry in ScriptableObjectData.TutorialConfig.allTutorialConfig)
        {
            if (entry.enable && create(entry.nameTut, this) is { } tutorial)
                groups.TryAdd(tutorial.TutorialName, tutorial);
        }
    }

    public UserData UserData { get; }

    /// <summary>Returns false for a tutorial that is completed, not registered or admitted already.</summary>
    public bool AddQueue(TutorialName name)
    {
        if (UserData.tutorialData.HasCompletedTutorial(name) || !groups.ContainsKey(name) || queueList.Contains(name))
            return false;
        queueList.Add(name);
        return true;
    }

    /// <summary>Starts an admitted tutorial at once, even while another one runs.</summary>
    public void AddRequest(TutorialName name, ITutorialShapePoint? shapePoint)
    {
        DLog.Log($"add tutorial (request): {name}/{groups.ContainsKey(name)}/{queueList.Contains(name)}");
        if (IsInTutorial(name))
            groups[name].ActiveTutorial(name, shapePoint);
    }

    /// <summary>True from its admission to its completion.</summary>
    public bool IsInTutorial(TutorialName name) => queueList.Contains(name);

    public bool IsInTutorial(TutorialName name, [NotNullWhen(true)] out BaseTutorial? tutorial)
    {
        tutorial = IsInTutorial(name) ? groups[name] : null;
        return tutorial != null;
    }

    /// <summary>Ignores a name that is not registered. The completion is written with the next save.</summary>
    public void SetCompleteTutorial(TutorialName name)
    {
        if (!groups.Remove(name))
            return;
        queueList.Remove(name);
        UserData.tutorialData.AddTutorialComplete(name);
    }
}
