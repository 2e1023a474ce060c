namespace Vitrail.Battle;

/// <summary>Puts the caster somewhere else.</summary>
public class TeleportAction() : BaseAction(ActionType.Teleport)
{
    public BaseMode mode = new PredefinedPositionOnMapMode();

    public enum ModeName
    {
        PredefinedPositionOnMap = 0,
        KeepDistance = 1,
        AroundTarget = 2,
        AroundTeamMate = 3,
    }

    /// <summary>Seen from where the target looks.</summary>
    public enum PreferredSide
    {
        Front = 0,
        Back = 1,
        Any = 2,
    }

    public override IEnumerable<string> ListAllTemplatePaths() => mode.ListAllTemplatePaths();

    public abstract class BaseMode(ModeName name)
    {
        public string modeName = name.ToString();

        public ModeName ShowModeName() => modeName.Parse<ModeName>();

        public virtual IEnumerable<string> ListAllTemplatePaths() => [];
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

    /// <summary>To random cells of a grid around an enemy, once or several times. Times are seconds.</summary>
    public class AroundTargetMode : BaseMode
    {
        public int count = 1;

        /// <summary>From each teleport to its end.</summary>
        public float duration = 0.06f;
        public bool invisible;
        public float interval = 0.5f;
        public int beginEventId = -1,
            endEventId = -1;
        public bool resetRoration;

        /// <summary>Neither gates nor walls stop the caster.</summary>
        public bool ignoreGate;
        public bool ground;

        /// <summary>The lightning along the way: how long it is there, and how long it takes to come and to go.</summary>
        public float cDuration = 0.3f,
            cColapseDuration = 0.1f,
            cExpandDuration = 0.1f;

        /// <summary>The effects along the way, where the caster appears and where it was.</summary>
        public string cTemplate = "",
            aTemplate = "",
            dTemplate = "";

        public int column = 3,
            row = 3;
        public Vector2 size = new(3, 3);

        /// <summary>From the target to the middle of the grid.</summary>
        public Vector2 relativePos;

        /// <summary>The minimum distance from the caster's previous position.</summary>
        public float blacklistRadius = 1;
        public string preferredSide = nameof(PreferredSide.Any);

        /// <summary>The farthest from the target.</summary>
        public float targetRadius = 3;

        public AroundTargetMode()
            : base(ModeName.AroundTarget) { }

        protected AroundTargetMode(ModeName name)
            : base(name) { }

        public PreferredSide ShowPreferedSide() => preferredSide.Parse<PreferredSide>();

        public override IEnumerable<string> ListAllTemplatePaths() =>
            new[] { cTemplate, aTemplate, dTemplate }.Where(path => path.Length > 0);
    }

    /// <summary>The same, around a teammate.</summary>
    public class AroundTeamMateMode() : AroundTargetMode(ModeName.AroundTeamMate);
}
