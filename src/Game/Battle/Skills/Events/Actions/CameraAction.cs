namespace Vitrail.Battle;

public class CameraAction
{
    public enum FxType { Shake = 0, Fade = 1, CinematicZoomToSelf = 2, SlowMotion = 3, AddTarget = 4 }

    public enum EaseType { EaseInOut = 0, EaseOut = 1, EaseIn = 2, Linear = 3, EaseOutCirc = 4 }
}
