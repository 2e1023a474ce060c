/*
 * Builds the blue bar; its label's name must match the Child field in AetherResourcesBar.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.DUNGEON_AETHER_RESOURCE_BAR)]
internal sealed class AetherResourcesBarTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Bar("AetherResourceBar", 240, 18, Tone.Blue, label: "lb_value").With(new AetherResourcesBar());
}
