namespace Vitrail.Online;

/// <summary>
/// Pays a claim to the hero who made it. A late reply may find another hero in play, or the title's placeholder; it then
/// waits, within this run, until its own hero enters the lobby.
/// </summary>
public static class ClaimDelivery
{
    private static readonly RunState<List<(string UserId, Action Grant)>> Waiting = new(() => []);

    public static void Deliver(MainCharacterData claimant, Action grant)
    {
        Waiting.Value.Add((ServerAPI.UserId(claimant), grant));
        DeliverWaiting();
    }

    /// <summary>Grants what waits for the hero in play.</summary>
    public static void DeliverWaiting()
    {
        var userId = ServerAPI.UserId(GameContext.Latest.InjectionBinder.GetInstance<MainCharacterData>());
        var due = Waiting.Value.FindAll(claim => claim.UserId == userId);
        Waiting.Value.RemoveAll(claim => claim.UserId == userId);
        // A fault in one claim must cost neither the others nor the lobby's opening.
        foreach (var claim in due)
            Log.Guard(claim.Grant);
    }
}
