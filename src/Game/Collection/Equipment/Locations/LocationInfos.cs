/*
 * Describes the places a player can be sent to for a resource, and how to get to each. Every class
 * passes its terms, icon and optional feature lock to AbsLocationInfo and supplies Enter. The
 * base's OnClick calls Enter directly if no feature is given, otherwise it hands Enter to the
 * unlock check as a callback. Signals and data come from the binder of the click, so the
 * constructors take no services.
 */
namespace Vitrail.Collection;

public sealed class ShopLocationInfo(ShopTabType shopTabType = ShopTabType.Soul) : AbsLocationInfo("SHOP", "icon_shopResources")
{
    public ShopTabType Tab => shopTabType;
    public override string NameText => base.NameText.ToFirstLetterUpcase();

    /// <summary>From a battle the way leads through the lobby.</summary>
    protected override void Enter(InjectionBinder binder)
    {
        var globalData = binder.GetInstance<GlobalData>();
        if (globalData.GetLastestContext() is not DungeonContext)
        {
            binder.GetInstance<ShowShopResourceSignal>().Dispatch(new(shopTabType, TriggerReason.INFO_POPUP));
            return;
        }
        // Set before the scene load is dispatched, so that the request is in place when the main
        // scene comes up. Soul leads to ShopSoul and every other tab to ShopPack, so the exact tab
        // is not carried over.
        globalData.SetPopupShowAfterLoadMainScene(shopTabType == ShopTabType.Soul ? PopupKey.ShopSoul : PopupKey.ShopPack);
        binder.GetInstance<LoadMainSceneSignal>().Dispatch();
    }
}

/// <summary>
/// Passes no feature, so IsAvailable is true for every hero and a click enters at once.
/// </summary>
public sealed class ShopVendorLocationInfo() : AbsLocationInfo("SHOP_VENDOR", "icon_shopVendor", subTerm: "SHOP")
{
    public override string NameText => base.NameText.ToFirstLetterUpcase();
    public override string AtlasName => AtlasNames.ICON_ATLAS;

    protected override void Enter(InjectionBinder binder) => binder.GetInstance<ShowShopVendorPopupSignal>().Dispatch();
}

public sealed class ShopArenaLocationInfo() : AbsLocationInfo("SHOP", "icon_challenge", FeatureName.Arena, subTerm: "ARENA")
{
    protected override void Enter(InjectionBinder binder) => binder.GetInstance<ShowArenaPopupSignal>().Dispatch();
}

public sealed class QuestLocationInfo() : AbsLocationInfo("ACHIEVEMENT", "icon_achievement", FeatureName.Achievement)
{
    protected override void Enter(InjectionBinder binder) => binder.GetInstance<ShowAchievementPopupSignal>().Dispatch();
}

/// <param name="pickedTrial">The trial on which the screen opens.</param>
public sealed class BossModeLocationInfo(int pickedTrial) : AbsLocationInfo("BOSS_MODE", "icon_bossMode", FeatureName.BossMode)
{
    public int Trial => pickedTrial;

    protected override void Enter(InjectionBinder binder)
    {
        // The trial travels through a static property, not in the signal's parameter, so it has to
        // be set before the dispatch.
        NewBossModeStaticDataManager.PickedTrial = pickedTrial;
        binder
            .GetInstance<ShowNewBossModeTrialPopupSignal>()
            .Dispatch(new() { ForceOpenSelect = true, EnterTrigger = BOSSMODE_ENTER_TRIGGER.POPUP_INFO });
    }
}

public sealed class BloodTowerLocationInfo() : AbsLocationInfo("BLOOD_TOWER", "icon_bloodTower", FeatureName.BloodTower)
{
    /// <summary>
    /// Dispatches nothing itself: the utility receives the signals for the tooltip, buff choice,
    /// tower and confirmation, and decides how the visit goes on.
    /// </summary>
    protected override void Enter(InjectionBinder binder) =>
        NewBloodTowerUtils.CheckAndJoinBloodTower(
            binder.GetInstance<MainCharacterData>(),
            binder.GetInstance<ConfigManager>(),
            binder.GetInstance<ShowTooltipPopupSignal>(),
            binder.GetInstance<ShowSelectBuffBloodTowerSignal>(),
            binder.GetInstance<ShowNewBloodTowerPopupSignal>(),
            binder.GetInstance<ShowConfirmPopupSignal>(),
            TriggerReason.SHORTCUT_INVENTORY
        );
}
