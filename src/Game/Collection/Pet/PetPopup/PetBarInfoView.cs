/*
 * Describes the selected pet, or hides itself if there is none. Show takes the texts from PetUtils
 * and the configuration, and ShowSkills then spreads the skill summaries over the rows that
 * already exist. The view does not keep the pet, so PetPopup has to call Show again after each
 * change.
 */
namespace Vitrail.Collection;

/// <summary>The selected pet's family, name, level, attack and skills.</summary>
public sealed class PetBarInfoView : View
{
    /// <summary>Active, trait, buff and the family's passive.</summary>
    public const int SkillRows = 4;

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
    private readonly Flow skillRows;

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
        ShowSkills(pet);
    }

    private void ShowSkills(PetCollectData pet)
    {
        var skills = PetUtils.GetSkillSummaries(pet, ConfigManager);
        // Rows are reused, not created: with three summaries and four rows, rows 0 to 2 are filled
        // and row 3 is hidden. Summaries beyond the last row are not shown.
        foreach (var (index, row) in skillRows.Owner.Children.Index())
        {
            row.Active = index < skills.Count;
            if (!row.Active)
                continue;
            // Each row must contain the three children named here, as a missing one makes the call
            // fail.
            row.FindDeepChild("spSkill")!.Get<Sprite>()!.Show(AtlasNames.ICON_SKILL, skills[index].Icon);
            row.FindDeepChild("lbSkillName")!.Get<Label>()!.Text = skills[index].Name;
            row.FindDeepChild("lbSkillDesc")!.Get<Label>()!.Text = skills[index].Description;
        }
    }
}
