/*
 * Drives signing in and linking through the title's panel, the login signal and the stored
 * preferences, over a local account service. Successful links are read back from the
 * LINKED_LOGIN_METHODS preference and from the login data of the hero, failures from the toast and
 * the callback. Several tests run a table of cases in one game, so a case must leave the account
 * unlinked or overwrite what the one before has stored.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class LoginTests : AccountGame
{
    private static string Linked => PlayerPrefsX.GetString(PlayerPrefsX.LINKED_LOGIN_METHODS);

    /// <summary>
    /// The same button links PlayGames at the first press and Facebook at the second. The record
    /// joins them with ###, and a second start at the title must find both the record and the user
    /// id unchanged.
    /// </summary>
    [Fact]
    public void Providers_link_to_one_account_that_outlasts_the_run()
    {
        StartAtTitle();
        OpenPanel();
        Use("btn_save");
        Assert.True(Shows("Sign in to save"));
        Use("btn_link");
        var userId = StaticDataRunTime.GetUserId();
        Assert.Equal(("PlayGames", true, false), (Linked, IsShown("btn_signOut"), IsShown("SimpleMessagePopup")));
        Use("btn_link");
        Assert.True(Shows("Your account is linked"));
        Assert.Equal(2, Shared<MainCharacterData>().loginAccountData.GetCount(LoginAccountData.KEY_LOGIN_DATA));

        StartAtTitle();
        OpenPanel();
        Assert.Equal(("PlayGames###Facebook", userId), (Linked, StaticDataRunTime.GetUserId()));
        Use("btn_copy");
        // The copied text is JSON with the user id at c[0].f. The id may reach the clipboard but
        // no log line.
        Assert.Equal(userId, $"{Json.Parse(Application.Clipboard)!["c"]![0]!["f"]}");
        Assert.DoesNotContain(Lines, line => line.Contains(userId));
    }

    /// <summary>
    /// A refusal by the provider gives that provider's own code, while a refusal by the account
    /// service behind it gives UNKNOWN_FA. A service that stays silent ends in a timeout. The row
    /// that resets PlayGamesService stands last because nothing sets the service up again.
    /// </summary>
    [Fact]
    public void A_failed_sign_in_answers_once_with_a_toast_and_links_nothing()
    {
        StartAtTitle();
        (LoginMethod, Action, ErrorCode)[] cases =
        [
            (LoginMethod.PlayGames, () => Faults.Refuse(LocalAccount.ProviderFaultName, ErrorCode.EXPIRED), ErrorCode.UNKNOWN_G),
            (LoginMethod.Facebook, () => Faults.Refuse(LocalAccount.ProviderFaultName, ErrorCode.EXPIRED), ErrorCode.UNKNOWN_F),
            (
                LoginMethod.GameCenter,
                () => Faults.Refuse(LocalAccount.ProviderFaultName, ErrorCode.EXPIRED),
                ErrorCode.GAME_CENTER_AUTHENTICATION_FAILED
            ),
            (LoginMethod.Google, () => Faults.Refuse(LocalAccount.FaultName, ErrorCode.EXPIRED), ErrorCode.UNKNOWN_FA),
            (LoginMethod.PlayGames, () => Faults.Silence(LocalAccount.FaultName), ErrorCode.TIMEOUT_G),
            (LoginMethod.PlayGames, () => Shared<PlayGamesService>().InitForEditor(), ErrorCode.SERVICE_NOT_INITIALIZED_G),
        ];
        foreach (var (method, fault, code) in cases)
        {
            // A list, not a single variable, so that a second answer to the same request would be
            // noticed.
            List<string> answers = [];
            fault();
            Latest<LoginToCloudSignal>().Dispatch(answers.Add, method);
            Settle();
            Assert.Equal([""], answers);
            Assert.True(Shows(code.ToLocalize()), $"{code}");
            Assert.False(LoginUtils.IsLinked() || StaticDataRunTime.HasUserId());
        }
    }

    /// <summary>
    /// A legacy entry takes precedence over the stored list: Facebook replaces PlayGames, and a
    /// junk one leaves nothing linked. The list is read from the left and stops at the first name
    /// it can't read, so Apple###junk###PlayGames gives Apple alone.
    /// </summary>
    [Fact]
    public void The_record_of_linked_methods_is_migrated_and_read_up_to_its_first_bad_entry()
    {
        StartAtTitle();
        (string Legacy, string Stored, LoginMethod[] Expected)[] cases =
        [
            ("Facebook", "PlayGames", [LoginMethod.Facebook]),
            ("", "Apple###junk###PlayGames", [LoginMethod.Apple]),
            ("junk", "PlayGames", []),
            ("", LoginUtils.ConvertProviderToLoginMethodString([Credential.Google]), []),
        ];
        foreach (var (legacy, stored, expected) in cases)
        {
            PlayerPrefsX.SetString(PlayerPrefsX.LAST_LOGIN_METHOD, legacy);
            PlayerPrefsX.SetString(PlayerPrefsX.LINKED_LOGIN_METHODS, stored);
            // Nothing is restarted between writing the preferences and this check, so the
            // migration has to show in the reading itself.
            Assert.Equal(expected, LoginUtils.AllLoginMethods.Where(LoginUtils.IsLinked));
        }
    }

    [Fact]
    public void The_reward_for_linking_is_paid_once_and_only_when_linked()
    {
        StartAtTitle();
        EnterGame("btn_newGame");
        // Taken after the new game has been entered, so the amounts compared are those of the hero
        // who is played.
        var hero = Shared<MainCharacterData>();
        var before = (Blood: hero.GetBlood(), Soul: hero.GetSoul());
        var closed = 0;
        Assert.False(OpenSuggestion());
        Use("btn_link", "btnClaim");
        Assert.Equal((before.Blood + 40000, before.Soul + 500, 1), (hero.GetBlood(), hero.GetSoul(), closed));
        Assert.False(OpenSuggestion());

        // Reports whether the reward can be claimed: not before linking, and not again after it
        // was paid. The shared counter rises when a popup calls back.
        bool OpenSuggestion()
        {
            Latest<ShowSuggestFirstLoginPopupSignal>().Dispatch(new(() => closed++));
            Settle();
            return Scenes.Find("btnClaim")!.Get<Button>()!.CanBePressed;
        }
    }
}
