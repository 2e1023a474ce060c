/*
 * Shared steps for battle tests that need to reach an end screen and press its controls. Widgets
 * and buttons are found by the name of their owner among the popup's children. Pause, Die and
 * ShowLoss each trigger a popup and then go through AwaitPopup, which steps the battle until that
 * popup is active.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Real battles whose popups are pressed by name.</summary>
public abstract class OutcomeRun : BattleSceneRun
{
    protected static readonly DungeonId FirstNode = new("4_1_Normal");
    protected static readonly DungeonId LaterNode = new("4_2_Normal");

    protected HealthComponent HeroHealth => Battle.Hero.GetComponent<HealthComponent>()!;

    protected static MainCharacterData CreateHeroWithoutAmulet()
    {
        var hero = BattleLauncher.CreateHero();
        hero.pvePresetData.UnequipEquipment(EquipmentType.Amulet);
        return hero;
    }

    protected static bool IsShown(AbsPopup popup, string name) =>
        popup.Owner.GetAllInChildren<Widget>().Any(widget => widget.Owner.Name == name);

    /// <summary>
    /// Fails unless exactly one button carries the name, then raises its click directly instead of
    /// going through pointer input.
    /// </summary>
    protected static void Press(AbsPopup popup, string name)
    {
        var button = Assert.Single(popup.Owner.GetAllInChildren<Button>(), button => button.Owner.Name == name);
        button.Clicked.Raise(button.Owner);
    }

    /// <summary>
    /// Feeds both edges with no step between them.
    /// </summary>
    protected static void Tap(Key key)
    {
        Input.Feed(key, true);
        Input.Feed(key, false);
    }

    protected TPopup AwaitPopup<TPopup>()
        where TPopup : AbsPopup
    {
        Battle.StepUntil(() => Scenes.FindFirst<TPopup>() is { IsActive: true });
        return Scenes.FindFirst<TPopup>()!;
    }

    protected PausePopup Pause()
    {
        BattleUIView.Instance!.ShowDungeonPausePopup();
        return AwaitPopup<PausePopup>();
    }

    protected DungeonLosePopup Die()
    {
        Battle.Kill(Battle.Hero);
        return AwaitPopup<DungeonLosePopup>();
    }

    /// <summary>Opens the loss popup whatever the mode's own loss command does.</summary>
    protected DungeonLosePopup ShowLoss(bool resurrectable = false)
    {
        ShowPopupUtils.GetPopup<DungeonLosePopup>(AssetPaths.DUNGEON_LOSE_POPUP, CameraGroup.UI_2, popup => popup.Show(resurrectable));
        return AwaitPopup<DungeonLosePopup>();
    }

    /// <summary>
    /// Call it before the driver has been replaced: the current one is captured on entry, and the
    /// wait ends only once another is in place and running.
    /// </summary>
    protected void AwaitRestart()
    {
        var old = Battle.Driver;
        Battle.StepUntil(() => Logic.instance != old && Battle.IsRunning);
    }
}
