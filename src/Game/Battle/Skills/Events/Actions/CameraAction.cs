/*
 * Describes one camera effect as data for whatever plays it. The action holds a single BaseFx, and
 * each subclass hands its own FxType to the base constructor, which keeps it as text in fxType. A
 * reader parses that text with ShowFxType to learn which subclass, and so which settings, it has
 * in hand; text and class therefore have to agree.
 */
namespace Vitrail.Battle;

/// <summary>Plays a camera effect.</summary>
public class CameraAction() : BaseAction(ActionType.Camera)
{
    public BaseFx fx = new ShakeFx();

    /// <summary>
    /// The member names are what fxType stores, so renaming one breaks text that was saved under
    /// the old name.
    /// </summary>
    public enum FxType
    {
        Shake = 0,
        Fade = 1,
        CinematicZoomToSelf = 2,
        SlowMotion = 3,
        AddTarget = 4,
    }

    public enum EaseType
    {
        EaseInOut = 0,
        EaseOut = 1,
        EaseIn = 2,
        Linear = 3,
        EaseOutCirc = 4,
    }

    public abstract class BaseFx(FxType type)
    {
        public string fxType = type.ToString();

        public FxType ShowFxType() => fxType.Parse<FxType>();
    }

    public class ShakeFx() : BaseFx(FxType.Shake)
    {
        public Vector2 strength;
        public float duration;
        public int vibrato;
        public float smoothness;
        public float randomness;
        public bool useRandomInitialAngel;
        public Vector3 rotation;
    }

    public class FadeFx() : BaseFx(FxType.Fade)
    {
        public float duration;
        public Color color = Color.Black;

        /// <summary>How opaque the colour is, from the start to the end.</summary>
        public Curve alphaCurve = Curve.Line(0, 0, 1, 1);
    }

    public class CinematicZoomToSelfFx() : BaseFx(FxType.CinematicZoomToSelf)
    {
        /// <summary>From the caster, facing right.</summary>
        public Vector2 offset;
        public float easeDuration;
        /// <summary>
        /// Kept as the name of an EaseType member and parsed again on every ShowEaseType call, so a
        /// later change to the text takes effect.
        /// </summary>
        public string easeType = nameof(EaseType.EaseInOut);
        public float holdDuration;
        public float zoomLevel;

        public EaseType ShowEaseType() => easeType.Parse<EaseType>();
    }

    public class SlowMotionFx() : BaseFx(FxType.SlowMotion)
    {
        /// <summary>
        /// A factor of 1 is normal speed, so the default slows nothing.
        /// </summary>
        public float timeScale = 1;
        public float duration;
    }

    /// <summary>Takes a part of an enemy into view.</summary>
    public class AddTargetFx() : BaseFx(FxType.AddTarget)
    {
        /// <summary>How much the caster counts meanwhile.</summary>
        public float curInfX = 1;
        public float curInfY = 1;
        public string joint;
        public float influenceX = 1;
        public float influenceY = 1;
        public float duration = 1;
        public float translationDuration = 0.5f;
    }
}
