namespace Vitrail;

/// <summary>The classes that data may name.</summary>
public static class GameTypes
{
    private static readonly Type[] EffectParts =
    [
        typeof(ParticleRotation), typeof(MaterialMotion), typeof(ShiftUV), typeof(ShockwaveScript), typeof(WaySpawner), typeof(FixWorldY), typeof(FXSpriteFitScreen),
    ];

    public static void Define()
    {
        foreach (var type in EffectParts) TypeNames.Register(type.Name, type);
    }
}
