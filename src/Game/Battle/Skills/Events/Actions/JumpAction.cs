namespace Vitrail.Battle;

public class JumpAction
{
    /// <summary>Where the caster must be.</summary>
    public enum Requirement { Ground = 0, Air = 1, Any = 2 }

    public class Event
    {
        public enum TriggerType { OnGroundLanding = 0 }

        public enum ActionType { CameraFx = 0, Vfx = 1, Id = 2 }
    }
}
