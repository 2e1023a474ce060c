/*
 * Drives two separate tracks on the caster's materials, a flash with its own colour and strength,
 * and a fade of alpha. Each track starts at its own frame and reads its curve from that moment on.
 * The materials are gathered once, in the constructor, and both tracks write to the same set.
 * DestroyVfx does nothing, so the last written values stay.
 */
namespace Vitrail.Battle;

public sealed partial class Vfx
{
    /// <summary>
    /// Tints and fades the whole caster. The last values are kept, so that dead characters do not reappear; an interrupted
    /// tint takes those of its end.
    /// </summary>
    public sealed class ChangeMaterialColor : Logic
    {
        private readonly VfxAction.ChangeMaterialColorVfx config;
        private readonly Material[] materials;
        private readonly FlashingColorComponent? flashingColorComponent;
        private readonly float flashStart,
            fadeStart;
        private float elapsed;
        private bool isInterrupted;

        public ChangeMaterialColor(VfxAction.ChangeMaterialColorVfx config, float timeToLive, Skills.Character caster)
        {
            this.config = config;
            TimeToLive = timeToLive;
            materials = [.. caster.SceneObject.GetAllInChildren<Renderer>().SelectMany(renderer => renderer.Materials)];
            flashingColorComponent = caster.Entity.GetComponent<FlashingColorComponent>();
            // Frames are counted at 30 a second, so frame 15 starts the track at 0.5 seconds.
            flashStart = FrameAndSecondsConverter._30Fps.FramesToSeconds(config.flashAlphaStartFrame);
            fadeStart = FrameAndSecondsConverter._30Fps.FramesToSeconds(config.materialAlphaStartFrame);
            // A track that starts at frame 0 shows its first value at once instead of waiting for
            // the first update.
            if (flashStart == 0)
                SetFlash(0);
            if (fadeStart == 0)
                SetAlpha(0);
        }

        public float TimeToLive { get; }
        public bool IsFinish => isInterrupted || elapsed >= TimeToLive;

        public void Update(float dt)
        {
            elapsed += dt;
            // A flash curve without keys leaves the character's own flashing running.
            if (elapsed >= flashStart && config.flashAlphaCurve.Keys.Count > 0)
            {
                flashingColorComponent?.StopFlashing();
                foreach (var material in materials)
                    material.SetColor(config.flashColorKey, config.flashColor);
                // The curve counts from the start of the track: with a start of 0.5 and 0.7
                // elapsed it is read at 0.2.
                SetFlash(elapsed - flashStart);
            }
            if (elapsed >= fadeStart)
                SetAlpha(elapsed - fadeStart);
        }

        public void Interrupt()
        {
            isInterrupted = true;
            // Only a flash that has begun jumps to its final strength. The fade keeps the alpha it
            // last had.
            if (elapsed >= flashStart)
                SetFlash(config.flashAlphaDuration);
        }

        public void DestroyVfx() { }

        private void SetFlash(float seconds)
        {
            if (config.flashAlphaCurve.Over(seconds, config.flashAlphaDuration) is not { } strength)
                return;
            foreach (var material in materials)
                material.SetFloat(config.flashAlphaKey, strength);
        }

        private void SetAlpha(float seconds)
        {
            if (config.materialAlphaCurve.Over(seconds, config.materialAlphaDuration) is not { } alpha)
                return;
            // The colour is read back from each material, so only its alpha changes.
            foreach (var material in materials)
                material.SetColor(config.materialColorKey, material.GetColor(config.materialColorKey).WithAlpha(alpha));
        }
    }
}
