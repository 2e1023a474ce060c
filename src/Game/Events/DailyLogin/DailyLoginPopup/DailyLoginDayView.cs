/*
 * Fills one calendar cell with a day's reward, its caption and its state: today, claimed, both or
 * neither. Show stores the gift and puts off the drawing until the view is registered; ShowGift
 * and ShowState then work from that stored gift. The press handler, attached once in OnCreated,
 * reads it too, so a cell can be shown again with another gift.
 */
namespace Vitrail.Events;

/// <summary>One day of the calendar.</summary>
/// <param name="isBig">The last day of a week.</param>
public sealed class DailyLoginDayView(bool isBig) : View
{
    private const float TodayScale = 1.05f;

    [Child]
    private readonly Label lb_day;

    [Child]
    private readonly Label lb_gift;

    [Child]
    private readonly SceneObject wg_claimed;

    [Child]
    private readonly SceneObject wg_today;

    [Child]
    private readonly SceneObject light;

    [Child]
    private readonly ItemView itemView;

    private DailyLoginGift gift;
    private SceneObject? fxToDay;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowDailyLoginRewardItemSignal ShowDailyLoginRewardItemSignal { get; set; }

    public void Show(DailyLoginGift shown)
    {
        gift = shown;
        // The callback reads the field, so if Show runs twice before registration, both callbacks
        // draw the later gift.
        this.WaitUntilFinshRegister(() =>
        {
            ShowGift();
            ShowState(gift.Day == DailyLoginUtils.Today(Hero), Hero.dailyLoginData2.HasClaimedReward(gift.Day));
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        itemView.Get<PressArea>()!.Clicked += () => ShowDailyLoginRewardItemSignal.Dispatch(new(itemView.Owner, gift));
    }

    private void ShowGift()
    {
        var reward = DailyLoginUtils.RewardOf(gift, Hero, UserData, ConfigManager);
        itemView.Show(reward, Hero.CharacterId(), ConfigManager);
        if (isBig && reward is PetRewardLogic)
            itemView.ShowItemBigDailyLogin(reward, Hero.CharacterId(), ConfigManager, changeBgRarity: true);
        itemView.EnableCollider();
        lb_gift.Text = reward.NameText(Hero.CharacterId(), ConfigManager);
    }

    private void ShowState(bool isToday, bool isClaimed)
    {
        lb_day.Text = isToday
            ? LocalizationText.GetString("TO_DAY")
            : string.Format(LocalizationText.GetString("DAILY_LOGIN_DAY"), gift.Day);
        lb_day.Color = isToday ? Look.Gold : Look.Cream;
        // Set from one, not multiplied onto the present scale, so repeated calls cannot let 1.05
        // pile up.
        Transform.LocalScale = Vector3.One * (isToday ? TodayScale : 1);
        (wg_today.Active, wg_claimed.Active) = (isToday, isClaimed);
        // Made at most once per view, the first time its day is today, and kept for later calls.
        if (isToday)
            fxToDay ??= EffectType.DailyLoginClaim.Instantiate(light, 0, true);
        // Marks a gift still to be taken: after today's claim, wg_today and wg_claimed are both on
        // and the light is off.
        light.Active = isToday && !isClaimed;
    }
}
