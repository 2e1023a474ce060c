/*
 * Describes a jump and the reactions to its landing as data. Each Event keeps its trigger and its
 * action as enum names; the subclass fixes the action and carries the matching payload. FindEvents
 * selects the events to run for a trigger, while ListAllTemplatePaths collects effects for
 * preloading.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>Makes the caster jump. Times are seconds.</summary>
public class JumpAction() : BaseAction(ActionType.Jump)
{
    public float height;
    public bool preciseHeight;
    public float timeToPeak;
    public float timeToGround;
    public float distance;
    public float timeToFloat;
    public int jumpChargeToConsume;
    public List<Event> events = [];
    public string requirement = nameof(Requirement.Any);

    /// <summary>Added to the distance.</summary>
    [JsonIgnore]
    public float distanceModifier;

    /// <summary>Where the caster must be.</summary>
    public enum Requirement
    {
        Ground = 0,
        Air = 1,
        Any = 2,
    }

    public Requirement ShowRequirement() => requirement.Parse<Requirement>();

    /// <summary>
    /// Use this instead of the bare distance, which lacks the modifier. A distance of 3 with a
    /// modifier of -1 gives 2; nothing clamps the sum, so it can drop below 0.
    /// </summary>
    public float ShowDistance() => distance + distanceModifier;

    /// <summary>
    /// Returns a new list in the order of events, empty if none match. A disabled event is skipped
    /// before its trigger text is parsed.
    /// </summary>
    public List<Event> FindEvents(Event.TriggerType trigger) => events.FindAll(each => each.enable && each.ShowTriggerType() == trigger);

    /// <summary>
    /// Ignores the enable flag, so effects of disabled events are listed too.
    /// </summary>
    public override IEnumerable<string> ListAllTemplatePaths() =>
        events.OfType<VfxEvent>().SelectMany(landing => landing.fx.ListAllTemplatePaths());

    /// <summary>What happens when a body lands.</summary>
    public abstract class Event(Event.ActionType action)
    {
        public bool enable = true;
        public string triggerType = nameof(TriggerType.OnGroundLanding);
        public string actionType = action.ToString();

        public enum TriggerType
        {
            OnGroundLanding = 0,
        }

        /// <summary>
        /// Within Event and its subclasses this name hides the ActionType that JumpAction passes to
        /// its own base.
        /// </summary>
        public enum ActionType
        {
            CameraFx = 0,
            Vfx = 1,
            Id = 2,
        }

        public TriggerType ShowTriggerType() => triggerType.Parse<TriggerType>();

        public ActionType ShowActionType() => actionType.Parse<ActionType>();
    }

    public class CameraFxEvent() : Event(ActionType.CameraFx)
    {
        public CameraAction.BaseFx fx = new CameraAction.ShakeFx();
    }

    public class VfxEvent() : Event(ActionType.Vfx)
    {
        public VfxAction.BaseVfx fx = new VfxAction.SpawnTemplateVfx();
    }

    public class IdEvent() : Event(ActionType.Id)
    {
        public int id = -1;
    }
}
