/*
 * Turns the source from which a battle was entered into the place to go back to, and later carries
 * out that return. Of chooses a scene and, for most lobby cases, a popup; Return then picks one of
 * three ways of loading from those two values alone.
 */
namespace Vitrail.Battle;

/// <summary>The scene from which a battle was entered.</summary>
/// <param name="Popup">What the lobby opens on return; null for other scenes.</param>
public sealed record DungeonOrigin(string SceneName, PopupKey? Popup = null)
{
    private const string Lobby = nameof(Shell.SceneName.Main);
    private const string HeroSelection = nameof(Shell.SceneName.CharacterSelection);

    /// <summary>
    /// The WorldMap arm holds only for adventure dungeons. A world map entry with another kind of
    /// dungeon falls through to the last arm and returns to the lobby with the BossMode popup.
    /// </summary>
    public static DungeonOrigin Of(EnterDungeonFrom from, DungeonId dungeonId) =>
        from switch
        {
            EnterDungeonFrom.DungeonSelector => new(PromiseSceneManager.DUNGEON_SELECTOR),
            EnterDungeonFrom.PvpCharacterSelection => new(PromiseSceneManager.PVP_CHARACTER_SELECTION),
            EnterDungeonFrom.BossModeSelection => new(PromiseSceneManager.BOSS_MODE_SELECTION),
            EnterDungeonFrom.BloodTowerSelection => new(PromiseSceneManager.BLOOD_TOWER_SELECTION),
            EnterDungeonFrom.CharacterSelectionTry => new(HeroSelection),
            EnterDungeonFrom.CostumeSelectionTry => new(Lobby, PopupKey.Costume),
            EnterDungeonFrom.Arena => new(Lobby, PopupKey.PVP),
            EnterDungeonFrom.BloodTower => new(Lobby, PopupKey.ChallengeMode),
            EnterDungeonFrom.WorldMap when dungeonId.IsAdventureMode() => new(Lobby, PopupKey.Adventure),
            _ => new(Lobby, PopupKey.BossMode),
        };

    /// <summary>The developers' selectors load without the loading screen.</summary>
    public void Return(GlobalData globalData, SceneLoader sceneLoader, LoadMainSceneSignal loadMainSceneSignal)
    {
        // The popup is stored before the signal goes out, so that it is already set when the main
        // scene loads.
        if (Popup is { } popup)
        {
            globalData.SetPopupShowAfterLoadMainScene(popup);
            loadMainSceneSignal.Dispatch();
        }
        else if (SceneName == HeroSelection)
            sceneLoader.LoadScene(new() { SceneName = SceneName });
        else
            Scenes.Load(SceneName).Done();
    }
}
