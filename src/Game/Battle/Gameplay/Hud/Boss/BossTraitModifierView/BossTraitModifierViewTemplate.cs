/*
 * Builds the trait view from the common modifier slot, adding a large stack number and the view
 * component itself.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.BOSS_TRAIT_MODIFIER_VIEW)]
internal sealed class BossTraitModifierViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ModifierViewTemplate
            .BuildSlot(nameof(BossTraitModifierView), "lb_time")
            .With(Kit.BigNumber("lb_stack", size: 30))
            .With(new BossTraitModifierView());
}
