/*
 * Turns a number into a rarity; an undefined one, such as 0 or 7, is logged and becomes Common.
 */
namespace Vitrail.Collection;

public static class RarityMethod
{
    public static Rarity Get(int index)
    {
        if (Enum.IsDefined((Rarity)index))
            return (Rarity)index;
        Log.Error($"Not found rarity with index : {index} return default value Common");
        return Rarity.Common;
    }
}
