/*
 * Shows a pack's picture, name, rarity and the number of its costumes that the hero owns. A click
 * only dispatches the pack; the highlight comes back from NewCostumePopup, which has
 * CostumeTabController ask each card whether it shows that pack.
 */
namespace Vitrail.Collection;

/// <summary>One pack in the shop's list.</summary>
public sealed class CostumePackWrapItem : View
{
    /// <summary>
    /// Equal to the side of the picture in CostumePackTemplate; change both together.
    /// </summary>
    private const int IconSize = 112;

    [Child]
    private readonly Sprite spIcon;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbCount;

    [Child]
    private readonly SceneObject spHighlight;

    [Child]
    private readonly SceneObject iconLock;

    private PackCostumeInfo? pack;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnSelectCostumePackSignal OnSelectCostumePackSignal { get; set; }

    public void Show(PackCostumeInfo shown)
    {
        pack = shown;
        Owner.Name = $"pack_{shown.RemoteId}";
        var owned = CostumeUtils.CountOwned(shown, Hero, ConfigManager);
        lbCount.Text = $"{owned}/{shown.Ids.Count}";
        // The lock stands for owning nothing: "0/3" shows it, "1/3" doesn't.
        iconLock.Active = owned == 0;
        lbName.Text = LocalizationText.GetString(shown.LocalizationName);
        spIcon.Show(AtlasNames.SHOP_ICON, shown.Icon);
        spIcon.FitInto(IconSize, IconSize);
        Get<Shape>()!.Form = new CellForm(Look.Rarity((int)CostumeUtils.GetCostumePackRarity(shown, ConfigManager)));
    }

    public void HighlightIfShowing(PackCostumeInfo selected) => spHighlight.Active = pack == selected;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The field is read at the click, so a card that was filled again dispatches its latest
        // pack. Show must have run before.
        Get<Button>()!.Clicked += () => OnSelectCostumePackSignal.Dispatch(pack!);
    }
}
