/*
 * Shows a purchase question with its price and items, and runs one of two callbacks after closing.
 * OnCreated does the setup that is needed once, while OnShowPopup sets texts, icons and click
 * handlers from the parameter at each showing. Both buttons end in Answer.
 */
namespace Vitrail.Lobby;

/// <summary>Asks before a purchase and shows what it is about. The back key closes it without an answer.</summary>
public sealed class ConfirmConsumeResourcesPopup : AbsPopup<ShowConfirmConsumeResourcesPopupParameter>
{
    /// <summary>
    /// The template builds this many item views, so it limits how many rewards can be seen.
    /// </summary>
    public const int MaxItems = 5;

    [Child]
    private readonly Label lb_content;

    [Child]
    private readonly Label lb_left;

    [Child]
    private readonly Label lb_right;

    [Child]
    private readonly Label lb_price;

    [Child]
    private readonly Sprite sp_price;

    [Child]
    private readonly Button btn_left;

    [Child]
    private readonly Button btn_right;

    [Child]
    private readonly List<ItemView> itemViews;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_left.Owner.Add(new CustomSound { sfx = Sfx.BtnCancel });
    }

    protected override void OnShowPopup(ShowConfirmConsumeResourcesPopupParameter parameter)
    {
        (lb_content.Text, lb_left.Text, lb_right.Text) = (parameter.Content, parameter.LbLeft, parameter.LbRight);
        lb_price.Text = parameter.Price.Amount.ToNumberQuantityFormat();
        sp_price.SpriteName = parameter.Price.Currency == ResourcesType.Blood ? "ruby-dust" : "sapphire";
        itemViews.ShowRewards(parameter.RewardLogics, parameter.CharacterId, ConfigManager);
        // Zip pairs by position and stops at the shorter list, so spare views get no click info.
        foreach (var (view, reward) in itemViews.Zip(parameter.RewardLogics))
            view.UpdateClickInfo(reward, Hero, ConfigManager);
        // The handlers capture this showing's parameter, so they have to be set again each time.
        btn_left.Clicked.Set(() => Answer(parameter.OnClickLeft));
        btn_right.Clicked.Set(() => Answer(parameter.OnClickRight));
        // The focus starts on the left button, away from the one that takes the price.
        Focus.Enter(btn_left.Owner);
    }

    private void Answer(Action? action)
    {
        // Hiding comes first, so the callback runs after the popup has been told to close. A null
        // callback leaves it at closing.
        Hide();
        action?.Invoke();
    }
}
