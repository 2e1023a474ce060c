/*
 * Answers the questions that skills ask about the battle and carries out their effects outside the
 * caster's body. Searches go through the entity world and read components, map positions come from
 * the collider config, and weapon visuals from the material config. Camera effects share one
 * ScreenEffects instance, and sounds go to the global SoundManager.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>The battle as skills see it: its creatures, map, camera and sounds.</summary>
public sealed class DefaultEnvironment : Skills.Environment
{
    /// <summary>
    /// Entities without health are left out of searches before distance or filters are looked at.
    /// </summary>
    private static readonly Aspect WithHealth = Aspect.All(typeof(HealthComponent));

    private readonly PromiseWorld world;
    /// <summary>
    /// Has to be the same object that the boss's SkillComponent holds, because IsBoss compares
    /// references. Null means that the battle has no boss.
    /// </summary>
    private readonly CharacterId? bossId;
    private readonly WeaponMaterialConfig weaponMaterials;
    private readonly ScreenEffects screen;

    public DefaultEnvironment(
        Camera2D camera,
        SceneObject uiRoot,
        PromiseWorld world,
        CharacterId characterToControl,
        CharacterId? bossId,
        GameLoop gameLoop,
        MapColliderBoundariesConfig mapColliders,
        WeaponMaterialConfig weaponMaterials
    )
    {
        new NotNullReference().Check(camera, nameof(camera));
        new NotNullReference().Check(uiRoot, nameof(uiRoot));
        Camera = camera;
        UiRoot = uiRoot;
        CharacterToControl = characterToControl;
        MapColliders = mapColliders;
        this.world = world;
        this.bossId = bossId;
        this.weaponMaterials = weaponMaterials;
        // Kept for the whole life of the environment, so shakes, fades, zooms and slow motion all
        // pass through the same object.
        screen = new(camera, uiRoot, gameLoop);
    }

    public Camera2D Camera { get; }
    public SceneObject UiRoot { get; }
    public MapColliderBoundariesConfig MapColliders { get; }
    public CharacterId CharacterToControl { get; }

    public (float Left, float Right) MostLeftAndMostRightOfCurrentStage
    {
        get
        {
            // The first read adds the bounds component if the camera's owner has none, so this
            // getter can change the scene.
            var bounds = Camera.Owner.GetOrAdd<CameraBounds>();
            return (bounds.Left, bounds.Right);
        }
    }

    /// <summary>
    /// Without filters the subject itself is found too, if it is in range. The result is a new list
    /// that the caller may change, in the order of the world's entities and not by distance.
    /// </summary>
    public List<Character> FindNearbyCharacters(
        Character subject,
        Vector3 relativePosition,
        float distance,
        params ReadOnlySpan<FindingFilter> filters
    )
    {
        // The offset is added as it stands; a caller who wants it to follow the facing direction
        // must mirror it first. Depth is dropped, so distances are measured in the plane.
        Vector2 center = subject.Position + relativePosition;
        var found = new List<Character>();
        foreach (var entity in world.GetEntitiesByAspect(WithHealth, EntityType.Creature))
            if (IsCombatantWithin(entity, center, distance) && Passes(entity, subject.Entity, filters))
                found.Add(entity.GetComponent<SkillComponent>()!.Character!);
        return found;
    }

    public Modifier? CreateModifier(ModifierInfo info, ModifierCause cause) => DamageSystem.Instance.CreateModifier(info, cause);

    /// <summary>Compares by identity: a summoned copy of the boss has an equal id but is not the boss.</summary>
    public bool IsBoss(int entityId) =>
        bossId != null && ReferenceEquals(world.GetEntityById(entityId)?.GetComponent<SkillComponent>()?.CharacterId, bossId);

    /// <summary>
    /// Looks at the names of the four boundary objects first, so a boundary hides a configured
    /// position of the same name. An unknown name throws instead of giving a default point.
    /// </summary>
    public Vector2 GetPositionOnMap(string name)
    {
        foreach (var boundary in (ReadOnlySpan<SceneObject>)[MapColliders.bottom, MapColliders.top, MapColliders.left, MapColliders.right])
            if (boundary.Name == name)
                return boundary.Transform.Position;
        return MapColliders.Positions.TryGetValue(name, out var position)
            ? position
            : throw new KeyNotFoundException($"Map position with name '{name}' is not defined");
    }

    /// <summary>
    /// Hands out a copy of the configured material, or null if there is none for this character,
    /// weapon visual and name.
    /// </summary>
    public Material? FindMaterialByName(CharacterId characterId, int weaponVisualId, string name) =>
        weaponMaterials.FindMaterial(characterId, weaponVisualId, name)?.Copy();

    /// <summary>
    /// Unlike the material above, the template is passed on without a copy here.
    /// </summary>
    public SceneObject? FindTemplateByName(CharacterId characterId, int weaponVisualId, string name) =>
        weaponMaterials.FindTemplate(characterId, weaponVisualId, name);

    public void ShakeCamera(CameraAction.ShakeFx shake) => screen.Shake(shake);

    public void FadeCamera(float duration, Color color, Curve alphaCurve) => screen.Fade(duration, color, alphaCurve);

    public CinematicTarget PerformCameraCinematicZoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel) =>
        screen.Zoom(position, easeDuration, holdDuration, zoomLevel);

    public void PerformCameraSlowMotion(float timeScale, float duration) => screen.SlowDown(timeScale, duration);

    public void PlaySfx(string path, float volume, bool loop, float pitch, Action<SoundClip> callback)
    {
        // The picked variation multiplies the requested pitch: a pitch of 1.2 with a variation of
        // 0.5 plays at 0.6.
        var (version, variation) = SoundVersions.Pick(path);
        // The clip arrives only through the callback. A caller who wants to stop the sound later
        // has to keep it for StopSfx.
        SoundManager.instance.PlaySfx(version, volume, loop, checkInterrupt: false, pitch * variation, (_, clip) => callback(clip));
    }

    public void StopSfx(SoundClip clip) => SoundManager.instance.StopSfx(clip);

    /// <summary>
    /// The edge counts: with a distance of 5, a creature exactly 5 away is found. The role test
    /// relies on the order of the EntityRole values, so reordering that enum changes who counts as
    /// a combatant.
    /// </summary>
    private static bool IsCombatantWithin(Entity entity, Vector2 center, float distance) =>
        (entity.GetComponent<MovementComponent>()!.Position - center).Length <= distance
        && entity.GetComponent<StatsComponent>()!.BasicStatsFromConfig.ShowRole() > EntityRole.Environment;

    /// <summary>
    /// One matching exclusion is enough to reject, so filters combine by narrowing the result.
    /// </summary>
    private static bool Passes(Entity entity, Entity subject, ReadOnlySpan<FindingFilter> filters)
    {
        foreach (var filter in filters)
            if (Excludes(filter, entity, subject))
                return false;
        return true;
    }

    /// <summary>
    /// ExcludeAllies keeps the subject although it shares its own group; add ExcludeMe to drop it
    /// as well. A filter without a case here excludes nobody.
    /// </summary>
    private static bool Excludes(FindingFilter filter, Entity entity, Entity subject) =>
        filter switch
        {
            FindingFilter.ExcludeMe => entity == subject,
            FindingFilter.ExcludeAllies => entity != subject && entity.Group == subject.Group,
            FindingFilter.ExcludeEnemies => entity.Group != subject.Group,
            FindingFilter.ExcludeDead => entity.GetComponent<HealthComponent>()!.IsDead,
            _ => false,
        };
}
