namespace Vitrail.Battle;

public class TeleportAction
{
    public enum ModeName { PredefinedPositionOnMap = 0, KeepDistance = 1, AroundTarget = 2, AroundTeamMate = 3 }

    /// <summary>Seen from where the target looks.</summary>
    public enum PreferredSide { Front = 0, Back = 1, Any = 2 }
}
