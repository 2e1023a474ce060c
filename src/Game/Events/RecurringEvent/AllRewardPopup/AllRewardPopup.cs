namespace Vitrail.Events;

/// <summary>Lists everything that one grant brought.</summary>
[StaysOverScreens]
public sealed class AllRewardPopup : AbsPopup<RecurringEventAllRerwardParameter>
{
    internal const int MAX_ITEM_VIEW = 15;

    /// <summary>Seconds from one thing to the next.</summary>
    private const float Pace = 0.06f,
        GrowSeconds = 0.3f,
        CountSeconds = 0.5f;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Button btnCancel;

    [Child]
    private readonly List<ItemView> listItemView;

    private bool haveUniqueItem;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowHighlightUniqueItemPopupSignal ShowHighlightUniqueItemPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => ((RecurringEventAllRerwardParameter)parameter!).OnClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnCancel);
        btnCancel.Clicked += () =>
        {
            if (haveUniqueItem)
                ShowHighlightUniqueItemPopupSignal.Dispatch();
        };
    }

    protected override void OnShowPopup(RecurringEventAllRerwardParameter parameter)
    {
        lb_title.Text = LocalizationText.GetString(parameter.TitleKey);
        haveUniqueItem = parameter.listReward.Take(MAX_ITEM_VIEW).Any(reward => reward is CharacterRewardLogic);
        for (var i = 0; i < listItemView.Count; i++)
        {
            listItemView[i].Hide();
            if (i < parameter.listReward.Count)
                Appear(listItemView[i], parameter.listReward[i], i * Pace);
        }
        SoundManager.instance.PlaySfx(Sfx.CardShopRevealCard);
    }

    private void Appear(ItemView view, AbsRewardLogic reward, float delay)
    {
        view.Show(reward, MainCharacterData.CharacterId(), ConfigManager);
        view.CountUp(reward, CountSeconds, delay);
        view.Transform.LocalScale = Vector3.Zero;
        var growth = TweenScale.Begin(view.Owner, GrowSeconds, Vector3.One);
        (growth.Delay, growth.Easing) = (delay, Easing.EaseOutBack);
    }
}
