namespace Vitrail.Battle;

/// <summary>Puts the caster somewhere else.</summary>
public class TeleportAction() : BaseAction(ActionType.Teleport)
{
    public BaseMode mode = new PredefinedPositionOnMapMode();

    public enum ModeName { PredefinedPositionOnMap = 0, KeepDistance = 1, AroundTarget = 2, AroundTeamMate = 3 }

    /// <summary>Seen from where the target looks.</summary>
    public enum PreferredSide { Front = 0, Back = 1, Any = 2 }

    public abstract class BaseMode(ModeName name)
    {
        public string modeName = name.ToString();

        public ModeName ShowModeName() => modeName.Parse<ModeName>();
    }

    public class PredefinedPositionOnMapMode() : BaseMode(ModeName.PredefinedPositionOnMap)
    {
        public string positionName;
    }

    /// <summary>In front of an enemy. The offsets are frames from the event on.</summary>
    public class KeepDistanceMode() : BaseMode(ModeName.KeepDistance)
    {
        /// <summary>The smallest and the largest gap.</summary>
        public float[] distanceRange = [0, 0];

        /// <summary>When the place is chosen.</summary>
        public int targetLockOffset;
        public int teleportOffset;

        /// <summary>When an event id is called with the place.</summary>
        public int notiOffset;
        public int notiEventId = -1;
        public bool ground;
    }
}
