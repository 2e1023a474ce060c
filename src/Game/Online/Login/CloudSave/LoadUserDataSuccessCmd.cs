/*
 * Puts a cloud save in place of the local one in a fixed order: first the files, then the cached
 * mail and the player bindings, and last the title scene.
 */
namespace Vitrail.Online;

public sealed class LoadUserDataSuccessSignal : Signal<UserData>;

/// <summary>Replaces the local save and returns to the title, where the player continues with it.</summary>
public sealed class LoadUserDataSuccessCmd : AbsCloudCmd
{
    [Inject]
    private UserData CloudData { get; set; }

    [Inject]
    private HideSettingPopupSignal HideSettingPopupSignal { get; set; }

    public override void Execute()
    {
        // If the files can't be written, the command stops here and leaves the cache, the bindings
        // and the scene as they were.
        if (!TryFiles(() => SaveAndLoadController.Replace(CloudData), "GAME_NOT_SAVED"))
            return;
        MailBoxCacheStaticData.Clear();
        HideSettingPopupSignal.Dispatch();
        UnbindPlayer();
        // Outside the title the toast waits until the scene has loaded; at the title a signal
        // updates the scene in place.
        if (Scenes.ActiveName != nameof(SceneName.Title))
        {
            Scenes.Load(nameof(SceneName.Title)).Done(ShowLoaded);
            return;
        }
        GameContext.Latest.InjectionBinder.GetInstance<UpdateTitleSceneSignal>().Dispatch();
        ShowLoaded();
    }

    private static void ShowLoaded() => ShowToast(LocalizationText.GetString("GAME_LOADED"));
}
