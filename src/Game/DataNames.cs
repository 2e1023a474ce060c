using Vitrail.Battle;

namespace Vitrail;

/// <summary>The classes that files may name, under the names that they use.</summary>
internal static class DataNames
{
    private static readonly (string Name, Type Type)[] Known =
    [
        (nameof(DestroyDelayConfig), typeof(DestroyDelayConfig)),
        (nameof(GateOpeningOrClosingDuration), typeof(GateOpeningOrClosingDuration)),
        (nameof(StageCameraConfig), typeof(StageCameraConfig)),
    ];

    public static void Define()
    {
        foreach (var (name, type) in Known) TypeNames.Register(name, type);
    }
}
