namespace Vitrail.Battle;

/// <summary>May save a target from a lethal hit.</summary>
public interface FatalDamageModifier
{
    (bool IsHandled, int HealthAfter, int Damage) OnFatalDamage(
        Entity dealer,
        Entity target,
        int damage,
        int healthBeforeFatalDamage,
        int healthAfterFatalDamage
    );
}
