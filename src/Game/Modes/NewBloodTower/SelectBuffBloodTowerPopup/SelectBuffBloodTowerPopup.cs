/*
 * Lets the player pick one of the offered buffs, or pay in Soul or with a video for a new offer.
 * The offer and the buffs already held live in the hero's tower data, so the cards are a view of
 * that data and a card's index is its place in the offer. A refresh goes out as a signal that
 * carries RefreshBuff as its callback, which changes the offer and redraws the cards. A pick sends
 * the buff first and then starts the battle, and currentBuffChosen blocks further picks and
 * refreshes from then on.
 */
namespace Vitrail.Modes;

/// <summary>The choice of one buff before a room. It has no way back: the pick starts the battle.</summary>
public sealed class SelectBuffBloodTowerPopup : AbsPopup<EmptyShowPopupParameter>
{
    /// <summary>So that a press meant for the previous screen buys no redraw.</summary>
    private const float SecondsBeforeRefresh = 0.8f;

    [Child]
    private readonly Label lbPlace;

    [Child]
    private readonly Label lbSoul;

    [Child]
    private readonly ProgressBar health;

    [Child]
    private readonly Label lbHealth;

    [Child]
    private readonly List<SkillBuffView> buffChooseContainer;

    [Child]
    private readonly List<SkillBuffMiniView> buffIconContainer;

    [Child]
    private readonly SceneObject lblNoBuff;

    [Child]
    private readonly SceneObject refreshButtons;

    [Child]
    private readonly ButtonWithPrice btnRefreshBySoul;

    [Child]
    private readonly Button btnRefreshByAd;

    /// <summary>
    /// Null until a card is picked; OnShowPopup clears it for the next use of the popup.
    /// </summary>
    private SkillId? currentBuffChosen;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddBuffSignal AddBuffSignal { get; set; }

    [Inject]
    private RefreshBuffBloodTowerSignal RefreshBuffBloodTowerSignal { get; set; }

    [Inject]
    private StartNewBloodTowerSignal StartNewBloodTowerSignal { get; set; }

    protected override bool EnableBack => false;

    /// <summary>
    /// Read anew at each use from the room that is about to be played, not stored when the popup
    /// opens.
    /// </summary>
    private static int Floor => NewBloodTowerUtils.GetFloorStartBloodTowerParameter();

    private BloodTowerData Tower => Hero.newBloodTowerData;

    /// <summary>
    /// Runs on show and again through the mediator after a refresh, since both the limits and the
    /// price may then differ.
    /// </summary>
    public void UpdateRefreshBuffButtonStatus()
    {
        btnRefreshByAd.SetUsable(Tower.RefreshByAd.CanRefresh);
        btnRefreshBySoul.Button.SetUsable(Tower.RefreshBySoul.CanRefresh);
        btnRefreshBySoul.Show(ItemType.Soul, NewBloodTowerUtils.GetRefreshPrice(Hero, ConfigManager));
        lbSoul.Text = Hero.GetSoul().ToNumberQuantityFormat();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (index, card) in buffChooseContainer.Index())
            card.Get<Button>()!.Clicked += () => SelectBuff(index);
        btnRefreshBySoul.Button.Clicked += () => Refresh(ResourcesType.Soul);
        btnRefreshByAd.Clicked += () => Refresh(ResourcesType.Ads);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        // Without this a popup that is shown again would ignore each card and each refresh.
        currentBuffChosen = null;
        lbPlace.Text = NewBloodTowerUtils.GetMapName(Floor, NewBloodTowerUtils.GetRoomStartBloodTowerParameter());
        health.Value = Tower.healthPercent / 100;
        lbHealth.Text = $"{Tower.healthPercent:0}%";
        ShowBuffRandomInfo();
        UpdateBuffIcon();
        UpdateRefreshBuffButtonStatus();
        Focus.Enter(buffChooseContainer[0].Owner);

        refreshButtons.Active = false;
        Tasks.WaitThenInvoke(SecondsBeforeRefresh, () => refreshButtons.Active = true, owner: this);
    }

    /// <summary>
    /// Zip stops at the shorter list, so a card without a buff in the offer stays hidden.
    /// </summary>
    private void ShowBuffRandomInfo()
    {
        var offer = NewBloodTowerUtils.GetAllCacheBuffSkillsChoose(Hero);
        // Activating a card plays its entrance.
        buffChooseContainer.ForEach(card => card.Owner.Active = false);
        foreach (var (card, buff) in buffChooseContainer.Zip(offer))
        {
            card.Owner.Active = true;
            card.UpdateData(buff, ConfigManager, Hero);
        }
    }

    private void UpdateBuffIcon()
    {
        var held = NewBloodTowerUtils.GetAllBuffSkillsSelected(Hero);
        lblNoBuff.Active = held.Count == 0;
        foreach (var (index, icon) in buffIconContainer.Index())
        {
            // The test against the count also guards the index: with two buffs held, icons 0 and 1
            // are shown and the rest are hidden.
            icon.Owner.Active = index < held.Count;
            if (icon.Owner.Active)
                icon.UpdateData(held[index], ConfigManager, Hero);
        }
    }

    private void Refresh(ResourcesType payment)
    {
        // After a pick a refresh would charge for an offer that can no longer be used.
        if (currentBuffChosen == null)
            RefreshBuffBloodTowerSignal.Dispatch(new(payment, RefreshBuff));
    }

    private void RefreshBuff()
    {
        // The new offer is written to the hero's data, from where ShowBuffRandomInfo reads it. The
        // buttons are not touched here; their update comes with OnRefreshBuffSuccessSignal.
        new BuffOffer(Hero, Floor, ConfigManager).RefreshBuff();
        ShowBuffRandomInfo();
    }

    private void SelectBuff(int index)
    {
        // The popup stays for some frames while the battle loads.
        if (currentBuffChosen != null)
            return;
        currentBuffChosen = NewBloodTowerUtils.GetAllCacheBuffSkillsChoose(Hero)[index];
        // The buff goes out before the start signal, so that it is sent ahead of the battle it is
        // meant for.
        AddBuffSignal.Dispatch(new(EnterDungeonFrom.BloodTower, currentBuffChosen));
        StartNewBloodTowerSignal.Dispatch();
    }
}
