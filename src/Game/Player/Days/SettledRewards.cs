namespace Vitrail.Player;

/// <summary>
/// What a turn of day or season paid without a claim. It is granted at once, wherever the player is, and shown in the lobby in
/// one window.
/// </summary>
public static class SettledRewards
{
    private static readonly RunState<List<(MainCharacterData Hero, AbsRewardLogic Reward)>> Unseen = new(() => []);

    public static void Pay(List<AbsRewardLogic> rewards, AddReason reason, MainCharacterData hero, InjectionBinder binder)
    {
        if (rewards.Count == 0)
            return;
        binder.GetInstance<AddRewardFromItemInfoSignal>().Pay(rewards, reason);
        Unseen.Value.AddRange(rewards.Select(granted => (hero, granted)));
    }

    public static bool AreWaiting(MainCharacterData hero) => Unseen.Value.Exists(paid => paid.Hero == hero);

    /// <summary>What the hero was paid since the last call, the rarest first.</summary>
    public static List<AbsRewardLogic> Take(MainCharacterData hero)
    {
        var paid = Unseen.Value.FindAll(each => each.Hero == hero).ConvertAll(each => each.Reward);
        Unseen.Value.RemoveAll(each => each.Hero == hero);
        return RewardUtils.StackThenSoft(paid);
    }
}
