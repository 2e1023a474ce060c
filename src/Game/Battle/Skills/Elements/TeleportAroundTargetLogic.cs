/*
 * Teleports the caster to places on a grid around a target, with an event and an effect at both
 * the beginning and the end of each teleport. The constructor finds the target, builds the grid
 * and makes the first teleport; Update ends the current one after its duration and starts the next
 * after the interval. Both times are read from elapsed, which each new teleport sets back by one
 * interval. Hide keeps the invisible stat and the renderer in step, and Interrupt undoes it.
 */
namespace Vitrail.Battle;

/// <summary>Makes the caster vanish and appear around an enemy, once or several times.</summary>
public class TeleportAroundTargetLogic : Loopable
{
    private readonly TeleportAction.AroundTargetMode mode;
    private readonly Skill skill;
    private readonly Skills.Environment environment;
    private readonly Skills.Character caster,
        target;
    private readonly Grid2 grid;
    private readonly MovementComponent movement;
    private readonly SceneObjectComponent? body;
    /// <summary>
    /// Stays null unless the mode asks for invisibility, and then Hide does nothing at all, not
    /// even to the renderer.
    /// </summary>
    private readonly Stats? invisible;
    private int count;
    private float elapsed;
    private bool isEndFired,
        isHidden;

    public TeleportAroundTargetLogic(
        TeleportAction.AroundTargetMode mode,
        Skill skill,
        Skills.Environment environment,
        Skills.Character caster,
        FindingFilter others = FindingFilter.ExcludeAllies
    )
    {
        (this.mode, this.skill, this.environment, this.caster) = (mode, skill, environment, caster);
        // The hero can die while the skill runs.
        if (environment.FindNearest(caster, others, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe) is not { } found)
        {
            // Sets both counters to their limits so that IsFinished holds from the start. Update
            // then returns before it touches the target, grid and movement, which are not set on
            // this path.
            Log.Info($"{caster.CharacterId} has no target to teleport to");
            (count, elapsed) = (mode.count, mode.duration);
            return;
        }
        target = found;
        var dungeonId = caster
            .Entity.GetComponent<CacheTemplateArgsComponent>()!
            .TemplateArgs.GetEntry<DungeonId>(TemplateArgsName.DungeonId);
        grid = new(
            mode.row,
            mode.column,
            mode.size,
            mode.relativePos,
            environment.MostLeftAndMostRightOfCurrentStage,
            mode.blacklistRadius,
            target,
            dungeonId,
            mode.ShowPreferedSide(),
            mode.targetRadius
        );
        movement = caster.Entity.GetComponent<MovementComponent>()!;
        body = caster.Entity.GetComponent<EntitySceneObjectComponent>() as SceneObjectComponent;
        if (mode.invisible)
            invisible = caster.Entity.GetComponent<StatsComponent>()?.CharacterStats.FindStats(StatsType.Invisible);
        Teleport();
    }

    public bool IsFinished => count >= mode.count && elapsed >= mode.duration;
    public bool EndsWithSkill => true;

    public void Update(float dt)
    {
        if (IsFinished)
            return;
        elapsed += dt;
        // Comes before the check for the next teleport, so that when one frame passes both times
        // the old teleport is ended before Teleport clears the flag.
        if (elapsed >= mode.duration && !isEndFired)
            End();
        if (elapsed < mode.interval || count >= mode.count)
            return;
        // Keeps the excess, so a late frame does not delay the later teleports: 0.53 with an
        // interval of 0.5 leaves 0.03.
        elapsed -= mode.interval;
        Teleport();
    }

    public void LateUpdate(float dt) { }

    /// <summary>An invisible caster cannot be hit, so it must not stay hidden.</summary>
    public void Interrupt() => Hide(false);

    private void Teleport()
    {
        // Must precede FindPlace, which takes the first place from the grid in another way when
        // count is 1.
        count++;
        isEndFired = false;
        // The old position is kept because the chaining effect below runs from it to the new one.
        var (before, place) = (caster.Position, FindPlace());
        skill.TriggerEventWithId(mode.beginEventId);
        Show(mode.dTemplate);
        if (mode.ignoreGate)
            movement.ForceSetPosition(place with { Z = 0 });
        else
            caster.DisplaceBy((Vector2)place - (Vector2)caster.Position);
        if (mode.resetRoration)
            movement.SetOrientation(Quaternion.Identity);
        // Without a duration the end has to happen here: after the last teleport IsFinished is
        // already true, and Update would return before reaching End.
        if (mode.duration == 0)
            End();
        if (mode.cTemplate.Length > 0 && TemplateUtils.LoadTemplate(mode.cTemplate) is { } chaining)
            skill.AddLoopable(
                new TeleportChaining(chaining, before, caster.Position, new(mode.cDuration, mode.cExpandDuration, mode.cColapseDuration))
            );
        if (mode.duration > 0)
            Hide(true);
    }

    private Vector3 FindPlace()
    {
        Vector3 place = count == 1 ? grid.ObtainFirstTime(target.Position, caster.Position) : grid.Obtain(target.Position);
        return mode.ground ? environment.MapColliders.ClampPositionToGround(place) : place;
    }

    private void End()
    {
        isEndFired = true;
        skill.TriggerEventWithId(mode.endEventId);
        Show(mode.aTemplate);
        Hide(false);
    }

    private void Show(string effect)
    {
        if (effect.Length > 0 && TemplateUtils.LoadTemplate(effect) is { } template)
            SimplePoolVfx.Instance.PlayOnce(template, caster.Position);
    }

    private void Hide(bool hides)
    {
        // Changes the stat and renderer only on a real switch, so an Interrupt while not hidden
        // leaves them as they are.
        if (invisible == null || isHidden == hides)
            return;
        isHidden = hides;
        invisible.SetBoolValue(isHidden);
        if (isHidden)
            body?.DisableRendererComponent();
        else
            body?.EnableRendererComponent();
    }
}
