/*
 * Opens the lobby's main screens from a row of buttons. OnCreated wires each button to its signal
 * once, and Show then decides which are visible, so it should be called again when unlocks may
 * have changed. WorldMapShow is the reduced state, and the next Show undoes it. Neither method
 * touches the inventory and companion buttons.
 */
namespace Vitrail.Lobby;

/// <summary>The row of buttons to the inventory, companions, costumes, shops and battle pass.</summary>
public sealed class CommonButtonContainer : View
{
    [Child]
    public readonly Button btnShopCard;

    [Child]
    private readonly Button btnShopResource;

    [Child]
    public readonly Button btnEquipment;

    [Child]
    public readonly Button btnPet;

    [Child]
    private readonly Button btnCostume;

    [Child]
    private readonly Button btnBattlePass;

    /// <summary>
    /// Null until OnCreated has run, hence the null check in Show.
    /// </summary>
    private SceneObject? shopCardEffect;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private ShowInventoryPopupSignal ShowInventoryPopupSignal { get; set; }

    [Inject]
    private ShowCostumePopupSignal ShowCostumePopupSignal { get; set; }

    [Inject]
    private ShowPetPopupSignal ShowPetPopupSignal { get; set; }

    [Inject]
    private ShowShopResourceSignal ShowShopResourceSignal { get; set; }

    [Inject]
    private ShowShopCardPopupSignal ShowShopCardPopupSignal { get; set; }

    [Inject]
    private ShowBattlePassPopupSignal ShowBattlePassPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Reads the remote switch and the hero's unlocks afresh on each call. Locked features are
    /// hidden here, except for companions, whose button checks when pressed.
    /// </summary>
    public void Show()
    {
        btnShopCard.Owner.Active = RemoteConfig.IsShopCardEnable();
        btnShopResource.Owner.Active = FeatureUtils.IsUnlockFeature(FeatureName.ShopResources, Hero, ConfigManager);
        btnCostume.Owner.Active = FeatureUtils.IsUnlockFeature(FeatureName.Costume, Hero, ConfigManager);
        btnBattlePass.Owner.Active = new FeatureUtils.WinLoseCondition(
            Hero,
            ConfigManager,
            FeatureName.BattlePass
        ).IsSatisfyingConditions();
        // Started again on each call, even if the card shop's button has just been hidden.
        shopCardEffect?.PlayFx();
    }

    /// <summary>Leaves the inventory and the companions.</summary>
    public void WorldMapShow()
    {
        btnShopCard.Owner.Active = btnShopResource.Owner.Active = btnCostume.Owner.Active = btnBattlePass.Owner.Active = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        shopCardEffect = EffectType.ButtonCardShop.Instantiate(btnShopCard.Owner.FindChild("stone")!, 3, updateRenderqueue: true);
        // ShowInventory plays a sound of its own, so the button's usual one is turned off.
        btnEquipment.IsSilent = true;
        btnEquipment.Clicked += ShowInventory;
        btnShopCard.Clicked += () => ShowShopCardPopupSignal.Dispatch(new(ShopCardPackType.Weapon, TriggerReason.LOBBY));
        btnShopResource.Clicked += () => ShowShopResourceSignal.Dispatch(new(ShopTabType.Currency, TriggerReason.LOBBY));
        // The button stays visible while companions are locked. The check receives both outcomes:
        // the tooltip signal for explaining the lock, and the dispatch that opens the popup.
        btnPet.Clicked += () =>
            FeatureUtils.CheckAndShowErrorUnlock(FeatureName.Pet, Hero, ConfigManager, ShowTooltipPopupSignal, ShowPetPopupSignal.Dispatch);
        btnCostume.Clicked += () => ShowCostumePopupSignal.Dispatch();
        btnBattlePass.Clicked += () => ShowBattlePassPopupSignal.Dispatch();
    }

    private void ShowInventory()
    {
        SoundManager.instance.PlaySfx(Sfx.ClickInventory);
        ShowInventoryPopupSignal.Dispatch(new(InventoryTab.Equipment));
    }
}
