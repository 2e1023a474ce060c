namespace Vitrail.Battle;

public class RotationAction
{
    public enum Mode { Delta = 0, Destination = 1 }
}
