namespace Vitrail.Battle;

public class JumpTowardTargetAction
{
    public enum TargetMode { KeepDistance = 0, Joint = 1 }
}
