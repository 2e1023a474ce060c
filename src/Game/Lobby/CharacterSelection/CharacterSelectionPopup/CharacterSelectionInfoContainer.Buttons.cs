/*
 * Decides which actions the selected hero offers and sends each click on as a signal.
 * ForceShowButton derives the visible buttons from whether the hero is unlocked, has a record and
 * is sold in a pack. The click handlers read the selection at the moment of the click, so they
 * need no new subscription when another hero is selected.
 */
namespace Vitrail.Lobby;

/// <summary>The buttons that play, create, try and buy the selected hero.</summary>
public sealed partial class CharacterSelectionInfoContainer
{
    [Child]
    private readonly Button btn_play;

    [Child]
    private readonly Button btn_create;

    [Child]
    private readonly Button btn_try;

    [Child]
    private readonly Button btn_unlock;

    [Child]
    private readonly Button btn_buyAll;

    [Child]
    private readonly Label lb_unlock;

    [Child]
    private readonly Label lb_lock;

    [Inject]
    private MainCharacterData CurrentHero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PlayGameWithCharacterSignal PlayGameWithCharacterSignal { get; set; }

    [Inject]
    private CreateCharacterSignal CreateCharacterSignal { get; set; }

    [Inject]
    private TryNewCharacterSignal TryNewCharacterSignal { get; set; }

    [Inject]
    private BuyPackItemSignal BuyPackItemSignal { get; set; }

    [Inject]
    private CharactersBundlePopupSignal CharactersBundlePopupSignal { get; set; }

    /// <summary>
    /// The pack that sells the selected hero, or null. It is searched anew on each access. Packs
    /// list group ids and not enum values: Zoriv is 1 in the enum but third in the group order, so
    /// his pack has to contain 3.
    /// </summary>
    private PackItemProductInfo? HeroPack =>
        ConfigManager
            .GetConfig<ShopResourceConfig>()
            .GetPackItem(UserData, ConfigManager)
            .Find(pack => pack.GetPackType() == PackItemProductInfo.PackType.Character && pack.PackItem.Contains(character.ToInt()));

    /// <summary>Call it again after a purchase.</summary>
    public void ForceShowButton()
    {
        var isUsable = Utils.IsCharacterUnlocked(character, UserData, ConfigManager);
        var isOwned = Record != null;
        // A hero with a record does not count as locked, even if the unlock check fails.
        var isLocked = !isUsable && !isOwned;
        var pack = HeroPack;
        btn_play.Owner.Active = isUsable && isOwned;
        btn_create.Owner.Active = isUsable != isOwned;
        btn_try.Owner.Active = isLocked;
        // A locked hero without a pack can be tried but not bought on its own.
        btn_unlock.Owner.Active = isLocked && pack != null;
        // Depends on the user's data and not on the selected hero.
        btn_buyAll.Owner.Active = Utils.CheckBtnUnlockAllChar(UserData, ConfigManager);
        if (pack != null)
            lb_unlock.Text = $"{LocalizationText.GetString("BTN_BUY")} {Purchaser.GetPriceText(pack.Sku(), pack.Price)}";
        lb_lock.Text = isLocked ? GetLockText() : "";
    }

    /// <summary>
    /// Call it after ForceShowButton, as the choice rests on whether the play button is active.
    /// </summary>
    public void FocusMainButton() => Focus.Enter((btn_play.Owner.Active ? btn_play : btn_create).Owner);

    /// <summary>
    /// Call it once; a second call would make each click dispatch twice.
    /// </summary>
    private void SubscribeToButtons()
    {
        btn_play.Clicked += () => PlayGameWithCharacterSignal.Dispatch(character);
        btn_create.Clicked += () => CreateCharacterSignal.Dispatch(character, character.ToString());
        btn_try.Clicked += () => TryNewCharacterSignal.Dispatch(character, currentPlayStyle);
        btn_unlock.Clicked += BuyHero;
        btn_buyAll.Clicked += ShowHeroBundle;
    }

    private string GetLockText()
    {
        var info = ConfigManager.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(FeatureUtils.GetFeatureNameByCharacter(character));
        // Names the node that unlocks the hero, such as "4-9 (Normal)". It is empty for Davoziv
        // and for a hero whose unlock info is absent or disabled.
        return character != Character.Davoziv && info is { enable: true }
            ? string.Format(LocalizationText.GetString("UNLOCK_CHARACTER_TEXT"), CharacterProgressView.NodeText(new(info.dungeonRequire)))
            : "";
    }

    private void BuyHero()
    {
        // Looks the pack up again, since the one found when the buttons were drawn is not kept.
        if (HeroPack is not { } pack)
            return;
        // Written when the purchase is requested, before its outcome is known.
        DLog.Log($"Bought Character SKU: {pack.Sku()}");
        BuyPackItemSignal.Dispatch(new(pack, EnableBuy: true));
    }

    private void ShowHeroBundle()
    {
        CharactersBundlePopupSignal.Dispatch(new(CharactersBundlePopupParameter.Source.CharacterSelect));
        // Reports the injected current hero, which need not be the one selected here.
        Metrics.ShopAndIap.SendAllCharacterView(CurrentHero);
    }
}
