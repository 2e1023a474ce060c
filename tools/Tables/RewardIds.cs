namespace Vitrail.Tables;

/// <summary>The ids by which other tables refer to rewards. Some screens have only the id, so ids are unique across types.</summary>
public static class RewardIds
{
    /// <summary>The card shop's tutorial draws this id on the weapon tab.</summary>
    public const int TutorialWeapon = 3002;

    /// <summary>By these ids the game asks for the first weapon of a style.</summary>
    public static readonly (int Id, int VisualId)[] FirstWeapons = [(3001, 101), (3007, 102), (3013, 103)];

    /// <summary>A piece of any look, in any slot.</summary>
    public static int AnyPiece(Rarity rarity) => (int)rarity * 1000 + 9;

    /// <summary>A piece of any look for one slot: 4021 is a rare weapon.</summary>
    public static int AnyPiece(Rarity rarity, EquipmentType slot) => (int)rarity * 1000 + (int)slot + 21;

    /// <summary>A specific piece. Its visual id determines the slot: 4101 is the rare weapon 101.</summary>
    public static int Piece(Rarity rarity, int visualId) => (int)rarity * 1000 + visualId;

    /// <summary>Fragments have the number of the piece that they belong to, from 10000 on.</summary>
    public static int Fragments(int piece) => 10_000 + piece;

    public static int Pet(int group, int sub, Rarity rarity) => group * 100 + sub * 10 + (int)rarity;

    public static int Essence(EssenceRewardType type) => 30_010 + (int)type;

    public static int Catalyst(CatalystRewardType type, Rarity rarity) => 31_000 + (int)rarity * 10 + (int)type;

    public static int Potion(PotionType type, int potion) => 40_000 + (int)type * 100 + potion;
}
