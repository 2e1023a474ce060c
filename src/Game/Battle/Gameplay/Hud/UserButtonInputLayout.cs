namespace Vitrail.Battle;

public enum ButtonInputType
{
    ActiveSkill1 = 0,
    ActiveSkill2 = 1,
    ActiveSkill3 = 2,
}

public class UserButtonInputLayout : View
{
    /// <summary>The controls of the running battle.</summary>
    public static UserButtonInputLayout? instance => null; // NotBuilt.Yet()

    /// <summary>The controls that tutorials point at.</summary>
    public enum ButtonName
    {
        JOYSTICK = 0,
        ATTACK = 1,
        JUMP = 2,
        DASH = 3,
        SKILL_1 = 4,
        SKILL_2 = 5,
        SWITCH_WEAPON = 6,
    }
}
