/*
 * Drives shared parts of the battle scene for the skills: components that are created on the
 * camera's owner when first needed, a fade panel under the UI root, and the clocks. Each call
 * starts its effect and returns at once; tasks or events carry it on and clean up. Slow motion
 * alone refuses to start while the clock is not at normal speed.
 */
namespace Vitrail.Battle;

/// <summary>What skills do to the whole picture: shake, fade, zoom and slow motion. None of it ends with the skill that asked.</summary>
internal sealed class ScreenEffects(Camera2D camera, SceneObject uiRoot, GameLoop gameLoop)
{
    public void Shake(CameraAction.ShakeFx fx)
    {
        var shake = camera.Owner.GetOrAdd<CameraShake>();
        shake.Strength = fx.strength;
        shake.Duration = fx.duration;
        shake.Vibrato = fx.vibrato;
        shake.Smoothness = fx.smoothness;
        shake.Randomness = fx.randomness;
        shake.UseRandomInitialAngle = fx.useRandomInitialAngel;
        shake.Rotation = fx.rotation;
        shake.Shake();
    }

    public void Fade(float duration, Color color, Curve alphaCurve)
    {
        var panel = uiRoot.FindChild(FadePanelTemplate.Name) ?? TemplateUtils.InstantiateTemplate(uiRoot, FadePanelTemplate.Path)!;
        Tasks.Run(Fading(panel.Children[0].Get<Widget>()!, duration, color, alphaCurve), owner: panel);
    }

    public CinematicTarget Zoom(Vector2 position, float easeDuration, float holdDuration, float zoomLevel)
    {
        var cinematics = camera.Owner.GetOrAdd<CameraCinematics>();
        var place = SceneObject.Create("cinematicZoomTarget");
        place.Transform.Position = position;
        cinematics.ClearTargets();
        var target = cinematics.AddTarget(place.Transform, easeDuration, holdDuration, zoomLevel);
        // The place exists only to give the camera a transform to aim at, so it is removed when
        // the cinematics finish. The handler also removes itself, or it would run again after a
        // later zoom.
        cinematics.Finished += RemovePlace;
        cinematics.Play();
        return target;

        void RemovePlace()
        {
            cinematics.Finished -= RemovePlace;
            place.Destroy();
        }
    }

    /// <param name="duration">Real seconds.</param>
    public void SlowDown(float timeScale, float duration)
    {
        if (Clock.Scale == 1)
            camera.Owner.GetOrAdd<SlowMotion>().Begin(gameLoop, timeScale, duration);
    }

    /// <summary>
    /// Replaces the alpha of the colour by the curve. At least one frame passes even with a
    /// duration of 0, which shows the curve at 0 and then at 1. The last sample can lie beyond 1:
    /// 0.2 second frames over 0.5 seconds end at 1.2.
    /// </summary>
    private static IEnumerator<Wait> Fading(Widget veil, float duration, Color color, Curve alphaCurve)
    {
        veil.Color = color with { A = alphaCurve.Sample(0) };
        var elapsed = 0f;
        do
        {
            yield return Wait.Frame;
            elapsed += Clock.Delta;
            veil.Color = color with { A = alphaCurve.Sample(duration > 0 ? elapsed / duration : 1) };
        } while (elapsed < duration);
    }

    /// <summary>A component, so that a battle left during a slow motion still restores the clocks.</summary>
    private sealed class SlowMotion : Component
    {
        private GameLoop? slowedLoop;
        private double normalFixedStep;

        public void Begin(GameLoop loop, float timeScale, float duration)
        {
            if (slowedLoop != null || timeScale <= 0)
                return;
            slowedLoop = loop;
            normalFixedStep = Clock.FixedStep;
            Clock.Scale = timeScale;
            // Shrinks along with the clock, so that the number of fixed steps per real second
            // stays the same: 0.02 at a scale of 0.25 becomes 0.005.
            Clock.FixedStep *= timeScale;
            loop.Scale(timeScale);
            // The wait runs in slowed time: 2 real seconds at a scale of 0.25 are a wait of 0.5.
            Tasks.WaitThenInvoke(timeScale * duration, End, this);
        }

        protected override void OnDestroyed() => End();

        /// <summary>
        /// Reached from the timer and from OnDestroyed; slowedLoop is null once the clocks are
        /// restored, so a second call does nothing.
        /// </summary>
        private void End()
        {
            if (slowedLoop == null)
                return;
            // A pause may have begun earlier in this frame.
            if (Clock.Scale > 0)
                Clock.Scale = 1;
            Clock.FixedStep = normalFixedStep;
            slowedLoop.Scale(1);
            slowedLoop = null;
        }
    }
}
