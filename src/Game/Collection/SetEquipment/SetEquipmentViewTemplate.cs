/*
 * Builds the layout for SetEquipmentView. The names given to the parts match the view's child
 * fields, and both stars start hidden because Show decides which one the set has earned.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.SET_EQUIPMENT_VIEW)]
internal sealed class SetEquipmentViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Glass(
                "SetEquipmentView",
                Kit.Row(
                    Kit.Text("lbName", TextLook.Heading).Grow(),
                    Kit.Icon("highlight2", "star-empty", 26).Hidden(),
                    Kit.Icon("highlight5", "star", 26).Hidden()
                ),
                Kit.SetSlots(80)
            )
            .Gap(6)
            .With(new SetEquipmentView());
}
