/*
 * Opens the pet screen, then reports the visit to the metrics and stamps its UTC time on the
 * hero's inventory data.
 */
namespace Vitrail.Collection;

public sealed class ShowPetPopupSignal : Signal;

public sealed class ShowPetPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // Without a PetPopup instance only the showing is skipped; the lines below still run.
        GetInstance<PetPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        InjectionBinder.GetInstance<Metrics>().Aeon.SendEnterAeon(Hero, ConfigManager);
        Hero.inventoryData.lastTimeOpenAeonPopup = TimeUtils.CurrentUtcTimeInSecond();
    }

    protected override string GetAssetPath() => AssetPaths.PET_POPUP;
}
