/*
 * On tick 0 it takes the weapon not in use, publishes it, requests the swap skill and applies
 * style, visual and stats at once, then only waits until tick 30. The flag for the weapon in use
 * survives from run to run, so each successful swap goes the other way; OnStart sets it back to
 * the main weapon.
 */
namespace Vitrail.Battle.AI;

/// <summary>Swaps a hero's main and sub weapon, and keeps the blackboard's weapon keys current. Fails without the other weapon.</summary>
[AddNodeMenu("Action/SwitchWeapon")]
public sealed class SwitchWeapon : SteppedAction
{
    private const int RunningTicks = 30;

    private bool isMainWeapon;

    protected override void OnStart(AIAgent agent)
    {
        isMainWeapon = true;
        Publish(agent, EquipmentUtils.GetMainWeapon(agent.HeroData));
    }

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        if (tick > 0)
            return RunUntil(tick >= RunningTicks);
        // A missing weapon fails before the flag or the blackboard changes, so the next run looks
        // for the same weapon again.
        if ((isMainWeapon ? EquipmentUtils.GetSubWeapon(agent.HeroData) : EquipmentUtils.GetMainWeapon(agent.HeroData)) is not { } next)
            return NodeStatus.Failure;
        // Has to flip before Publish, which writes this flag to the blackboard.
        isMainWeapon = !isMainWeapon;
        Publish(agent, next);
        agent.Input.StartSkill(SwapSkillOf(agent, next));
        Execute(agent, next);
        return NodeStatus.Running;
    }

    private static SkillId SwapSkillOf(AIAgent agent, EquipmentCollectData weapon) =>
        new(agent.CharacterId.GroupId, SkillCategory.Swap, 1, agent.StyleOf(weapon));

    private static void Execute(AIAgent agent, EquipmentCollectData weapon)
    {
        var style = agent.StyleOf(weapon);
        agent.StateMachine.StateMachineHero!.SetCurrentComboStyle(style, weapon);
        agent.Self.GetComponent<CustomizeVisualComponent>()?.ReplaceWeapon(style, weapon);
        WeaponStats.UpdateStat(agent.Self, weapon, agent.HeroData!, agent.ConfigManager);
    }

    /// <summary>
    /// Without a weapon the skill key becomes null and the style 0, so no values of an earlier
    /// weapon remain.
    /// </summary>
    private void Publish(AIAgent agent, EquipmentCollectData? weapon)
    {
        agent.AiBlackboard.SetValue(weapon == null ? null : SwapSkillOf(agent, weapon), BlackboardKey.CURRENT_WEAPON_SKILL_ID);
        agent.AiBlackboard.SetValue(weapon == null ? 0 : agent.StyleOf(weapon), BlackboardKey.CURRENT_PLAY_STYLE);
        agent.AiBlackboard.SetValue(isMainWeapon, BlackboardKey.CURRENT_IS_MAIN_WEAPON);
    }
}
