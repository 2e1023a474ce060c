namespace Vitrail.Battle;

/// <summary>The bookkeeping that states need of a character: air charges, the combo style, and its life events.</summary>
public interface Hero
{
    event EventHandler? DieHandler;
    event EventHandler<ModifierStateEventArgs>? ModifierStateHandler;
    event EventHandler? ResurrectionHandler;

    Entity Entity { get; }
    int GroupId { get; }

    /// <summary>Jumps started since the last landing.</summary>
    int JumpOrder { get; }

    /// <summary>Air dashes spent since the last landing.</summary>
    int AirDashOrder { get; }

    bool HasEnoughJumpCharge();
    void ConsumeJumpCharge(int count);
    void RecoverJumpCharge();
    void IncreaseJumpOrder();
    void ResetJumpOrder();
    bool IsJumpAvailable();

    bool HasEnoughJumpAttackCharge();
    void ConsumeJumpAttack1Charge(int count);
    void RecoverJumpAttackCharge();
    void SetLastUsedAirAttack(SkillId skillId);
    SkillId? GetLastUsedAirAttack();

    bool HasEnoughAirDashCharge();
    void ConsumeAirDashCharge();
    void RecoverAirDashCharge();

    /// <summary>Gives back all that the air has taken.</summary>
    void RefillAirCharges()
    {
        ResetJumpOrder();
        RecoverJumpCharge();
        RecoverAirDashCharge();
        RecoverJumpAttackCharge();
    }

    void FaceOppositeDirection();

    /// <summary>The play style of the weapon in hand, 1 to 3.</summary>
    int ShowCurrentComboStyle();
}
