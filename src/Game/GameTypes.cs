/*
 * Registers classes under names, so that data can refer to them by text. Define puts the types
 * listed here into TypeNames and then hands over to the other groups, each of which registers its
 * own.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail;

/// <summary>The classes that data may name.</summary>
public static class GameTypes
{
    /// <summary>
    /// A type listed here is keyed by its short name without the namespace, so ParticleRotation is
    /// found as "ParticleRotation" and renaming the class changes the key.
    /// </summary>
    private static readonly Type[] Known =
    [
        typeof(ParticleRotation),
        typeof(MaterialMotion),
        typeof(ShiftUV),
        typeof(ShockwaveScript),
        typeof(WaySpawner),
        typeof(FixWorldY),
        typeof(FXSpriteFitScreen),
        typeof(VfxTag),
        typeof(DestroyDelayConfig),
        typeof(GateOpeningOrClosingDuration),
        typeof(StageCameraConfig),
        typeof(PetEffectEditor),
    ];

    public static void Define()
    {
        foreach (var type in Known)
            TypeNames.Register(type.Name, type);
        SavedRewardTypes.Register();
        SfxConfig.RegisterTypes();
        Battle.AI.AITypes.Define();
        SkillEventTypes.Define();
        ModifierConfigTypes.Define();
        CommonSkillClasses.Define();
        PassiveSkillClasses.Define();
        EmitterSkillClasses.Define();
        DungeonSpawnConfig.RegisterTypes();
        HeroSkillClasses.Define();
        MonsterSkillClasses.Define();
        BossSkillClasses.Define();
    }
}
