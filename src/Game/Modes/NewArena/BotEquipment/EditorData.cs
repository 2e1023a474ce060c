namespace Vitrail.Modes;

/// <summary>Describes a run of candidates for <see cref="GenerateEquipmentLogic.GenerateRawData"/>. Bounds are included.</summary>
public sealed class EditorData
{
    public bool Choose = true;
    public EquipmentType EquipmentType;
    public Rarity RarityFrom = Rarity.Common,
        RarityTo = Rarity.Ultimate;
    public float EnhanceFrom,
        EnhanceTo = 10;
    public List<int> VisualIds = [];

    /// <summary>One flag for each visual id.</summary>
    public List<bool> ChooseVisualIds = [];
}
