/*
 * Spawns characters beside the caster or at a place given by the event. The constructor spawns the
 * first, and Update adds one whenever the interval has passed, until the count is reached. With a
 * count of 3 and an interval of 0.5 they come at about 0, 0.5 and 1 second. Interrupt only ends
 * the element and leaves those already spawned alone.
 */
namespace Vitrail.Battle;

/// <summary>Spawns characters into the caster's group, one per interval.</summary>
public sealed class SpawnCharacter : Loopable
{
    public const int Level = 1;

    private readonly SpawnCharacterAction action;
    private readonly EntitySpawner entitySpawner;
    private readonly Skills.Character caster;
    private readonly TemplateArgs? templateArgs;
    private double elapsed;
    private int count;

    public SpawnCharacter(SpawnCharacterAction action, EntitySpawner entitySpawner, Skills.Character caster, TemplateArgs? templateArgs)
    {
        this.action = action;
        this.entitySpawner = entitySpawner;
        this.caster = caster;
        this.templateArgs = templateArgs;
        if (action.spawnCount > 0)
            Spawn();
    }

    public bool IsFinished { get; private set; }

    public void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < action.spawnInterval)
            return;
        // Drops any excess over the interval, so a long frame brings one spawn and not several.
        elapsed = 0;
        Spawn();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => IsFinished = true;

    private void Spawn()
    {
        IsFinished = ++count >= action.spawnCount;
        var group = action.useMultipleSpawn
            ? action.multipleGroupIds[SharedRandom.Range(0, action.multipleGroupIds.Length)]
            : action.groupId;
        // A position in the template arguments replaces the caster's position and the mirrored
        // offset altogether.
        var place =
            templateArgs?.Contains(TemplateArgsName.Position) == true
                ? templateArgs.GetEntry<Vector2>(TemplateArgsName.Position)
                : (Vector2)caster.Position + caster.Mirrored(action.relativeSpawnPosition);
        entitySpawner.SpawnEntity(
            action.Summoned(group, caster.CharacterId),
            Level,
            place.X,
            place.Y,
            SpawnSource.Skill,
            caster.FacingDirection,
            action.spawnSkillLevels.SplitToIntArray(','),
            caster.Group
        );
    }
}
