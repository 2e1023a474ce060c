/*
 * Holds two enums, and nothing else, whose members have explicitly fixed numbers.
 */
namespace Vitrail.Battle;

public class ChargeSkill
{
    public enum InputType
    {
        Undefined = 0,
        Skill = 1,
        NormalAttack = 2,
    }

    public enum Mode
    {
        Undefined = 0,
        Instant = 1,
        Charged = 2,
    }
}
