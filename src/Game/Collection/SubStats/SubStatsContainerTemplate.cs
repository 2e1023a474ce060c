/*
 * Builds the column whose empty "table" SubStatsContainer fills with rows once created.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.SUB_STATS_CONTAINER)]
internal sealed class SubStatsContainerTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Column("SubStatsContainer", Kit.Column("table").Gap(4)).Width(270).With(new SubStatsContainer());
}
