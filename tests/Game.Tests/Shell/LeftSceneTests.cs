/*
 * Leaves the lobby for the title while screens or server requests are still open, and checks that
 * none of them appears there. One test covers each lobby screen with the settings, lets a day pass
 * and loads user data; the other delays or silences the requests of the battle pass. Enter brings
 * the player into the lobby before each round.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class LeftSceneTests : SavedGameRun
{
    /// <summary>A day that begins below the settings lets the covered screen ask the server once they close.</summary>
    [Fact]
    public void No_screen_of_the_lobby_follows_the_player_to_the_title()
    {
        (string Name, Action Open)[] screens =
        [
            (
                nameof(RecurringEventPopup),
                () =>
                    Get<ShowRecurringPopupSignal>()
                        .Dispatch(new() { eventId = LocalFunctions.Current.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero)) }, _ => { })
            ),
            (nameof(Event7DayPopup), () => Get<ShowEvent7DayPopupSignal>().Dispatch(new(), _ => { })),
            (nameof(NewBossModeTrialPopup), () => Get<ShowNewBossModeTrialPopupSignal>().Dispatch(new())),
            (nameof(NewBloodTowerPopup), () => Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY)),
        ];
        Enter();
        // Gives the hero progress in the seven-day event before its popup is opened; the steps
        // after it let the request complete.
        ServerRequest.Background.Send(
            Event7DayAPI.InitProgress(Hero, Event7DayUtils.InitQuestFromConfig(Tables), Event7DayUtils.InitTreasureFromConfig(Tables))
        );
        Step(0.3);
        foreach (var (name, open) in screens)
        {
            open();
            Step(0.5);
            Assert.Equal(name, Shared<PopupManager>().FindScreen()?.GetType().Name);
            Get<ShowSettingPopupSignal>().Dispatch(SettingPopupTabType.Account);
            Step(0.3);
            // The day changes while the settings still cover the screen, so the screen's reaction
            // to it is pending when the title loads.
            PassHours(24);
            Step(1.2);
            Get<LoadUserDataSuccessSignal>().Dispatch(Json.Copy(Player));
            Step(1);
            Assert.Equal(nameof(SceneName.Title), Scenes.ActiveName);
            Assert.DoesNotContain(Scenes.FindAll<AbsPopup>(), popup => popup.Owner.ActiveInScene && popup.GetType().Name == name);
            Enter();
        }
    }

    [Fact]
    public void A_pass_that_opens_or_fails_too_late_leaves_the_title_alone()
    {
        const string join = "battlePass-joinSeason";
        Action[] faults =
        [
            () => LocalFunctions.Current.Faults.Delay(join, 3),
            () => LocalFunctions.Current.Faults.Silence(join),
            () => LocalFunctions.Current.Faults.Silence("battlePass-getVersion"),
        ];
        foreach (var set in faults)
        {
            Enter();
            set();
            Get<ShowBattlePassPopupSignal>().Dispatch();
            // Much shorter than the delay of 3, so the title loads while the request is still
            // under way.
            Step(0.2);
            Scenes.Load(nameof(SceneName.Title)).Done();
            // Lasts one second longer than the timeout, so late answers and timeouts both fall due
            // in the title.
            Step(WaitResponseManager.TIMEOUT + 1);
            // The or belongs to the type pattern, so the popup must be active for each of the
            // three types.
            Assert.DoesNotContain(
                Scenes.FindAll<AbsPopup>(),
                popup => popup.Owner.ActiveInScene && popup is MainScenePopup or PanelBattlePassPopup or BattlePassPopup
            );
        }
    }
}
