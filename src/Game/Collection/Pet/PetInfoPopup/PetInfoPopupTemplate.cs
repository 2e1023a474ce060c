/*
 * Builds the widget tree of the pet panel and attaches the popup component to its root. The Child
 * fields of PetInfoPopup, PetStatView and PetSkillView are tied to the names given here, so a name
 * changed on one side must change on the other. Sheet lays out the stats, the description and the
 * button row, and SkillTitle supplies the heading beside the skill's icon.
 */
namespace Vitrail.Collection;

/// <summary>The panel lies exactly over the right column of the pet screen.</summary>
[Template(AssetPaths.PET_INFO_POPUP)]
internal sealed class PetInfoPopupTemplate : ITemplate
{
    public SceneObject Build(string path) => EquipmentInfoViewTemplate.OverRightColumn("PetInfoPopup", Sheet()).With(new PetInfoPopup());

    /// <summary>
    /// The row tbButton starts empty, because PetInfoPopup adds its buttons in OnCreated.
    /// </summary>
    private static SceneObject Sheet() =>
        Kit.Frame(
                "infoView",
                Kit.Column(
                        "petStatView",
                        Kit.Row(
                                Kit.Equipment("icon"),
                                Kit.Column(
                                        Kit.Text("lbName", TextLook.Heading),
                                        Kit.Text("lbType"),
                                        Kit.Text("lbPetLevel", TextLook.Strong)
                                    )
                                    .Gap(2)
                                    .Grow()
                            )
                            .Gap(10),
                        Kit.Strip("mainStat", Kit.Text("lbStatType").Grow(), Kit.Text("lbStatValue", TextLook.Heading)),
                        Kit.Row(Kit.Row("gridSkill", Kit.Skill("skill")), SkillTitle())
                    )
                    .Gap(10)
                    .With(new PetStatView()),
                Kit.List("details", Kit.Column(Kit.Text("lbDecs").Align(Pivot.TopLeft)).Align(Pivot.Top)),
                Kit.Row("tbButton").Gap(4),
                Kit.IconButton("btnClose", "close", Tone.Red, 36).Dock(Pivot.TopRight, -6, -8)
            )
            .Width(PetPopupTemplate.SheetWidth)
            .Padding(16)
            .Gap(10);

    /// <summary>
    /// The component sits on the node petSkillView, so deactivating its owner hides the name, type
    /// and level at once but not the icon beside them.
    /// </summary>
    private static SceneObject SkillTitle() =>
        Kit.Column(
                "petSkillView",
                Kit.Text("lbSkillName", TextLook.Strong),
                Kit.Row(Kit.Text("lbSkillType", TextLook.Small), Kit.Text("lbSkillLevel", TextLook.Small).Grow())
            )
            .Gap(2)
            .Grow()
            .With(new PetSkillView());
}
