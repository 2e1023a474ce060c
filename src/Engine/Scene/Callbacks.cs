/*
 * Finds by reflection which of the three frame callbacks a component type overrides and caches the
 * answer per type.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>Which frame callbacks a type of component has, so that the others are never called.</summary>
internal readonly record struct Callbacks(bool Frame, bool LateFrame, bool PoseFrame)
{
    private static readonly ConcurrentDictionary<Type, Callbacks> Cache = new();

    public static Callbacks Of(Type type) =>
        Cache.GetOrAdd(
            type,
            static type =>
                new(
                    Has(type, nameof(Component.OnFrame)),
                    Has(type, nameof(Component.OnLateFrame)),
                    Has(type, nameof(Component.OnPoseFrame))
                )
        );

    /// <summary>
    /// A callback counts as present when the most derived version found isn't Component's own empty
    /// one, so an override inherited from a class in between counts too.
    /// </summary>
    private static bool Has(Type type, string callback) =>
        type.GetMethod(callback, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType
        != typeof(Component);
}
