/*
 * Gives the festival tests a lobby, a way to open the festival's popup and a way to press its
 * buttons. EnterLobby also starts collecting toasts, so tests that read Toasts begin with it. The
 * properties look everything up on each read and therefore follow the clock, a reloaded hero and a
 * closed popup.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The lobby with the running festival.</summary>
public abstract class FestivalGame : OnlineGame
{
    protected static string Id => Server.Family<Festival>().EventIdOf(UserId);
    protected static RecurringEventProgressLocal Store => Hero.GetRecurringEventLocalData();
    protected static EventProgressData Local => Store.listEventProgressData[Id];
    protected static RecurringEventPopup? Popup => Scenes.FindFirst<RecurringEventPopup>();

    protected void EnterLobby()
    {
        StartOnline();
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        Latest<ShowTooltipPopupSignal>().AddListener(toast => Toasts.Add(toast.text));
    }

    /// <summary>
    /// A reply that comes after the wait was given up goes to onLate; unless a test expects that,
    /// it fails.
    /// </summary>
    protected void Open(Action<ShowRecurringEventPopupParameter>? onLate = null)
    {
        Latest<ShowRecurringPopupSignal>().Dispatch(new() { eventId = Id }, onLate ?? (_ => Assert.Fail("The reply came late")));
        Pass(0.5);
    }

    /// <summary>Presses the first such button that is shown, and closes the rewards.</summary>
    protected void Claim(Component view, string button)
    {
        Pass(0.3);
        var target = view.Owner.GetAllInChildren<Button>().First(each => each.Owner.Name == button).Owner;
        // Press must report the very object that was aimed at.
        Assert.Equal(target, Interface.Press(target));
        Pass(0.3);
        // Closing one reward can bring up the next, so this goes on until none is left.
        while (Scenes.FindFirst<RewardPopup>() is { } reward)
        {
            reward.ExecuteBack();
            Pass(0.3);
        }
    }
}
