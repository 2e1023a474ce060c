/*
 * Shows the set of one piece of equipment for the current hero. Show finds the set, counts the
 * worn pieces, fills the slots and then writes one line for each bonus, with all the rules taken
 * from SetEquipmentUtils.
 */
namespace Vitrail.Collection;

/// <summary>The set of a piece: the worn pieces of it, and its bonuses, lit when they are active.</summary>
public sealed class SetEquipmentContainer : View
{
    [Child]
    private readonly Label lb_setName;

    [Child]
    private readonly List<EquipmentView> setSlots;

    [Child]
    private readonly List<StatSetEquipmentView> statSetEquipmentViews;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Hides itself for a piece that belongs to no set.</summary>
    public void Show(EquipmentCollectData piece)
    {
        var setId = SetEquipmentUtils.GetSetIdOfEquipment(piece.equipmentConfigId, ConfigManager);
        Owner.Active = setId != -1;
        if (!Owner.Active)
            return;

        var worn = SetEquipmentUtils.GetCountElementOfSetEquip(setId, Hero, ConfigManager);
        lb_setName.Text = $"{SetEquipmentUtils.GetNameOfSet(setId, ConfigManager)} {worn.Count}/{setSlots.Count}";
        // Paired by position, so setSlots has to follow the order of EQUIPMENT_DEFINE, from helmet
        // to amulet.
        foreach (var (slot, type) in setSlots.Zip(SetEquipmentUtils.EQUIPMENT_DEFINE))
        {
            SetEquipmentUtils.SetIconEquip(slot, type, worn, Hero, ConfigManager);
            slot.EnableClick(false);
        }

        // The loop below ends with the shortest list, so lines left over from a set with more
        // bonuses have to be hidden first.
        statSetEquipmentViews.ForEach(line => line.Owner.Active = false);
        var bonuses = SetEquipmentUtils.GetAllStatOfSet(Hero.groupId.ToCharacter(), setId, ConfigManager);
        foreach (var (line, bonus, required) in statSetEquipmentViews.Zip(bonuses, SetEquipmentUtils.Required))
        {
            line.lbName.Text = $"({required}) {SetEquipmentUtils.GetTitleFromStat(bonus, Hero, ConfigManager)}";
            line.lbStat.Text = SetEquipmentUtils.GetValueFromStat(bonus);
            // With 3 pieces worn, the bonuses for 2 and 3 are gold and the one for 5 is pale.
            line.lbName.Color = line.lbStat.Color = worn.Count >= required ? Look.Gold : Look.Pale.WithAlpha(0.6f);
            line.Owner.Active = true;
        }
    }
}
