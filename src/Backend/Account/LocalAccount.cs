/*
 * Keeps the account as one record in account.json. SignIn and Link both end in Add, run under
 * Faults so that tests can delay or refuse it. Add and SignOut save through Write, and CurrentUser
 * is derived from Stored, which is read from the disk at first use.
 */
using System.Text.Json;

namespace Vitrail.Backend;

/// <summary>
/// The machine's one account, created at the first sign-in. Any provider links at once and nothing secret is asked. Every
/// change is on the disk before its reply.
/// </summary>
public sealed class LocalAccount : IAccountService
{
    /// <summary>The names under which <see cref="Faults"/> acts on sign-ins and links, and on providers.</summary>
    public const string FaultName = "account",
        ProviderFaultName = "provider";

    public event Action? UserChanged;

    public AccountUser? CurrentUser => Stored.isSignedIn ? new(Stored.userId, "Local player", Stored.providerIds) : null;

    private static string FilePath => LocalServices.PathOf("account.json");

    private Record Stored
    {
        get => field ??= Read();
        set;
    }

    public async Task<Credential> RequestCredential(string providerId) =>
        (await LocalFunctions.Current.Faults.Run(ProviderFaultName, () => new Credential(providerId, "local")))!;

    public async Task<AccountUser> SignIn(Credential credential) =>
        (await LocalFunctions.Current.Faults.Run(FaultName, () => Add(credential)))!;

    public Task<AccountUser> Link(Credential credential) => SignIn(credential);

    /// <summary>
    /// Only the flag changes; the id and providers stay, so the next sign-in finds the same
    /// account.
    /// </summary>
    public void SignOut() => Write(Stored with { isSignedIn = false });

    private AccountUser Add(Credential credential)
    {
        if (!LocalFunctions.Current.IsReachable)
            throw new Refusal(ErrorCode.NO_INTERNET);
        // An empty id means that no account exists yet; only then is one made up.
        var userId = Stored.userId != "" ? Stored.userId : Guid.NewGuid().ToString("N");
        // Union drops duplicates: signing in again with a linked provider leaves the list as it
        // was.
        Write(
            new()
            {
                userId = userId,
                providerIds = [.. Stored.providerIds.Union([credential.ProviderId])],
                isSignedIn = true,
            }
        );
        return CurrentUser!;
    }

    /// <summary>
    /// The file comes first: if writing it throws, Stored keeps the old record and no listener is
    /// told. Listeners run last, so they already see the new CurrentUser.
    /// </summary>
    private void Write(Record record)
    {
        AtomicFile.Write(FilePath, Json.Write(record));
        Stored = record;
        UserChanged?.Invoke();
    }

    /// <summary>
    /// A missing file gives an empty, signed-out record. So does a malformed one, after it is set
    /// aside, and the next sign-in then creates a new id.
    /// </summary>
    private static Record Read()
    {
        try
        {
            return File.Exists(FilePath) ? ServerRequest.Parse<Record>(File.ReadAllText(FilePath)) : new();
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            LocalServices.SetAside(FilePath, error);
            return new();
        }
    }

    private sealed record Record
    {
        public string userId = "";
        public string[] providerIds = [];
        public bool isSignedIn;
    }
}
