/*
 * Lets skill code run with no scene around it. Searches return an empty list, lookups and modifier
 * creation return null, and effects do nothing, while the camera, the UI root and named map
 * positions throw when they are asked for. A subclass can override the virtual members to supply
 * what its test needs.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>A battle environment without targets, visuals or sound.</summary>
public class StubEnvironment : Vitrail.Battle.Skills.Environment
{
    public virtual Camera2D Camera => throw new NotSupportedException();
    public SceneObject UiRoot => throw new NotSupportedException();
    /// <summary>
    /// Null in spite of the non-null type, so code that reads the map bounds needs a subclass that
    /// overrides this.
    /// </summary>
    public virtual MapColliderBoundariesConfig MapColliders => null!;
    public (float Left, float Right) MostLeftAndMostRightOfCurrentStage => (0, 100);
    public CharacterId CharacterToControl { get; } = new(2, 1);

    public virtual List<Character> FindNearbyCharacters(
        Character subject,
        Vector3 relativePosition,
        float distance,
        params ReadOnlySpan<FindingFilter> filters
    ) => [];

    public virtual Modifier? CreateModifier(ModifierInfo info, ModifierCause cause) => null;

    public Vector2 GetPositionOnMap(string name) => throw new KeyNotFoundException();

    public virtual Material? FindMaterialByName(CharacterId characterId, int weaponVisualId, string name) => null;

    public virtual SceneObject? FindTemplateByName(CharacterId characterId, int weaponVisualId, string name) => null;

    public virtual void ShakeCamera(CameraAction.ShakeFx shake) { }

    public void FadeCamera(float duration, Color color, Curve alphaCurve) { }

    public CinematicTarget PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel) => new();

    public void PerformCameraSlowMotion(float timeScale, float duration) { }

    /// <summary>
    /// The callback is not called, so a caller that waits for its clip gets none.
    /// </summary>
    public virtual void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback) { }

    public virtual void StopSfx(SoundClip clip) { }
}
