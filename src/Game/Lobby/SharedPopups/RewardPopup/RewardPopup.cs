namespace Vitrail.Lobby;

/// <summary>Celebrates one reward: behind it, a window lights up in the colour of its rarity.</summary>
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
    private readonly SceneObject rose;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Label lb_story;

    private readonly Queue<Action> waiting = [];
    private ShowRewardPopupParameter shown;
    private SceneObject? fx;

    /// <summary>The player closes it.</summary>
    public event Action? ClickHide;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    /// <summary>Runs the action when the reward on display and the rest of its series have been seen.</summary>
    public void WhenClosed(Action action) => waiting.Enqueue(action);

    public override void Hide()
    {
        ClickHide?.Invoke();
        base.Hide();
        shown.OnHide();
        while (!IsActive && waiting.TryDequeue(out var next))
            next();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn);
        BindCloseButton(btn_anywhere);
        fx = EffectType.DailyLoginClaim.Instantiate(wgItem, 0, true);
        if (fx != null)
            fx.Transform.LocalScale *= LightScale;
    }

    protected override void OnShowPopup(ShowRewardPopupParameter parameter)
    {
        shown = parameter;
        var (reward, hero) = (parameter.AbsRewardLogic, MainCharacterData.CharacterId());
        mask.Active = parameter.EnableMask;
        itemView.Show(reward, hero, ConfigManager);
        itemView.CountUp(reward, CountSeconds, OpenSeconds / 2);
        lb_desc.Text = reward.DescriptionNotify(hero, ConfigManager);
        lb_story.Text = reward.Desc(hero, ConfigManager);
        Open(reward.Rarity());
        Focus.Enter(btn.Owner);
    }

    private void Open(Rarity rarity)
    {
        Kit.TintRose(rose, Look.Rarity((int)rarity));
        itemView.Transform.LocalScale = Vector3.Zero;
        TweenScale.Begin(itemView.Owner, OpenSeconds, Vector3.One).Easing = Easing.EaseOutBack;
        fx.PlayFx();
        SoundManager.instance.PlaySfx(rarity >= Rarity.Legendary ? Sfx.CardShopRevealRareCard : Sfx.CardShopRevealCard);
    }
}
