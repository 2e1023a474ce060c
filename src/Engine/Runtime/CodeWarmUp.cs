using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vitrail.Engine;

/// <summary>
/// Compiles methods on another thread before their first call, which would otherwise hold up a frame. It runs none of them.
/// </summary>
public static class CodeWarmUp
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <param name="types">Enumerated on the other thread.</param>
    public static void Start(IEnumerable<Type> types) =>
        new Thread(() => CompileAll(types)) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();

    private static void CompileAll(IEnumerable<Type> types)
    {
        try
        {
            foreach (var type in types.SelectMany(WithInstantiations).Where(type => !type.ContainsGenericParameters).Distinct())
                Compile(type);
        }
        catch (Exception error)
        {
            // Unhandled, it would end a game that runs well enough without the rest.
            Console.Error.WriteLine($"Compiling ahead stopped: {error.Message}");
        }
    }

    /// <summary>A generic class has code of its own for each value type, even in a build that was compiled beforehand.</summary>
    private static IEnumerable<Type> WithInstantiations(Type type) =>
        type.GetFields(Declared)
            .Select(field => field.FieldType)
            .Append(type.BaseType ?? type)
            .Where(used => used.IsClass && used.GenericTypeArguments.Any(argument => argument.IsValueType))
            .Prepend(type);

    private static void Compile(Type type)
    {
        var arguments = Array.ConvertAll(type.GenericTypeArguments, argument => argument.TypeHandle);
        foreach (var method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
        {
            if (method.ContainsGenericParameters || method.GetMethodBody() == null)
                continue;
            // A virtual method is compiled only once it has an entry point.
            method.MethodHandle.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method.MethodHandle, arguments);
        }
    }
}
