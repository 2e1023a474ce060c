/*
 * Builds a name ribbon between two skulls, hidden until BossNamePopup.Show activates it;
 * "container" and "lb_name" must match that class's child fields.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.BOSS_NAME_POPUP)]
internal sealed class BossNamePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        new SceneObject(nameof(BossNamePopup), new Panel { AcceptsFocus = false }, new CustomSound(), new BossNamePopup())
            .With(
                Kit.Row("container", Kit.Icon("left", "skull", 56), Kit.Ribbon("lb_name", 720, 80), Kit.Icon("right", "skull", 56))
                    .Dock(Pivot.Bottom, 0, 28)
                    .With(new TweenAlpha { Duration = 0.35f })
            )
            .Hidden();
}
