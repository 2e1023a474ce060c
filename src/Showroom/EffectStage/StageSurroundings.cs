/*
 * Answers what skills ask of their battle, using the yard's map and camera and a single foe.
 * Searches, positions and stage limits have simple fixed answers, and materials and templates come
 * from the real weapon configuration. Modifiers, sounds and camera effects are accepted and do
 * nothing, so a sample can request them without a full battle.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Showroom;

/// <summary>A battle with one foe, with only what the samples need.</summary>
internal sealed class StageSurroundings(MapColliderBoundariesConfig map, Camera2D camera) : Battle.Skills.Environment
{
    /// <summary>
    /// Null until the foe has spawned; until then searches find nobody.
    /// </summary>
    public Character? Foe { get; set; }
    public Camera2D Camera => camera;
    public SceneObject UiRoot => throw new NotSupportedException("The stage has no battle interface");
    public MapColliderBoundariesConfig MapColliders => map;
    /// <summary>
    /// With a start of 47 the stage reaches from 44 to 59, which holds the hero, the foe at 52 and
    /// a dash of 4.
    /// </summary>
    public (float Left, float Right) MostLeftAndMostRightOfCurrentStage => (EffectStageView.Start - 3, EffectStageView.Start + 12);
    public CharacterId CharacterToControl { get; } = new(1, 1);

    /// <summary>
    /// Distance, position and filters are ignored. The hero finds the foe however far away it is,
    /// and the foe, asking for itself, gets an empty list.
    /// </summary>
    public List<Character> FindNearbyCharacters(
        Character subject,
        Vector3 relativePosition,
        float distance,
        params ReadOnlySpan<FindingFilter> filters
    ) => Foe is { } foe && foe != subject ? [foe] : [];

    public Modifier? CreateModifier(ModifierInfo info, ModifierCause cause) => null;

    public Vector2 GetPositionOnMap(string name) => new(EffectStageView.Start, 0);

    /// <summary>
    /// Hands out a copy, so that a sample changing its values leaves the shared configuration as it
    /// was. Null if there is no such material.
    /// </summary>
    public Material? FindMaterialByName(CharacterId id, int weapon, string name) =>
        ScriptableObjectData.WeaponMaterialConfig.FindMaterial(id, weapon, name)?.Copy();

    public SceneObject? FindTemplateByName(CharacterId id, int weapon, string name) =>
        ScriptableObjectData.WeaponMaterialConfig.FindTemplate(id, weapon, name);

    public void ShakeCamera(CameraAction.ShakeFx shake) { }

    public void FadeCamera(float duration, Color color, Curve alphaCurve) { }

    public CinematicTarget PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel) => new();

    public void PerformCameraSlowMotion(float timeScale, float duration) { }

    /// <summary>
    /// The callback is not called, so no clip ever comes back from here.
    /// </summary>
    public void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback) { }

    public void StopSfx(SoundClip clip) { }
}
