namespace Vitrail.Lobby;

/// <summary>Due when a win has opened the first node of the first map, which only happens on a new difficulty.</summary>
public sealed class UnlockNewDifficultyPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.DungeonWin, UIContext.Main, UIContext.WorldMap];

    public override bool IsNotify(GameContext context, UIContext screen) =>
        Hero(context).newDungeonUnlocked is { MapId: WorldMapUtils.MAP_START, NodeId: 1 };

    public override void Process(GameContext context, Action onContinue, Action onBreak) =>
        context
            .InjectionBinder.GetInstance<ShowUnlockNewDifficultyPopupSignal>()
            .Dispatch(new(Hero(context).newDungeonUnlocked!, onContinue));

    public override void OnShow(GameContext context) => Hero(context).newDungeonUnlocked = null;

    private static MainCharacterData Hero(GameContext context) => context.InjectionBinder.GetInstance<MainCharacterData>();
}
