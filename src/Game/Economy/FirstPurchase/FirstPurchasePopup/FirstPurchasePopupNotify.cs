/*
 * Collects the bundles due in all Categories, picks the one whose group has the highest priority
 * and opens its category through TryShow. If nothing is shown, onContinue runs at once; otherwise
 * it is handed over to run when the popup closes. Subclasses can replace the categories and the
 * popup. When TryShow returns false nothing is marked, so the offer stays due for a later attempt.
 */
namespace Vitrail.Economy;

/// <summary>Opens the category of the most important new offer, one a day. Each group is opened this way only once for a hero.</summary>
public class FirstPurchasePopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    protected virtual PackCategory[] Categories =>
        [PackCategory.Arcana, PackCategory.Blood, PackCategory.Essence, PackCategory.Aeon, PackCategory.Equipment, PackCategory.Started];

    public override bool IsNotify(GameContext context, UIContext screen) => !PlayerPrefsX.GetBool(PlayerPrefsX.HAS_SHOW_OFFER);

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        var binder = context.InjectionBinder;
        var (hero, configManager) = (binder.GetInstance<MainCharacterData>(), binder.GetInstance<ConfigManager>());
        // On equal priority the earlier category in Categories wins, as MaxBy keeps the first
        // maximum. It returns null when nothing is due.
        var best = Categories.SelectMany(Due).MaxBy(bundle => GroupOf(bundle).Priority);
        if (best == null || !TryShow(binder, best, GroupOf(best).PackCategory, onContinue))
        {
            onContinue();
            return;
        }

        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_OFFER, true);
        // Due returns a finished list, so marking a group as shown does not drop its remaining
        // bundles from this loop. Each of them also gets a stamina mark, from which
        // ConsumeStaminaAfterOfferPack counts.
        foreach (var bundle in Due(GroupOf(best).PackCategory))
        {
            PackUtils.TriggerShowGroupInfo(GroupOf(bundle), hero);
            PackUtils.TriggerStaminaWhenOfferPack(bundle, hero);
        }
        binder.GetInstance<SaveAndLoadController>().Save();

        List<BundleProductInfo> Due(PackCategory category) => PackUtils.GetAllBundleSatisfyShow(category, hero, configManager);
        BundleGroupInfo GroupOf(BundleProductInfo bundle) => PackUtils.GroupOf(bundle, configManager);
    }

    /// <param name="bundle">The first one on offer in the group of the highest priority.</param>
    protected virtual bool TryShow(InjectionBinder binder, BundleProductInfo bundle, PackCategory category, Action onContinue)
    {
        // No BundleId is passed, so Revere makes the popup start at the last bundle of the
        // category.
        binder
            .GetInstance<ShowFirstPurchasePopupSignal>()
            .Dispatch(new(category, ShowFirstPurchaseParameter.Source.MainScene) { Revere = true, OnClose = onContinue });
        return true;
    }
}
