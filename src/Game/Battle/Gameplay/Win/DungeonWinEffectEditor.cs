namespace Vitrail.Battle;

/// <summary>The timing of the victory sequence. Times are game seconds.</summary>
public sealed class DungeonWinEffectEditor : Component
{
    /// <summary>The time scale of the slow motion.</summary>
    public float SCALE_TIME { get; init; } = 0.4f;
    public float SCALE_TIME_DURATION { get; init; } = 1;
    public float DELAY_AFTER_RESUME_SCALE { get; init; } = 0.75f;
    public float ZOOM_DURATION { get; init; } = 0.5f;
    public float ZOOM_AMOUNT { get; init; } = 3;

    /// <summary>From the hero's feet to the middle of the view.</summary>
    public Vector3 ZOOM_TARGET_OFFSET { get; init; } = new(1.5f, 1.5f);
}

[Template(AssetPaths.DUNGEON_WIN_EFFECT_EDITOR)]
internal sealed class DungeonWinEffectEditorTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        new(
            "DungeonWinEffectConfig",
            new DungeonWinEffectEditor
            {
                SCALE_TIME = 0.3f,
                SCALE_TIME_DURATION = 0.36f,
                DELAY_AFTER_RESUME_SCALE = 0.6f,
                ZOOM_AMOUNT = 1.6f,
                ZOOM_TARGET_OFFSET = new(2.1f, 1.35f),
            }
        );
}
