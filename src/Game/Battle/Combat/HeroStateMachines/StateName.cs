namespace Vitrail.Battle;

/// <summary>The names of states. An attack's name is its kind, its position in the chain and its style: "ComboAttack21".</summary>
public static class StateName
{
    public const string UNDEFINED = "Undefined";
    public const string SPAWN = "Spawn";
    public const string IDLE = "Idle";
    public const string RUN = "Run";
    public const string DASH = "Dash";
    public const string JUMP_FALL = "JumpFall";
    public const string FALL = "Fall";
    public const string BE_HIT = "BeHit";
    public const string DIE = "Die";
    public const string SKILL = "Skill";
    public const string MODIFIER = "Modifier";
    public const string BACKWARD_DASH_ATTACK_1 = "BackwardDashAttack1";

    public const string COMBO_ATTACK = "ComboAttack";
    public const string JUMP_ATTACK = "JumpAttack";
    public const string DASH_ATTACK = "DashAttack";
    public const string CHARGE_ATTACK = "ChargeAttack";

    /// <param name="kind">One of the four attack prefixes.</param>
    /// <param name="position">Counts from 1.</param>
    public static string Attack(string kind, int position, int style) => $"{kind}{position}{style}";

    /// <summary>The names of one position in the styles 1 to 3.</summary>
    public static string[] InEveryStyle(string kind, int position) =>
        [Attack(kind, position, 1), Attack(kind, position, 2), Attack(kind, position, 3)];
}
