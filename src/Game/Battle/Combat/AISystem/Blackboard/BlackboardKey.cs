namespace Vitrail.Battle.AI;

/// <summary>The keys that code reads or writes. All others are agreed between the nodes of a tree.</summary>
public static class BlackboardKey
{
    public const string ENTITY_SELF = "entitySelf";
    public const string PROMISE_WORLD = "promiseWorld";
    public const string GLOBAL_TARGET = "target";
    public const string SPAWN_POSITION = "spawnPosition";

    /// <summary>For cooldown services and constraints this key selects the blackboard of their own node.</summary>
    public const string SELF = "self";
    public const string GLOBAL = "global";
    public const string AI_PHASE_KEY = "phase";
    public const string CURRENT_WEAPON_SKILL_ID = "currentWeaponSkillId";
    public const string CURRENT_IS_MAIN_WEAPON = "currentIsMainWeapon";
    public const string CURRENT_PLAY_STYLE = "currentPlayStyle";

    /// <summary>What a key parameter holds until a tree names its own.</summary>
    public const string DEFAULT = "normal";
}
