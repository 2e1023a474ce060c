namespace Vitrail.Battle;

public class VfxAction
{
    public enum VfxType
    {
        SpawnTemplate = 0,
        ChangeMaterialColor = 1,
        ChangeMaterial = 2,
        DashVantle = 3,
        ChangeWeaponMaterial = 4,
    }

    public enum AttachType
    {
        RelativePosition = 0,
        Joint = 1,
        ImpactPosition = 2,
        PresetPosition = 3,
        Camera = 4,
        RelativeXClampY = 5,
        RelativePosAtSkillStart = 6,
    }

    public enum UpdateType { Update = 0, LateUpdate = 1 }

    /// <summary>Something to see.</summary>
    public abstract class BaseVfx(VfxType type)
    {
        public string vfxType = type.ToString();

        public VfxType ShowVfxType() => vfxType.Parse<VfxType>();
    }

    public class SpawnTemplateVfx() : BaseVfx(VfxType.SpawnTemplate)
    {
        /// <summary>Where the caster must be for the effect to appear.</summary>
        public enum State { Any = 0, Ground = 1, Air = 2 }
    }
}
