/*
 * Builds the row of inputs, button and total at the bottom left; the object names match the
 * [Child] fields of SpawnTool, which fills in the starting values and handles the click.
 */
namespace Vitrail.Battle;

[Template(Path)]
internal sealed class SpawnToolTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Battle/SpawnTool";

    public SceneObject Build(string path) =>
        Kit.Row(
                nameof(SpawnTool),
                Kit.TextInput("lbMonsterId", width: 100, limit: 5).ForPointers(),
                Kit.TextInput("lbCount", width: 64, limit: 2).ForPointers(),
                Kit.IconButton("btnSpawn", "plus", Tone.Green).ForPointers(),
                Kit.Text("lbTotalMonster", TextLook.Strong).Width(30)
            )
            .Dock(Pivot.BottomLeft, 320, 40)
            .With(new SpawnTool());
}
