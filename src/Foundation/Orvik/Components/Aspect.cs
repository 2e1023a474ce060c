/*
 * Decides whether an entity fits a filter by comparing its type bits with three sets of component
 * bits. The static methods start a new aspect; the Get methods widen one of its sets and return
 * the same object, so a chain changes the aspect it began with. Component classes become bits
 * through ComponentTypeManager, which also turns them back into classes for ToString.
 */
using System.Text;

namespace Orvik;

/// <summary>A system's entity filter: all of some components, one of others, and none of a third set.</summary>
public class Aspect
{
    protected Bits ContainsTypesMap { get; set; }
    protected Bits ExcludeTypesMap { get; set; }
    protected Bits OneTypesMap { get; set; }

    /// <summary>Matches no entity.</summary>
    public static Aspect Empty() => new();

    public static Aspect All(params ReadOnlySpan<Type> types) => new Aspect().GetAll(types);

    public static Aspect One(params ReadOnlySpan<Type> types) => new Aspect().GetOne(types);

    public static Aspect Exclude(params ReadOnlySpan<Type> types) => new Aspect().GetExclude(types);

    /// <summary>Additionally requires each of these components.</summary>
    public Aspect GetAll(params ReadOnlySpan<Type> types)
    {
        ContainsTypesMap |= BitsOf(types);
        return this;
    }

    /// <summary>Adds to the components of which one is enough.</summary>
    public Aspect GetOne(params ReadOnlySpan<Type> types)
    {
        OneTypesMap |= BitsOf(types);
        return this;
    }

    /// <summary>Refuses entities with any of these components.</summary>
    public Aspect GetExclude(params ReadOnlySpan<Type> types)
    {
        ExcludeTypesMap |= BitsOf(types);
        return this;
    }

    public virtual bool Interests(Entity entity)
    {
        // With three empty sets the test below would accept every entity, so an aspect without
        // conditions is refused here.
        if (ContainsTypesMap.IsEmpty && ExcludeTypesMap.IsEmpty && OneTypesMap.IsEmpty)
            return false;
        var types = entity.TypeBits;
        // An empty one-of set needs its own case, as nothing intersects it; an empty required set
        // is contained in any.
        return (OneTypesMap.IsEmpty || types.Intersects(OneTypesMap))
            && types.ContainsAll(ContainsTypesMap)
            && !types.Intersects(ExcludeTypesMap);
    }

    public override string ToString()
    {
        var text = new StringBuilder().AppendLine("Aspect :");
        Add(" Requires the components : ", ContainsTypesMap);
        Add(" Has none of the components : ", ExcludeTypesMap);
        Add(" Has atleast one of the components : ", OneTypesMap);
        return text.ToString();

        void Add(string heading, Bits types)
        {
            if (types.IsEmpty)
                return;
            text.AppendLine(heading);
            foreach (var type in ComponentTypeManager.GetTypesFromBits(types))
                text.Append(", ").AppendLine(type.Name);
        }
    }

    private static Bits BitsOf(ReadOnlySpan<Type> types)
    {
        // Looking up a class that has no type yet registers it, so building an aspect can fix
        // component ids.
        var bits = new Bits();
        foreach (var type in types)
            bits |= ComponentTypeManager.GetTypeFor(type).Bit;
        return bits;
    }
}
