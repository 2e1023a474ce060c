/*
 * Fills the stat block of the pet panel with the name and rarity in the rarity's colour, the
 * level, the main attack and the active skill.
 */
namespace Vitrail.Collection;

public sealed class PetStatView : AbsStatView
{
    [Child]
    private readonly Label lbPetLevel;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Show(ICollectData data, StatInfoParameter parameter)
    {
        // Other collectables are ignored, and the labels keep what they showed before.
        if (data is not PetCollectData pet)
            return;
        var rarity = pet.petConfigId.rarity;
        lbName.Text = PetUtils.GetPetName(pet.petConfigId, ConfigManager);
        lbType.Text = EquipmentUtils.ShowLbRarity(rarity);
        lbName.Color = lbType.Color = rarity.ToColor();
        lbPetLevel.Text = PetUtils.GetLevelText(PetUtils.GetPetLevelWithCap(pet, ConfigManager));
        EquipmentUtils.ShowLbStatType(lbStatType, StatType.Atk);
        EquipmentUtils.ShowLbStatValue(lbStatValue, PetUtils.GetMainAttack(pet, ConfigManager), StatType.Atk);
        lbStatValue.Color = parameter.IsHighlightMainStat ? Look.Growth : Look.Cream;
        EquipmentView.Show(pet);
        EquipmentView.EnableClick(false);
        // The template has a single skill cell, so only index 0 is filled.
        SkillViews[0].ShowActiveSkill(pet, ConfigManager);
        Reposition();
    }
}
