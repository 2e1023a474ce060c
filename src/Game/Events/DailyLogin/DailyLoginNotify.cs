/*
 * Decides whether the lobby should offer the gift calendar, and opens it. IsNotify checks the
 * conditions, and Process either opens the popup or lets the lobby go on.
 */
namespace Vitrail.Events;

/// <summary>Opens the calendar of gifts in the lobby, once a day.</summary>
public sealed class DailyLoginNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen)
    {
        var (hero, config) = (
            context.InjectionBinder.GetInstance<MainCharacterData>(),
            context.InjectionBinder.GetInstance<ConfigManager>()
        );
        // The stored flag is only read here, never set. The last condition holds for heroes other
        // than Davoziv at once, and for him after a first try at node 4 of the starting map on
        // Normal.
        return !PlayerPrefsX.GetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN)
            && FeatureUtils.IsUnlockFeature(FeatureName.DailyLogin, hero, config)
            && !DailyLoginUtils.HasReachEndOfDailyLogin(hero, config)
            && IsSatisfyDungeonRequired(hero);
    }

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        // The popup receives onContinue to carry on with. Offline it isn't opened, so onContinue
        // is called here, or the lobby would be left waiting.
        if (Utils.HasConnection())
            context.InjectionBinder.GetInstance<ShowDailyLoginPopupSignal>().Dispatch(new(onContinue));
        else
            onContinue();
    }

    /// <summary>The first hero's opening tutorials must not be interrupted.</summary>
    private static bool IsSatisfyDungeonRequired(MainCharacterData hero) =>
        hero.groupId.ToCharacter() != Character.Davoziv
        || hero.worldMapData.GetNodeProgress(new(WorldMapUtils.MAP_START, 4, Difficulty.Normal)).nodeCombatLogInfo.tryCount > 0;
}
