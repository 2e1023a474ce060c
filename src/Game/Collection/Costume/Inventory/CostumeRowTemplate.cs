/*
 * Builds one row for a costume set: name and two icons, then three buttons. CostumeRowView binds
 * to these names and leaves one button active, so the three never compete for the width.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.COSTUME_ROW_VIEW)]
internal sealed class CostumeRowTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Strip(
                "CostumeRowView",
                Kit.Column(Kit.Text("lbName", TextLook.Heading), Kit.Items("itemViews", 2, 76)).Gap(6).Align(Pivot.Left).Grow(),
                Kit.Button("btnCollect", "SHOP", Tone.Violet, width: 180),
                Kit.Button("btnEquip", "BTN_EQUIP", width: 180),
                Kit.Button("btnUnEquip", "BTN_UNEQUIP", Tone.Blue, width: 180)
            )
            .Padding(14, 10)
            .With(new CostumeRowView());
}
