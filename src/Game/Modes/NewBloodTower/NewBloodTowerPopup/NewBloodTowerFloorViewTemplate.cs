/*
 * Builds the row for one floor: a glow and a glass plate that fill the background, then the
 * number, the two marks and three reward slots. The names given to the parts match the Child
 * fields of NewBloodTowerFloorView, so a rename has to be made in both.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_BLOODTOWER_FLOOR_VIEW)]
internal sealed class NewBloodTowerFloorViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Row(
                "NewBloodTowerFloorView",
                new SceneObject("obHighlight", new Shape { Form = new GlowForm(Look.Focus, 12) }).Fill(),
                new SceneObject("glass", new Shape { Form = new GlassForm(Look.Plate) }).Fill(),
                Kit.Text("lbFloor", TextLook.Title),
                Kit.Icon("obClear", "check", 30),
                Kit.Icon("obLock", "lock", 28),
                Kit.Spacer(),
                Kit.Items("itemViews", 3, 56).Gap(4)
            )
            .Gap(8)
            .Padding(14, 10)
            .With(new PressArea())
            .With(new Button { Scales = false })
            .With(new NewBloodTowerFloorView());
}
