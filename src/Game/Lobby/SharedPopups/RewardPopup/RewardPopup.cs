namespace Vitrail.Lobby;

/// <summary>
/// Celebrates what the player has received. A single thing comes in a window that lights up in the colour of its rarity, several come
/// on one card.
/// </summary>
[StaysOverScreens]
public sealed class RewardPopup : AbsPopup<ShowRewardPopupParameter>
{
    private const float OpenSeconds = 0.45f,
        CountSeconds = 0.7f;

    /// <summary>The rays reach out of the window.</summary>
    private const float LightScale = 2.4f;

    [Child]
    private readonly Button btn;

    [Child]
    private readonly Button btn_anywhere;

    [Child]
    private readonly SceneObject mask;

    [Child]
    private readonly SceneObject wgItem;

    [Child]
    private readonly SceneObject window;

    [Child]
    private readonly SceneObject rose;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly SceneObject card;

    [Child]
    private readonly ReceivedList received;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Label lb_story;

    private ShowRewardPopupParameter shown;
    private double openedAt;
    private SceneObject? fx;

    /// <summary>The player closes it.</summary>
    public event Action? ClickHide;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => shown.OnHide;

    /// <summary>Adds what is paid while the window is open: by the same press, or by a late reply.</summary>
    public void Join(List<AbsRewardLogic> rewards, Action onHide)
    {
        var first = shown;
        ShowPopup(new ShowRewardPopupParameter([.. first.Rewards, .. rewards], first.OnHide + onHide) { EnableMask = first.EnableMask });
    }

    public override void Hide()
    {
        ClickHide?.Invoke();
        base.Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn);
        btn_anywhere.IsSilent = true;
        // The card and its list lie over "btn_anywhere".
        PressArea[] anywhere = [btn_anywhere.Get<PressArea>()!, .. card.GetAllInChildren<PressArea>(includeInactive: true)];
        foreach (var area in anywhere)
            area.Clicked.Add(
                (SceneObject clicked) =>
                {
                    // The second half of a double click belongs to the button that has paid.
                    if (Clock.RealTime - openedAt > OpenSeconds)
                        Hide(clicked);
                }
            );
        fx = EffectType.DailyLoginClaim.Instantiate(wgItem, 0, true);
        if (fx != null)
            fx.Transform.LocalScale *= LightScale;
    }

    protected override void OnShowPopup(ShowRewardPopupParameter parameter)
    {
        (shown, openedAt) = (parameter, Clock.RealTime);
        mask.Active = parameter.EnableMask;
        var rewards = RewardUtils.StackThenSoft(parameter.Rewards);
        var isSingle = rewards.Count == 1;
        (window.Active, card.Active) = (isSingle, !isSingle);
        if (isSingle)
            ShowInWindow(rewards[0]);
        else
            ShowOnCard(rewards);
        fx.PlayFx();
        var isRare = rewards.Exists(reward => reward.Rarity() >= Rarity.Legendary);
        SoundManager.instance.PlaySfx(isRare ? Sfx.CardShopRevealRareCard : Sfx.CardShopRevealCard);
        Focus.Enter(btn.Owner);
    }

    private void ShowInWindow(AbsRewardLogic reward)
    {
        var hero = MainCharacterData.CharacterId();
        itemView.Show(reward, hero, ConfigManager);
        itemView.CountUp(reward, CountSeconds, OpenSeconds / 2);
        lb_desc.Text = reward.DescriptionNotify(hero, ConfigManager);
        lb_story.Text = reward.Desc(hero, ConfigManager);
        Kit.TintRose(rose, Look.Rarity((int)reward.Rarity()));
        itemView.Transform.LocalScale = Vector3.Zero;
        TweenScale.Begin(itemView.Owner, OpenSeconds, Vector3.One).Easing = Easing.EaseOutBack;
    }

    private void ShowOnCard(List<AbsRewardLogic> rewards)
    {
        received.Show(rewards, MainCharacterData.CharacterId(), ConfigManager);
        lb_desc.Text = lb_story.Text = "";
    }
}
