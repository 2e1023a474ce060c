using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Vitrail.Engine;

/// <summary>
/// Finds classes in the metadata of their assembly. <see cref="Assembly.GetTypes"/> would load every class, which holds up the start.
/// </summary>
public static class ClassSearch
{
    /// <summary>Every class that is marked by an attribute of another assembly, with the text that the mark begins with.</summary>
    public static List<(Func<Type> Load, string Text)> Marked<TAttribute>(Assembly assembly)
        where TAttribute : Attribute
    {
        var reader = Read(assembly);
        var constructors = reader
            .MemberReferences.Where(handle => IsNamed(reader, reader.GetMemberReference(handle).Parent, typeof(TAttribute)))
            .Select(handle => (EntityHandle)handle)
            .ToHashSet();
        var found = new List<(Func<Type>, string)>();
        foreach (var handle in reader.CustomAttributes)
        {
            var mark = reader.GetCustomAttribute(handle);
            if (!constructors.Contains(mark.Constructor))
                continue;
            var value = reader.GetBlobReader(mark.Value);
            // Every value begins with the same number.
            value.ReadUInt16();
            found.Add((() => Load(assembly, mark.Parent), value.ReadSerializedString() ?? ""));
        }
        return found;
    }

    /// <summary>
    /// Every class of the base's own assembly that derives from it and isn't abstract. Only classes without type parameters may stand between.
    /// </summary>
    public static List<Type> Subclasses(Type baseClass)
    {
        var reader = Read(baseClass.Assembly);
        var root = MetadataTokens.EntityHandle(baseClass.MetadataToken);
        return
        [
            .. from handle in reader.TypeDefinitions
            let definition = reader.GetTypeDefinition(handle)
            where !definition.Attributes.HasFlag(TypeAttributes.Abstract) && Derives(definition)
            select Load(baseClass.Assembly, handle),
        ];

        bool Derives(TypeDefinition definition)
        {
            var parent = definition.BaseType;
            while (!parent.IsNil && parent.Kind == HandleKind.TypeDefinition && parent != root)
                parent = reader.GetTypeDefinition((TypeDefinitionHandle)parent).BaseType;
            return parent == root;
        }
    }

    private static unsafe MetadataReader Read(Assembly assembly) =>
        assembly.TryGetRawMetadata(out var start, out var length)
            ? new(start, length)
            : throw new ArgumentException($"{assembly} has no metadata");

    private static bool IsNamed(MetadataReader reader, EntityHandle type, Type expected) =>
        type.Kind == HandleKind.TypeReference
        && reader.GetTypeReference((TypeReferenceHandle)type) is var reference
        && reader.StringComparer.Equals(reference.Name, expected.Name)
        && reader.StringComparer.Equals(reference.Namespace, expected.Namespace ?? "");

    private static Type Load(Assembly assembly, EntityHandle type) => assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(type));
}
