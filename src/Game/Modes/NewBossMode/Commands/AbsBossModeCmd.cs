namespace Vitrail.Modes;

/// <summary>A command that changes the hero's record of the boss trial.</summary>
public abstract class AbsBossModeCmd : HeroCmd
{
    [Inject]
    protected SaveAndLoadController SaveAndLoadController { get; private set; }

    protected BossModeData Trial => Hero.newBossModeData;

    /// <summary>The record of the level that was entered last; null in a battle that a developer screen started.</summary>
    protected BossModeData.Progress? Entered => Trial.GetProgress(Trial.lastLevelEnter, Trial.lastDifficultyEnter);

    protected void Toast(string text) => InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(text));

    protected static int RevivalsIn(DungeonLogicBehaviour battle) => battle.LiveHero?.GetComponent<CachingComponent>()?.NumResurrected ?? 0;
}
