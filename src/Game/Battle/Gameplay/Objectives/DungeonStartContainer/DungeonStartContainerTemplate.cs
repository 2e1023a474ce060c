/*
 * Builds the panel that shows a main and a sub text near the top of the screen.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.DUNGEON_START_CONTAINER)]
internal sealed class DungeonStartContainerTemplate : ITemplate
{
    public SceneObject Build(string path)
    {
        // The curve runs over Duration 3: full alpha at 0.45, held until 2.46, and back to 0 at 3.
        var inAndOut = new TweenAlpha { Duration = 3, Curve = new(new(0, 0), new(0.15f, 1), new(0.82f, 1), new(1, 0)) };
        return new SceneObject(nameof(DungeonStartContainer), new Panel { AcceptsFocus = false }, new DungeonStartContainer()).With(
            Kit.Column("container", Kit.BigNumber("lb_mainText"), Kit.Text("lb_subText", TextLook.Question))
                .Gap(0)
                .Dock(Pivot.Top, 0, 176)
                .With(inAndOut)
        );
    }
}
