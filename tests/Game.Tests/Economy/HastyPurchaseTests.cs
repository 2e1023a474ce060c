/*
 * Buys with Sapphires from eight screens, pressing each button twice, and checks what was spent.
 * The table of screens gives each button a way to open its window, and the theory runs once per
 * entry. Buy resets the hero's Sapphires to a known sum, opens the screen, presses the button and
 * any confirming one, and returns the difference. Each case calls it twice, as the price found in
 * the first round sets the sum for the second.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>A player who presses every button twice, and the answer to its question too.</summary>
public sealed class HastyPurchaseTests : OnlineGame
{
    /// <summary>By the button that buys: what opens its screen, in the lobby or by a signal.</summary>
    private static readonly Dictionary<string, Action> Screens = new()
    {
        ["offer_305/btnBuy"] = () => Open("btnShopResource", "tab_Blood"),
        ["btn_openX10"] = () => Open("btnShopCard"),
        ["GoldenCardTicketView"] = () => Open("btnShopCard"),
        ["BuyStaminaKeyPopup/buy_button"] = () => Latest<ShowBuyStaminaKeyPopupSignal>().Dispatch(),
        ["BuyArenaTagPopup/buy_button"] = () => Latest<ShowBuyArenaTagPopupSignal>().Dispatch(),
        ["BuyBossTicketPopup/buy_button"] = () => Latest<ShowBuyBossModeEntryKeyPopupSignal>().Dispatch(),
        ["BuyBloodTowerTicketPopup/buy_button"] = () => Latest<ShowBuyBloodTowerKeyPopupSignal>().Dispatch(),
        ["btn_right"] = () => Latest<ShowBuySlotInventorySignal>().Dispatch(SlotInventoryType.Equipment, _ => { }),
    };

    /// <summary>
    /// Taken from the keys of Screens, so a new entry there becomes a case by itself.
    /// </summary>
    public static TheoryData<string> Buttons => [.. Screens.Keys];

    private static AbsPopup Top => Shared<PopupManager>().GetLastShowPopup();

    [Theory]
    [MemberData(nameof(Buttons))]
    public void Pressing_twice_buys_once_and_one_Sapphire_less_buys_nothing(string button)
    {
        EnterLobby();
        // The first purchase finds the price: if 5000 falls to 4900, the price is 100 and the next
        // round starts with 99.
        var price = Buy(button, soul: 5000);
        Assert.InRange(price, 1, 500);
        Assert.Equal(0, Buy(button, soul: price - 1));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    private static void Open(params string[] buttons)
    {
        foreach (var button in buttons)
            Interface.Press(Scenes.Find(button)!);
    }

    /// <summary>Hidden screens have parts of the same names.</summary>
    private static SceneObject Find(string path) =>
        path.Split('/').Where(name => name != Top.Owner.Name).Aggregate(Top.Owner, (parent, name) => parent.FindDeepChild(name)!);

    private void EnterLobby()
    {
        StartOnline();
        var hero = BattleLauncher.CreateEquippedHero();
        Lobbies.Advance(hero, 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Lobbies.Enter(hero);
        StepUntilShown<MainScenePopup>();
        Latest<ShowArenaPopupSignal>().Dispatch();
        // Tickets are spent on the server as well as on the hero, so that the windows selling them
        // open with none held.
        foreach (var ticket in new[] { ItemType.BossEntryKey, ItemType.BloodTowerTicket })
            Server.Tickets.Spend(UserId, ticket, 3);
        (hero.newBossModeData.ticket, hero.newBloodTowerData.ticket) = (0, 0);
        Pass(0.5);
    }

    /// <summary>Returns what was spent.</summary>
    private int Buy(string button, int soul)
    {
        Scenes.FindFirst<RewardPopup>()?.Hide();
        Latest<ShowMainScenePopupSignal>().Dispatch();
        Pass(0.5);
        // Emptied first, so that the hero holds exactly the given sum and the return value is the
        // amount spent.
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyShop);
        Hero.AddSoul(soul, AddReason.Developer);
        Screens[button]();
        Pass(0.5);
        // Kept because Top is looked up at each use and may be another window after the press.
        var screen = Top;
        // Find goes down the path part by part: offer_305, then btnBuy inside it. A part that
        // names the top window itself is skipped, because the search already starts there.
        PressTwice(Find(button));
        if (Top != screen && Top is ConfirmPopup or ConfirmConsumeResourcesPopup or BuyArcanaTokenScrollPopup)
            PressTwice(Top.Owner.FindDeepChild("btn_right") ?? Top.Owner.FindDeepChild("btn_sell")!);
        return soul - Hero.GetSoul();
    }

    private void PressTwice(SceneObject button)
    {
        Interface.Press(button);
        // The first press may have destroyed the button. No time passes between the two presses,
        // so the second comes before the game has moved on.
        if (button.IsAlive)
            Interface.Press(button);
        Pass(0.7);
    }
}
