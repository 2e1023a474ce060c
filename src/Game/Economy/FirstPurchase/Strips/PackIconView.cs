/*
 * Shows the way to one category's offers while at least one of their groups has an Off condition.
 * Refresh, called by PackContainer, decides whether the button is visible, takes its icon from the
 * first active bundle and sets the countdown. A click asks for the first-purchase popup of the
 * category, with the main scene as source.
 */
namespace Vitrail.Economy;

/// <summary>The lobby's button to the offers of one category.</summary>
public sealed class PackIconView(PackCategory category) : View
{
    /// <summary>Offers that run longer, 11 days or more, show no countdown.</summary>
    private const int MaxCountdownMinutes = 15839;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Countdown containerTimer;

    [Inject]
    private ShowFirstPurchasePopupSignal ShowFirstPurchasePopupSignal { get; set; }

    public static SceneObject Build(PackCategory category) =>
        Kit.FeatureButton($"btnPack{category}", "PACK_SPECIAL_OFFER", "gift").With(Timer()).With(new PackIconView(category)).Hidden();

    /// <summary>Returns whether it is shown: only offers that can end have an icon.</summary>
    public bool Refresh(MainCharacterData hero, ConfigManager configManager)
    {
        var table = configManager.GetConfig<PackConfig>();
        var bundles = PackUtils.GetAllBundleSatisfyActive(category, hero, configManager);
        var groups = table.GetBundleGroupBy(bundles);
        // Exists is false for an empty list, so a category without groups is hidden before
        // bundles[0] is read.
        Owner.Active = groups.Exists(group => PackUtils.MergeCondition(group, BundleCondition.Condition.Off, table).Count > 0);
        if (!Owner.Active)
            return false;

        sp_icon.Show(AtlasNames.COSTUME_ICON, bundles[0].ButtonIconName);
        // One long limit is enough to hide the countdown of the whole category: 11 days are 11 *
        // 1440 = 15840 minutes, just above the constant. A value that is not a whole number is
        // passed over.
        var isLong = groups
            .SelectMany(group => PackTimers.Limits(group, PackConditionCategory.Cooldown, table))
            .Any(limit => int.TryParse(limit.Values[0], out var minutes) && minutes > MaxCountdownMinutes);
        // Max passes over nulls, so the countdown follows the group that ends last: 600 and 1800
        // seconds give 1800. It is null if no group has a cooldown.
        ShowTime(isLong ? null : groups.Max(group => PackTimers.CooldownLeft(group, hero, table)));
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += () => ShowFirstPurchasePopupSignal.Dispatch(new(category, ShowFirstPurchaseParameter.Source.MainScene));
    }

    /// <summary>On a plate, because the lobby's window lies behind it.</summary>
    private static SceneObject Timer() =>
        Kit.Countdown("containerTimer")
            .Padding(12, 3)
            .With(new SceneObject("plate", new Shape { Form = new PlateForm(Look.Plate), Depth = -1 }).Fill());

    private void ShowTime(int? seconds)
    {
        containerTimer.Owner.Active = seconds != null;
        // At zero the whole button goes, not just the timer.
        if (seconds != null)
            containerTimer.Start(seconds.Value, () => Owner.Active = false);
    }
}
