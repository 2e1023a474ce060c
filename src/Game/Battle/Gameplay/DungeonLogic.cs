namespace Vitrail.Battle;

public class DungeonLogic
{
    public enum StageCycle { Start = 0, Clear = 1, End = 2 }

    public enum GateCycle { Opened = 0, Closed = 1 }

    public enum DungeonEvent { Restart = 0 }
}
