namespace Vitrail.Modes;

/// <summary>Sells levels of a pass for Soul and shows what they would pay.</summary>
public abstract class AbsBuyPassLevelPopup : AbsPopup
{
    [Child]
    protected readonly CurrencyModifierContainer slider;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly Label lbDecs;

    [Child]
    private readonly ButtonWithPrice2 btnBuyPrice;

    [Child]
    private readonly Button btnCancel;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected override bool EnableBack => true;
    protected abstract int PricePerLevel { get; }

    /// <summary>Takes the number of levels as "{0}".</summary>
    protected abstract string Description { get; }

    /// <summary>The rewards of the next levels on the unlocked tracks.</summary>
    protected abstract List<AbsRewardLogic> GetAllRewardCanClaim(int levels);

    protected abstract void BuyWithPrice(int levels);

    /// <summary>A new day credits finished quests, which can raise the level that the offer started from.</summary>
    public override void OnNewDay() => Hide();

    protected override void OnCreated()
    {
        base.OnCreated();
        slider.ListenerOnChangeValue(ChangeValue);
        BindCloseButton(btnClose);
        BindCloseButton(btnCancel);
        btnBuyPrice.Button.Clicked += () => BuyWithPrice(slider.CurrentValue);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        slider.EnterFocus();
    }

    private void ChangeValue(int levels)
    {
        itemViews.ShowRewards(RewardUtils.StackThenSoft(GetAllRewardCanClaim(levels)), Hero, ConfigManager);
        lbDecs.Text = string.Format(Description, Markup.Colored($"{levels}", Look.Gold));
        btnBuyPrice.ShowSoulPrice(levels * PricePerLevel);
    }
}
