namespace Vitrail.Collection;

/// <summary>A weight relative to the others in its list.</summary>
public interface IRate
{
    int Rate { get; }
}

public sealed record EquipmentTypeRate(EquipmentType EquipmentType, int Rate) : IRate;

public sealed record RarityRate(Rarity Rarity, int Rate) : IRate;

public sealed record GradeRate(Grade Grade, int Rate) : IRate;
