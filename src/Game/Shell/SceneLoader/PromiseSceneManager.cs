namespace Vitrail.Shell;

/// <summary>The scenes' names, and loads whose end can be waited for.</summary>
public static class PromiseSceneManager
{
    public const string LOADING_SCENE = "Loading";
    public const string SPLASH_SCENE = "Title";
    public const string BATTLE_SCENE = "MovementSystem";
    public const string DUNGEON_SCENE = "Dungeon";
    public const string DUNGEON_SELECTOR = "DungeonSelector";

    /// <summary>For developers; the players' lobby is "Main".</summary>
    public const string HUB = "Hub";

    public const string PVP_CHARACTER_SELECTION = "PvpCharacterSelection";
    public const string PVP = "Pvp";
    public const string BOSS_MODE_SELECTION = "BossModeSelection";
    public const string BLOOD_TOWER_SELECTION = "BloodTowerSelection";

    /// <summary>Prepares a scene that will replace all others as soon as the receiver allows its activation.</summary>
    public static Promise<SceneLoading> LoadScene(string sceneName)
    {
        var loading = Scenes.Prepare(sceneName);
        var ready = new Promise<SceneLoading>();
        loading.Done.Catch(ready.Reject);
        ApplicationHandler.instance.Run(Routine());
        return ready;

        IEnumerator<Wait> Routine()
        {
            yield return Wait.Until(() => loading.Progress >= SceneLoading.ActivationProgress || loading.Done.IsRejected);
            ready.Resolve(loading);
        }
    }

    /// <summary>Resolves when the scene's objects are gone.</summary>
    public static Promise UnloadScene(string sceneName)
    {
        Scenes.Close(sceneName);
        var gone = new Promise();
        ApplicationHandler.instance.Run(Routine());
        return gone;

        IEnumerator<Wait> Routine()
        {
            var frame = Clock.Frame;
            yield return Wait.Until(() => Clock.Frame > frame);
            gone.Resolve();
        }
    }
}
