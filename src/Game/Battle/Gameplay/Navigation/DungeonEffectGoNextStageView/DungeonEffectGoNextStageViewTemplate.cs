/*
 * Builds a screen-filling group that carries the view component and, docked to the right, a row of
 * chevrons whose alpha tweens start 0.15 apart. Build calls Arrow once per index and ignores the
 * path it is given.
 */
namespace Vitrail.Battle;

[Template(Path)]
internal sealed class DungeonEffectGoNextStageViewTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Battle/DungeonEffectGoNextStageView";

    /// <summary>
    /// Arrow offsets are (index - 1) * Spacing, so -48, 0 and 48; the row is centred only while the
    /// count is 3.
    /// </summary>
    private const int ArrowCount = 3;
    private const int Size = 84;
    private const int Spacing = 48;

    /// <summary>Above the heads of the fighters.</summary>
    private const int Height = 70;

    public SceneObject Build(string path) =>
        Kit.Group(nameof(DungeonEffectGoNextStageView))
            .FillScreen()
            .With(new DungeonEffectGoNextStageView())
            .With(
                Kit.Group("arrows", ArrowCount * Spacing, Size)
                    .Dock(Pivot.Right, 140)
                    .With([.. Enumerable.Range(0, ArrowCount).Select(Arrow)])
            );

    /// <summary>The arrows light up one after the other, from left to right.</summary>
    private static SceneObject Arrow(int index) =>
        Kit.Icon($"arrow{index}", "chevron", Size, Color.Parse("ffd76a"))
            .At((index - 1) * Spacing, Height)
            .Swing(0.45f, new TweenAlpha { From = 0.3f, Delay = index * 0.15f });
}
