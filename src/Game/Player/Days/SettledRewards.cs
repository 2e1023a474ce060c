namespace Vitrail.Player;

/// <summary>
/// What a turn of day or season paid without a claim. It is granted at once, wherever the player is, and shown in the lobby in
/// one window. Until then the save keeps it.
/// </summary>
public static class SettledRewards
{
    public static void Pay(List<AbsRewardLogic> rewards, AddReason reason, MainCharacterData hero, InjectionBinder binder)
    {
        if (rewards.Count == 0)
            return;
        binder.GetInstance<AddRewardFromItemInfoSignal>().Pay(rewards, reason);
        hero.unseenRewards.AddRange(rewards.Select(granted => ShopUtils.SerializeReward(new(granted))).OfType<string>());
    }

    public static bool AreWaiting(MainCharacterData hero) => hero.unseenRewards.Count > 0;

    /// <summary>What the hero was paid since the last call, the rarest first. The caller requests the save.</summary>
    public static List<AbsRewardLogic> Take(MainCharacterData hero)
    {
        var paid = hero.unseenRewards.Select(text => ShopUtils.DeserializeReward(text)?.RewardLogic).OfType<AbsRewardLogic>().ToList();
        hero.unseenRewards.Clear();
        return RewardUtils.StackThenSoft(paid);
    }
}
