/*
 * Runs a MaterialSwap for a fixed time on the caster's renderers whose owner has the configured
 * name. Update advances the swap and ends it when the time is over, while Interrupt and DestroyVfx
 * end it at once. These paths may overlap, because the swap restores its materials only once.
 */
namespace Vitrail.Battle;

public sealed partial class Vfx
{
    /// <summary>Draws the parts of one name with another material for a while.</summary>
    public sealed class ChangeMaterial : Logic
    {
        private readonly MaterialSwap swap;
        private float elapsed;
        private bool isInterrupted;

        public ChangeMaterial(VfxAction.ChangeMaterialVfx config, float timeToLive, Skills.Character caster)
        {
            TimeToLive = timeToLive;
            var material =
                config.ShowMaterial()
                ?? throw new InvalidOperationException($"There isnt any material stored for material path: '{config.materialPath}'");
            // The filter runs while the swap's constructor loops over it, after an earlier swap of
            // the name has ended.
            var renderers = caster.SceneObject.GetAllInChildren<Renderer>().Where(renderer => renderer.Owner.Name == config.parent);
            swap = new(caster, config.parent, renderers, material, config.valueModifiers, config.colorModifiers);
        }

        public float TimeToLive { get; }
        public bool IsFinish => isInterrupted || elapsed >= TimeToLive;

        public void Update(float dt)
        {
            elapsed += dt;
            swap.Update(dt);
            if (IsFinish)
                swap.ReturnToOriginalMaterial();
        }

        public void Interrupt()
        {
            isInterrupted = true;
            swap.ReturnToOriginalMaterial();
        }

        public void DestroyVfx() => swap.ReturnToOriginalMaterial();
    }
}
