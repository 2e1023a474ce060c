namespace Vitrail.Battle;

/// <summary>One hit or heal, with the health after it.</summary>
public readonly record struct ChangeHpParameter(
    float CurHp,
    float MaxHp,
    float HealthChangeAmount,
    bool IsHeal = false,
    bool IsCritical = false,
    bool IsMainChar = false
);
