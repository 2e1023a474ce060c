/*
 * Writes a short record of each hero as JSON to the clipboard when its button is pressed, then
 * confirms with a toast.
 */
namespace Vitrail.Online;

/// <summary>The button that copies the identifiers of all heroes for a fault report.</summary>
public sealed class UserDataTabDetailInfoUID : View
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += Copy;
    }

    private void Copy()
    {
        // Looked up at the press instead of injected, so the list comes from the UserData bound at
        // that moment.
        var heroes = GameContext.Latest.InjectionBinder.GetInstance<UserData>().mainCharacterDatas;
        // The property names become the JSON keys. The value of f is the same in each entry, as it
        // doesn't depend on the hero.
        Application.Clipboard = Json.Write(
            new
            {
                c = heroes.ConvertAll(hero => new
                {
                    n = hero.displayName,
                    g = hero.groupId,
                    t = hero.timeCreateCharacter,
                    f = StaticDataRunTime.GetUserId(),
                    d = hero.userDeviceId,
                }),
            }
        );
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("COPY_UID_SUCCESS")));
    }
}
