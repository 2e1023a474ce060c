namespace Vitrail.Lobby;

/// <summary>The hint shown in an empty inventory.</summary>
public sealed class ShortcutFindItem : Component
{
    [Child]
    private readonly Label lb_shortCut;

    /// <summary>Hidden until a screen turns it on.</summary>
    [Child]
    private readonly Button btn_shortCut;

    private int subTabType;

    public enum FindItemType
    {
        PET = 0,
        INVENTORY = 1,
        PICK_ITEM_EVOLVE = 2,
        COSTUME = 3,
        DISSEMBLE = 4,
    }

    public void Show(FindItemType findItemType, int subTabType)
    {
        this.subTabType = subTabType;
        lb_shortCut.Text = LocalizationText.GetString(
            findItemType switch
            {
                FindItemType.PET => "NO_PET_IN_INVENTORY",
                FindItemType.PICK_ITEM_EVOLVE => "NO_EQUIPMENT_RARITY_IN_INVENTORY",
                FindItemType.COSTUME => "NO_COSTUME",
                FindItemType.DISSEMBLE => "NOTHING_TO_DISSEMBLE",
                _ => "NO_EQUIPMENT_IN_INVENTORY",
            }
        );
        Owner.Active = true;
    }

    public void Hide() => Owner.Active = false;

    protected override void OnCreated() => btn_shortCut.Clicked += OpenShop;

    private void OpenShop()
    {
        var pack = (CharacterEquipmentSubTabType)subTabType switch
        {
            CharacterEquipmentSubTabType.Helmet or CharacterEquipmentSubTabType.ChestArmor or CharacterEquipmentSubTabType.Pant =>
                ShopCardPackType.Armor,
            CharacterEquipmentSubTabType.Amulet or CharacterEquipmentSubTabType.Ring => ShopCardPackType.Accessory,
            _ => ShopCardPackType.Weapon,
        };
        GameContext.Latest.InjectionBinder.GetInstance<ShowShopCardPopupSignal>().Dispatch(new(pack, TriggerReason.SHORTCUT_INVENTORY));
    }
}
