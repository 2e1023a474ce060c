namespace Vitrail.Lobby;

/// <summary>Due when a win has opened the first node of the first map, which only happens on a new difficulty.</summary>
public sealed class UnlockNewDifficultyPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.DungeonWin, UIContext.Main, UIContext.WorldMap];

    public override bool IsNotify(GameContext context, UIContext screen) =>
        Data(context).NewDungeonUnlocked is { MapId: WorldMapUtils.MAP_START, NodeId: 1 };

    public override void Process(GameContext context, Action onContinue, Action onBreak) =>
        context
            .InjectionBinder.GetInstance<ShowUnlockNewDifficultyPopupSignal>()
            .Dispatch(new(Data(context).NewDungeonUnlocked!, onContinue));

    public override void OnShow(GameContext context)
    {
        Data(context).NewDungeonUnlocked = null;
        context.InjectionBinder.GetInstance<MainCharacterData>().featureUnlockedData.UnlockFeature(FeatureName.HardHellMode);
    }

    private static GlobalData Data(GameContext context) => context.InjectionBinder.GetInstance<GlobalData>();
}
