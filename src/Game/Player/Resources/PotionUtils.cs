namespace Vitrail.Player;

public static class PotionUtils
{
    /// <summary>The potions that the screens before a battle offer a slot for.</summary>
    public static IReadOnlyList<PotionType> ListPotionTypeAllow { get; } = [PotionType.Health];
}
