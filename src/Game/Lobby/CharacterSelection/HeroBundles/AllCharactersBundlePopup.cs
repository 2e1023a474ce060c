/*
 * Looks up the offered packs each time it opens and shows the first one of type AllCharacter, or
 * hides at once if there is none. The bundle view does the display and receives the popup's title
 * label, which lies outside its own subtree.
 */
namespace Vitrail.Lobby;

/// <summary>Offers the first pack of several heroes.</summary>
public sealed class AllCharactersBundlePopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly HeroBundleView bundle;

    [Child]
    private readonly Button btn_close;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        var packs = ConfigManager.GetConfig<ShopResourceConfig>().GetPackItem(UserData, ConfigManager);
        if (packs.Find(pack => pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter) is { } offered)
            bundle.Show(offered, lb_title);
        else
            Hide();
    }
}
