namespace Vitrail.Online;

/// <summary>The backend's authentication. A task is cancelled when the player cancels, and fails on any refusal.</summary>
public interface IAccountService
{
    /// <summary>Null while signed out. A sign-in lasts across runs.</summary>
    AccountUser? CurrentUser { get; }

    event Action? UserChanged;

    /// <summary>Asks an identity provider who the player is.</summary>
    Task<Credential> RequestCredential(string providerId);

    Task<AccountUser> SignIn(Credential credential);

    /// <summary>Adds a provider to the current user.</summary>
    Task<AccountUser> Link(Credential credential);

    void SignOut();
}

/// <param name="ProviderIds">In the order in which they were linked.</param>
public sealed record AccountUser(string UserId, string DisplayName, string[] ProviderIds);

/// <summary>What an identity provider vouches for.</summary>
public sealed record Credential(string ProviderId, string Token)
{
    public const string Google = "google",
        PlayGames = "playgames",
        GameCenter = "gamecenter",
        Apple = "apple",
        Facebook = "facebook",
        Password = "password",
        Anonymous = "anonymous";

    /// <summary>Leaves out the token, which must never reach the log.</summary>
    public override string ToString() => ProviderId;
}
