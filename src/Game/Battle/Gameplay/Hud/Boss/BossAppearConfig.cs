namespace Vitrail.Battle;

/// <summary>The timing of a boss's intro, in seconds.</summary>
public sealed class BossAppearConfig : Component
{
    public float MOVE_CAMERA_TO_BOSS_DURATION = 0.7f;

    /// <summary>The camera stays for the length of this clip.</summary>
    public string BOSS_ANIMATION_NAME = "Skill1";

    /// <summary>Time to read the name, however short the clip is.</summary>
    public float MIN_HOLD_DURATION = 1.8f;

    public float MOVE_CAMERA_BACK_TO_MAIN_CHARACTER_DURATION = 0.1f;
    public float DELAY_SHOW_BOSS_NAME_WHEN_CAEMRA_REACHED_TARGET = 0.15f;
    public float SHOW_BLACK_MASK_DURATION = 0.35f;
    public float HIDE_BLACK_MASK_DURATION = 0.3f;

    /// <summary>World units from the boss's spawn point up to where the camera looks.</summary>
    public float BOSS_OFFSET_Y = 2;
}

[Template(AssetPaths.BOSS_APPEAR_CONFIG)]
internal sealed class BossAppearConfigTemplate : ITemplate
{
    public SceneObject Build(string path) => new(nameof(BossAppearConfig), new BossAppearConfig());
}
