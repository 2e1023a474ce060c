namespace Vitrail.Battle.Skills;

/// <summary>The battle services available to skills, their elements and modifiers. Times are seconds.</summary>
public interface Environment
{
    Camera2D Camera { get; }

    /// <summary>Holds the battle interface.</summary>
    SceneObject UiRoot { get; }
    MapColliderBoundariesConfig MapColliders { get; }

    /// <summary>The ends of what can be reached now.</summary>
    (float Left, float Right) MostLeftAndMostRightOfCurrentStage { get; }

    /// <summary>The hero whom the player controls.</summary>
    CharacterId CharacterToControl { get; }

    /// <summary>The creatures near a character, in the order of the world. Things of the surroundings don't count.</summary>
    List<Character> FindNearbyCharacters(
        Character subject,
        Vector3 relativePosition,
        float distance,
        params ReadOnlySpan<FindingFilter> filters
    );

    /// <summary>Makes the running modifier that an info describes; null when it can't have an effect on the target.</summary>
    Modifier? CreateModifier(ModifierInfo info, ModifierCause cause);

    Vector2 GetPositionOnMap(string name);

    /// <summary>A new copy of what a weapon has under a name; null when it has none.</summary>
    Material? FindMaterialByName(CharacterId characterId, int weaponVisualId, string name);

    /// <summary>The effect that a weapon has under a name, to be copied.</summary>
    SceneObject? FindTemplateByName(CharacterId characterId, int weaponVisualId, string name);

    void ShakeCamera(CameraAction.ShakeFx shake);

    /// <param name="alphaCurve">How opaque the colour is, from 0 to 1 of the duration.</param>
    void FadeCamera(float duration, Color color, Curve alphaCurve);

    /// <summary>Moves the camera to a position, which may change, and back.</summary>
    CinematicTarget PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel);
    void PerformCameraSlowMotion(float timeScale, float duration);

    /// <param name="callback">Gets the sound once it is there.</param>
    void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback);
    void StopSfx(SoundClip clip);
}
