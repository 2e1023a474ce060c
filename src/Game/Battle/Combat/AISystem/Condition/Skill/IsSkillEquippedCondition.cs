namespace Vitrail.Battle.AI;

/// <summary>Passes when the main weapon has a skill of that minor id in one of its slots. Category and level only make the title.</summary>
[AddNodeMenu("Condition/IsSkill[Equipped]Condition")]
public sealed class IsSkillEquippedCondition : Condition
{
    public int groupId;
    public SkillCategory category;
    public int minorId;
    public int level;

    /// <summary>Null until the weapon's record has been found.</summary>
    private bool? isEquipped;

    public override string Title => $"Equipped {new SkillId(groupId, category, minorId, level)}";

    public override void OnRecycle()
    {
        base.OnRecycle();
        isEquipped = null;
    }

    public override bool Evaluate(AIAgent agent, float dt) =>
        (isEquipped ??= GetEquipmentStatInfo(agent.Self)?.SlotInfos.Exists(slot => slot.SkillId == minorId)) ?? false;

    private EquipmentStatInfo? GetEquipmentStatInfo(Entity self) =>
        self.GetComponent<CustomizeVisualComponent>() is { EquipmentCollectData: { } weapon } visual
            ? EquipmentUtils
                .GetEquipmentGenerationConfig(new(groupId, 1), visual.ConfigManager)
                .equipments.Values.FirstOrDefault(info => info.VisualId == weapon.equipmentConfigId.visualId)
            : null;
}
