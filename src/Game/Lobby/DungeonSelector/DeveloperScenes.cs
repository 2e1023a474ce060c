namespace Vitrail.Lobby;

/// <summary>The scenes from which developers start battles with hand-made heroes: <c>--developer --scene Hub</c>.</summary>
public static class DeveloperScenes
{
    public const string SimpleSelector = "SimpleSelector";

    private static readonly string[] Selectors =
    [
        PromiseSceneManager.HUB,
        PromiseSceneManager.DUNGEON_SELECTOR,
        PromiseSceneManager.PVP_CHARACTER_SELECTION,
        PromiseSceneManager.BOSS_MODE_SELECTION,
        PromiseSceneManager.BLOOD_TOWER_SELECTION,
        SimpleSelector,
    ];

    public static void Register()
    {
        foreach (var name in Selectors)
            Scenes.Register(name, () => [new(name, new DungeonSelectorContextView { Screen = DeveloperScreenTemplate.Folder + name })]);
        Scenes.Register(Logic.SceneName, () => [new(Logic.SceneName, new DungeonSelectorContextView { Screen = SandboxTemplate.Path })]);
    }

    public static bool Contains(string? sceneName) => sceneName == Logic.SceneName || Selectors.Contains(sceneName);

    /// <summary>These scenes need the tables and services that the ordinary start provides.</summary>
    public static void OpenAfterStart(string sceneName)
    {
        ApplicationHandler.instance.Run(Routine());

        IEnumerator<Wait> Routine()
        {
            yield return Wait.Until(() => Scenes.FindFirst<TitleSceneView>() != null);
            // The title finishes its set-up in its first frame.
            yield return Wait.Frame;
            Scenes.Load(sceneName).Done();
        }
    }
}
