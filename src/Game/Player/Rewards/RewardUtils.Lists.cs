namespace Vitrail.Player;

public static partial class RewardUtils
{
    /// <summary>The rarest come first.</summary>
    public static int Comparer(AbsRewardLogic a, AbsRewardLogic b) => b.Rarity().CompareTo(a.Rarity());

    /// <summary>A list for display: equal rewards are merged and the rarest come first. The given ones keep their amounts.</summary>
    public static List<AbsRewardLogic> StackThenSoft(List<AbsRewardLogic> rewards)
    {
        var stacks = new List<AbsRewardLogic>();
        foreach (var reward in rewards)
        {
            if (stacks.FindLast(stack => stack.IsSameInfo(reward)) is { } stack && stack.ShowQuantity())
                stack.IncreaseQuantity(reward.Quantity());
            else
                stacks.Add(reward.Copy());
        }
        return [.. stacks.Order(Comparer<AbsRewardLogic>.Create(Comparer))];
    }

    /// <summary>
    /// Merges equal rewards and groups types in order of first appearance. Rewards without an amount, such as packs, are listed once.
    /// The given ones keep their amounts.
    /// </summary>
    public static List<AbsRewardLogic> Merge(List<AbsRewardLogic> rewards)
    {
        var merged = new List<AbsRewardLogic>();
        foreach (var kind in rewards.GroupBy(reward => reward.GetType()))
        {
            var firstOfKind = merged.Count;
            foreach (var reward in kind)
            {
                if (merged.FindIndex(firstOfKind, stack => stack.IsSameInfo(reward)) is >= 0 and var known)
                    merged[known].IncreaseQuantity(reward.Quantity());
                else
                    merged.Add(reward.Copy());
            }
        }
        return merged;
    }
}
