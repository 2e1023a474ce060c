/*
 * Derives the collect ids of a potion from its rarity alone.
 */
namespace Vitrail.Collection;

public sealed record ExpPotionId(int rarity)
{
    /// <summary>
    /// Rarity 0 gives 100 and rarity 3 gives 400, with the string exp_400.
    /// </summary>
    public int CollectId => rarity * 100 + 100;
    public string CollectIdString => $"exp_{CollectId}";
}

public sealed record ExpPotionRequire(int Rarity, int Require);

/// <summary>The largest collect id first.</summary>
public sealed class ExpPotionComparer : ICollectDataComparer
{
    public int Compare(ICollectData x, ICollectData y) => y.CollectId.CompareTo(x.CollectId);
}
