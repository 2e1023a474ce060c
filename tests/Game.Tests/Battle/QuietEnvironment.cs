/*
 * Gives skill code the bounds of a map and nothing else to interact with. Searches find nobody, no
 * modifier is created, and shaking, fading, slow motion and sound have no effect. The bounds come
 * from the constructor; the camera and the cinematic zoom throw, so a test has to keep away from
 * skills that use them.
 */
using Environment = Vitrail.Battle.Skills.Environment;

namespace Vitrail.Game.Tests.Battle;

/// <summary>Surroundings in which nobody is near and nothing shows or sounds.</summary>
internal sealed class QuietEnvironment(MapColliderBoundariesConfig map) : Environment
{
    public Camera2D Camera => throw new NotSupportedException();
    public MapColliderBoundariesConfig MapColliders => map;
    public CharacterId CharacterToControl { get; } = new(1, 1);

    public List<Vitrail.Battle.Skills.Character> FindNearbyCharacters(Vitrail.Battle.Skills.Character subject, Vector3 relativePosition, float distance,
        params ReadOnlySpan<FindingFilter> filters) => [];

    public Modifier? CreateModifier(ModifierInfo info, Entity caster, Entity target, Vector2 projectilePosition, Vector2 impactPosition, Skill? skill, SkillId? skillId,
        float damageScale) => null;

    /// <summary>
    /// Each name lies at the origin, so a skill that asks for a place goes on instead of failing.
    /// </summary>
    public Vector2 GetPositionOnMap(string name) => Vector2.Zero;
    public void ShakeCamera(CameraAction.ShakeFx shake) { }
    public void FadeCamera(float duration, Color color, Curve alphaCurve) { }
    public CinematicTarget PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel) => throw new NotSupportedException();
    public void PerformCameraSlowMotion(float timeScale, float duration) { }
    /// <summary>
    /// No clip is made and the callback is not called.
    /// </summary>
    public void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback) { }
    public void StopSfx(SoundClip clip) { }
}
