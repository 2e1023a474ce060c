/*
 * Shows one hero pack at a time. Opening loads the packs and chooses a starting page; the
 * navigator then moves by steps, and each move goes through ShowPage.
 */
namespace Vitrail.Lobby;

/// <summary>Pages through the packs that hold a hero whom the player lacks.</summary>
public sealed class CharactersBundlePopup : AbsPopup<CharactersBundlePopupParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly HeroBundleView bundle;

    [Child]
    private readonly PopupNavigator navigator;

    [Child]
    private readonly Button btn_close;

    private List<PackItemProductInfo> packs = [];
    private int index;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;
    protected override Action? CloseAction => (parameter as CharactersBundlePopupParameter)?.OnClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        navigator.Turned += step => ShowPage(index + step);
    }

    protected override void OnShowPopup(CharactersBundlePopupParameter parameter)
    {
        packs = ConfigManager.GetConfig<ShopResourceConfig>().GetCharacterPacksFromConfig(UserData, ConfigManager);
        // The empty case comes first because ShowPage would clamp to an upper bound of -1, which
        // throws. A requested bundle that is not found falls back to the last or first page.
        if (packs.Count == 0)
            Hide();
        else if (packs.FindIndex(pack => pack.Id == parameter.BundleId) is >= 0 and var wanted)
            ShowPage(wanted);
        else
            ShowPage(parameter.Revere ? packs.Count - 1 : 0);
    }

    private void ShowPage(int page)
    {
        // Paging stops at the ends instead of wrapping: with 3 packs, a step forward from index 2
        // gives 3 and is clamped back to 2.
        index = Math.Clamp(page, 0, packs.Count - 1);
        bundle.Show(packs[index], lb_title);
        navigator.UpdateKnobs(index, packs.Count);
    }
}
