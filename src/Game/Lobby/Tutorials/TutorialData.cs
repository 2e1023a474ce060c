namespace Vitrail.Lobby;

/// <summary>The tutorials that a player has completed, shared by all heroes.</summary>
public sealed class TutorialData
{
    public List<string> listIdsCompleted = [];
    public int arenaLoginTuTPopupCount;

    /// <summary>The boss mode was opened at least once.</summary>
    public bool clickBossMode;

    public void AddTutorialComplete(TutorialName name)
    {
        if (!HasCompletedTutorial(name))
            listIdsCompleted.Add(name.ToString());
    }

    public bool HasCompletedTutorial(TutorialName name) => listIdsCompleted.Contains(name.ToString());

    public void SetClickBossMode() => clickBossMode = true;
}
