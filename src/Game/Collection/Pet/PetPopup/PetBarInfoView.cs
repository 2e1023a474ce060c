namespace Vitrail.Collection;

/// <summary>The selected pet's family, name, level, attack and active skill.</summary>
public sealed class PetBarInfoView : View
{
    [Child]
    private readonly Sprite spFamily;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbLore;

    [Child]
    private readonly Label lbAttack;

    [Child]
    private readonly SkillView skillView;

    [Child]
    private readonly Label lbSkillName;

    [Child]
    private readonly Label lbSkillDesc;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Null hides the view.</summary>
    public void Show(PetCollectData? pet)
    {
        Owner.Active = pet != null;
        if (pet == null)
            return;
        PetUtils.UpdatePetFamily(spFamily, pet.petConfigId, ConfigManager);
        lbName.Text = PetUtils.GetPetName(pet.petConfigId, ConfigManager);
        lbName.Color = pet.petConfigId.rarity.ToColor();
        lbLevel.Text = PetUtils.GetLevelText(pet.enhanceLevel);
        lbLore.Text = PetUtils.GetPestDesc(pet.petConfigId, ConfigManager);
        lbAttack.Text = $"{Numbers.Round(PetUtils.GetMainAttack(pet, ConfigManager))}";
        skillView.ShowActiveSkill(pet, ConfigManager);
        var skill = PetUtils.GetActiveSkill(pet, ConfigManager);
        lbSkillName.Text = skill == null ? "" : PetUtils.GetSkillName(skill.BaseInfo);
        lbSkillDesc.Text = skill == null ? "" : PetUtils.GetSkillDesc(skill.BaseInfo, skill.Level, isUnlock: true, ConfigManager);
    }
}
