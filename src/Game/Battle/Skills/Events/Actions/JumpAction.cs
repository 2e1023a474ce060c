namespace Vitrail.Battle;

public class JumpAction
{
    /// <summary>Where the caster must be.</summary>
    public enum Requirement { Ground = 0, Air = 1, Any = 2 }

    /// <summary>What happens when a body lands.</summary>
    public abstract class Event(Event.ActionType action)
    {
        public bool enable = true;
        public string triggerType = nameof(TriggerType.OnGroundLanding);
        public string actionType = action.ToString();

        public enum TriggerType { OnGroundLanding = 0 }

        public enum ActionType { CameraFx = 0, Vfx = 1, Id = 2 }
    }
}
