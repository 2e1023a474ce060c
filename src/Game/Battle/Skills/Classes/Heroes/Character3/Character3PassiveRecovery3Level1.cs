namespace Vitrail.Battle;

/// <summary>A recovery whose hit holds its targets longer with the skill's power scale.</summary>
public class Character3PassiveRecovery3Level1(DefaultSkill.Dependencies dependencies) : RecoverySkill(dependencies)
{
    protected override void OnModifierInfoAddedToDamage(CastProjectileAction.OnHitPhase phase, ModifierInfo modifierInfo)
    {
        if (phase == CastProjectileAction.OnHitPhase.Impact && modifierInfo is LockFrameInfo hold and not FreezeInfo)
            hold.SetPowerScale(GetFinalValueOfPowerScale());
    }
}
