namespace Vitrail.Lobby;

/// <summary>The rarest first, then by what they strengthen.</summary>
public sealed class EssenceComparer : ICollectDataComparer
{
    public int Compare(ICollectData x, ICollectData y) => KeyOf(y).CompareTo(KeyOf(x));

    private static (Rarity, EquipmentEssenceType) KeyOf(ICollectData data) =>
        data is EquipmentEssenceCollectData essence ? (essence.essenceId.rarity, essence.essenceId.essenceType) : default;
}

/// <summary>The rarest first, then by the piece that they belong to.</summary>
public sealed class FragmentComparer : ICollectDataComparer
{
    public int Compare(ICollectData x, ICollectData y) => KeyOf(y).CompareTo(KeyOf(x));

    private static (Rarity, EquipmentType, int) KeyOf(ICollectData data) =>
        data is EquipmentFragmentCollectData fragment
            ? (fragment.fragmentId.rarity, fragment.fragmentId.equipmentType, fragment.fragmentId.visualId)
            : default;
}
