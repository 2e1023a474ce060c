using Vitrail.Battle.ModifierConfigs;
using ConfigType = Vitrail.Battle.ModifierConfigs.ModifierType;

namespace Vitrail.Battle;

/// <summary>The interaction rules of all assets, in load order.</summary>
public sealed class CollectionOfInteractions
{
    private readonly List<Interaction> collection = [];

    public IReadOnlyList<Interaction> All => collection;

    public void Add(Interaction? interaction)
    {
        if (interaction != null)
            collection.Add(interaction);
    }

    /// <summary>Returns the first rule for the pair; later duplicates are never used.</summary>
    public Interaction? Find(ModifierType main, ModifierType sub) =>
        collection.Find(each => each.Matches((ConfigType)main, (ConfigType)sub));
}
