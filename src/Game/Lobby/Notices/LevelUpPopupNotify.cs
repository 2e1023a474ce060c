/*
 * Announces a level-up kept in the hero's levelUpCacheData. PopupNotifyManager tests IsNotify,
 * then calls Process, which reads both levels, and only then OnShow, which clears the cache so
 * that the same level-up isn't announced again.
 */
namespace Vitrail.Lobby;

public sealed class LevelUpPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.DungeonWin, UIContext.Main, UIContext.WorldMap];

    public override bool IsNotify(GameContext context, UIContext screen) => Pending(context).IsLevelUp;

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        // Must be read before OnShow clears the cache.
        var levelUp = Pending(context);
        context.InjectionBinder.GetInstance<ShowLevelUpPopupSignal>().Dispatch(new(levelUp.LvBefore, levelUp.LvAfter, onContinue));
    }

    public override void OnShow(GameContext context) => Pending(context).Clear();

    private static LevelUpCacheData Pending(GameContext context) =>
        context.InjectionBinder.GetInstance<MainCharacterData>().levelUpCacheData;
}
