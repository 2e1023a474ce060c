/*
 * Drives the top bar that screens share. A screen picks a mode through one of the Enable or
 * Disable methods, which pass through Switch and Set to turn single counters on or off. Modes add
 * up, since a counter that a call doesn't name keeps its state. The left side shows either the
 * hero, whose level is refreshed on a timer, or the back button, whose clicks go to the registered
 * listeners. Hero data is read only after registration with the context has finished.
 */
using static Vitrail.Lobby.TicketKind;

namespace Vitrail.Lobby;

/// <summary>
/// The top bar of full screens: the hero or a back button, resource counters, mail and settings. It starts with blood and
/// soul; each mode changes only the counters that it names. Templates get one from <c>Kit.ResourceBar</c>.
/// </summary>
public sealed class UserResourcesView : View
{
    private const float RefreshSeconds = 0.2f;

    [Child("lb_heroName")]
    private readonly Label lb_name;

    [Child("lb_heroLevel")]
    private readonly Label lb_level;

    [Child("lb_heroProgress")]
    private readonly Label lb_progress;

    [Child("heroProgress")]
    private readonly ProgressBar progress;

    [Child]
    private readonly Label lb_CP;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly AvatarContainer avatarContainer;

    [Child]
    private readonly SceneObject userInfoContainer;

    [Child]
    private readonly SceneObject backContainer;

    /// <summary>
    /// Indexed by the number of a TicketKind, so the views must stand in the order of that enum and
    /// there must be one for each kind used here.
    /// </summary>
    [Child]
    private readonly List<TicketView> tableResources;

    [Child]
    public readonly Button btn_back;

    [Child]
    private readonly Button btn_setting;

    [Child]
    private readonly Button btn_mailBox;

    private Action? onBack;
    /// <summary>
    /// Real seconds left until the next ShowLevel.
    /// </summary>
    private float time;

    public event Action? SettingOpening;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowSettingPopupSignal ShowSettingPopupSignal { get; set; }

    [Inject]
    private ShowMailBoxPopupSignal ShowMailBoxPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Adding the same listener twice makes it run twice for each click, and each removal takes
    /// away one of them.
    /// </summary>
    public void AddListenerWhenBack(Action listener) => onBack += listener;

    public void UnListenerWhenBack(Action listener) => onBack -= listener;

    /// <summary>
    /// Also ends the level refresh, because OnFrame and ShowHero work only while the hero's side is
    /// active.
    /// </summary>
    public void EnableBackContainer() => (userInfoContainer.Active, backContainer.Active) = (false, true);

    /// <summary>The button always reads "Back"; any other text stands beside it as the title.</summary>
    public void SetTextBack(string text) => lb_title.Text = text == LocalizationText.BACK ? "" : text;

    /// <summary>
    /// Blood and soul are left alone, so on a fresh bar they stay beside stamina.
    /// </summary>
    public void EnableMainScenePopup() => Switch(on: [Stamina]);

    public void EnableForWorldMapPopup() => Switch(on: [Stamina, Blood, Soul]);

    public void EnableInventoryPopup() => Switch(off: [Vantle]);

    public void EnableForArena() => Switch(on: [ArenaCoin, ArenaTag], off: [Vantle]);

    public void EnableForBloodTower() => Switch(on: [AeonOculus, AeonNectar, BloodTower, Soul], off: [Blood]);

    public void EnableBossEntryKey() => Switch(on: [BossKey], off: [Vantle, Blood]);

    public void EnablePet() => Switch(on: [Soul, AeonOculus, AeonNectar], off: [Blood]);

    public void EnableForArcana() => Switch(on: [Soul, Vantle, GoldenCard, WingToken], off: [Blood]);

    /// <summary>
    /// Shows the currency of the given pack. For Armor that is Vantle, with GoldenCard and
    /// WingToken hidden; for Weapon it is GoldenCard, and for Wing WingToken. A pack outside these
    /// four hides all three.
    /// </summary>
    public void EnableForOpenCard(ShopCardPackType pack)
    {
        Switch(on: [Soul], off: [Blood]);
        Set(Vantle, pack is ShopCardPackType.Armor or ShopCardPackType.Accessory);
        Set(GoldenCard, pack == ShopCardPackType.Weapon);
        Set(WingToken, pack == ShopCardPackType.Wing);
        HideButtons();
    }

    public void EnableForRecurringEvent() => Switch(on: [RecurringEventSpin, RecurringEventToken]);

    public void DisableRecurringEventSpinResources() => Switch(off: [RecurringEventSpin]);

    public void DisableRecurringEventTokenResources() => Switch(off: [RecurringEventToken]);

    public void DisableRecurringEventResources() => Switch(off: [RecurringEventSpin, RecurringEventToken]);

    /// <summary>Shows one of the three essence counters, or none.</summary>
    public void EnableEssence(EquipmentEssenceType type, bool isShown)
    {
        // Each of the three is set on every call, so going from Atk to Def hides the first without
        // a call to switch it off.
        Set(EssenceAtk, isShown && type == EquipmentEssenceType.Atk);
        Set(EssenceDef, isShown && type == EquipmentEssenceType.Def);
        Set(EssenceHp, isShown && type == EquipmentEssenceType.Hp);
    }

    /// <summary>Shows one of the three catalyst counters, or none.</summary>
    public void EnableCatalyst(EquipmentCatalystType type, bool isShown)
    {
        Set(CatalystAtk, isShown && type == EquipmentCatalystType.Atk);
        Set(CatalystDef, isShown && type == EquipmentCatalystType.Def);
        Set(CatalystHp, isShown && type == EquipmentCatalystType.Hp);
    }

    /// <summary>
    /// Counters that another mode has switched on, such as stamina, remain.
    /// </summary>
    public void DisableResource()
    {
        Switch(off: [Vantle, Blood, Soul]);
        HideButtons();
    }

    public void DisableBlood() => Switch(off: [Blood]);

    protected override void OnCreated()
    {
        base.OnCreated();
        // The lambda reads onBack at the click, so listeners added after creation are called too;
        // with none, the click does nothing.
        btn_back.Clicked += () => onBack?.Invoke();
        btn_setting.Clicked += ShowSetting;
        btn_mailBox.Clicked += ShowMailBox;
    }

    /// <summary>
    /// The injected hero and config aren't there before registration, so the first fill has to wait
    /// for it.
    /// </summary>
    protected override void OnActivated() => this.WaitUntilFinshRegister(ShowHero);

    protected override void OnFrame()
    {
        // The time is taken off last in the condition, so it runs down only while the hero is
        // shown. At 0.05 s a frame, a refresh comes about every fourth frame.
        if (registeredWithContext && userInfoContainer.Active && (time -= Clock.RealDelta) <= 0)
            ShowLevel();
    }

    /// <summary>
    /// Avatar and power are set only here, on activation; the timer renews just the name, level and
    /// progress.
    /// </summary>
    private void ShowHero()
    {
        if (!userInfoContainer.Active)
            return;
        avatarContainer.SetAvatarCircle(MainCharacterData.groupId);
        lb_CP.Text = StatUtils.GetPower(MainCharacterData, ConfigManager).ToNumberQuantityFormat();
        ShowLevel();
    }

    private void ShowLevel()
    {
        // Restarts the timer, also when ShowHero calls, so that the next frame doesn't refresh
        // again.
        time = RefreshSeconds;
        var hero = MainCharacterData;
        var level = (int)hero.level;
        var isMax = ExpUtilities.IsMaxLevel(ConfigManager, hero.CharacterId(), level);
        lb_name.Text = hero.displayName;
        lb_level.Text = $"Lv.{level}";
        // The level's fraction is the progress to the next one: 7.25 gives level 7 and a bar at
        // 0.25. At the highest level the bar is full, whatever the fraction.
        progress.Value = isMax ? 1 : hero.level - level;
        lb_progress.Text = isMax ? LocalizationText.LEVEL_MAX : progress.Value.ToPercent();
    }

    private void ShowSetting()
    {
        // Raised before the dispatch, so subscribers can act before the popup is requested.
        SettingOpening?.Invoke();
        ShowSettingPopupSignal.Dispatch(SettingPopupTabType.Account);
    }

    private void ShowMailBox()
    {
        // The mailbox needs a linked account; without one, the player gets a tooltip that asks for
        // a login.
        if (LoginUtils.IsLinked())
            ShowMailBoxPopupSignal.Dispatch();
        else
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.MUST_LOGIN));
    }

    /// <summary>
    /// Nothing in this class shows the two buttons again, so a bar that should have them needs
    /// another way to turn them on.
    /// </summary>
    private void HideButtons() => btn_setting.Owner.Active = btn_mailBox.Owner.Active = false;

    /// <summary>
    /// An omitted list is empty and changes nothing. The off list comes second, so a kind named in
    /// both ends up hidden.
    /// </summary>
    private void Switch(ReadOnlySpan<TicketKind> on = default, ReadOnlySpan<TicketKind> off = default)
    {
        foreach (var kind in on)
            Set(kind, true);
        foreach (var kind in off)
            Set(kind, false);
    }

    /// <summary>
    /// Toggles the whole object of the counter; a kind beyond the end of the list throws.
    /// </summary>
    private void Set(TicketKind kind, bool isShown) => tableResources[(int)kind].Owner.Active = isShown;
}
