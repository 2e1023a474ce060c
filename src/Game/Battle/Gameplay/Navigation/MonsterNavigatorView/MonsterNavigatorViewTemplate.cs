/*
 * Builds a swinging chevron inside a pointer object. The icon's offset is always to the pointer's
 * left, so scaling the pointer by -1 moves it to the other side as well as mirroring it.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.DUNGEON_MONSTER_NAVIGATOR)]
internal sealed class MonsterNavigatorViewTemplate : ITemplate
{
    private const int Size = 52;

    public SceneObject Build(string path) =>
        new SceneObject(nameof(MonsterNavigatorView), new MonsterNavigatorView()).With(
            new SceneObject("pointer").With(
                Kit.Icon("sprite", "chevron", Size, Color.Parse("ff5a6e"))
                    .Swing(0.4f, new TweenPosition { From = new(-Size * 0.8f, 0), To = new(-Size * 0.6f, 0) })
            )
        );
}
