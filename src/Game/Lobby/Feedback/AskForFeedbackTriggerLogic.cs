namespace Vitrail.Lobby;

/// <summary>Decides when the player is asked for feedback.</summary>
public sealed class AskForFeedbackTriggerLogic : SimTimeObserver
{
    /// <summary>Seconds of play between two prompts, unless a map's boss falls earlier.</summary>
    private const double INTERVAL = 900;

    private static readonly DungeonId MinDungeonId = new(4, 8, Difficulty.Normal);

    private double time;
    private bool hasWinBoss;

    public void OnSimTime(float dt) => time += dt;

    public void SetWinBoss() => hasWinBoss = true;

    public void Reset() => (time, hasWinBoss) = (0, false);

    public bool IsTrigger(MainCharacterData hero) =>
        FeatureUtils.IsUnlockFeature(MinDungeonId.StringValue, hero)
        && (time >= INTERVAL || hasWinBoss)
        && PlayerPrefsX.GetBool(PlayerPrefsX.AUTO_NOTIFY_FEEDBACK_POPUP, true);
}
