namespace Vitrail.Lobby;

/// <summary>Reminds the first hero from the win of a node of the first map until the second try after it.</summary>
public abstract class AbsTimedReminder(int clearedNode) : AbsReminder
{
    protected override bool IsFeatureRelateActive() => Hero is not { groupId: 1 } hero || !IsInWindow(hero.worldMapData);

    private bool IsInWindow(WorldMapData map)
    {
        return Node(0).status > NodeStatus.Unlocked && Node(1).nodeCombatLogInfo.tryCount <= 1 && Node(2).nodeCombatLogInfo.tryCount < 1;

        NodeProgress Node(int offset) => map.GetNodeProgress(new(WorldMapUtils.MAP_START, clearedNode + offset, Difficulty.Normal));
    }
}

/// <summary>Waits until the two weapons differ: a switch between equal ones shows nothing.</summary>
public sealed class RemindClickSwitchWeapon() : AbsTimedReminder(clearedNode: 3)
{
    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool IsFeatureRelateActive() =>
        base.IsFeatureRelateActive() || EquipmentUtils.GetWeaponStyle(Hero!, ConfigManager).Distinct().Count() < 2;
}

public sealed class RemindClickInventory() : AbsTimedReminder(clearedNode: 5);

public sealed class RemindClickAeon() : AbsTimedReminder(clearedNode: 6);
