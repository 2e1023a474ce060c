/*
 * Lists a pet's skills in rows that Build creates ahead, one for each PetSkillCategory. Show fills
 * them by index with icon, name and full description from PetUtils, and can be called again for
 * another pet because it sets the active state of each row anew.
 */
namespace Vitrail.Collection;

/// <summary>All skills of a pet with their descriptions, including those that its rarity has not unlocked.</summary>
public sealed class PetSkillContainer : View
{
    [Child]
    private readonly Flow table_skill;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public static SceneObject Build(string name) =>
        Kit.Column(name, Kit.Column("table_skill", Enum.GetValues<PetSkillCategory>().Select(_ => Row()))).With(new PetSkillContainer());

    public void Show(PetCollectData pet, CharacterId characterId, bool showSkillLevel)
    {
        var skills = PetUtils.GetSkillIds(pet, ConfigManager);
        foreach (var (index, row) in table_skill.Owner.Children.Index())
        {
            // With two skills and three rows, the third is hidden and keeps its old content.
            row.Active = index < skills.Count;
            if (!row.Active)
                continue;
            var (skill, view) = (skills[index], row.GetInChildren<SkillView>()!);
            var isUnlock = pet.petConfigId.rarity >= skill.BaseInfo.Rarity;
            view.Show(new PetSkillVisualInfo(skill), isUnlock, characterId, ConfigManager, showSkillLevel: showSkillLevel);
            view.DisableClick();
            row.FindDeepChild("name_skill")!.Get<Label>()!.Text = $"{PetUtils.GetSkillName(skill.BaseInfo)} Lv{skill.Level}";
            row.FindDeepChild("des_skill")!.Get<Label>()!.Text = PetUtils.GetFullSkillDesc(skill, isUnlock, ConfigManager);
        }

        // Comes last, because hidden rows and new texts change the space that the rows need.
        table_skill.Reposition();
    }

    private static SceneObject Row() =>
        Kit.Row(Kit.Skill("skill"), Kit.Column(Kit.Text("name_skill", TextLook.Strong), Kit.Text("des_skill", TextLook.Small)).Grow());
}
