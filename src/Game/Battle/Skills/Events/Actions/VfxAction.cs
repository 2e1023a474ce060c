using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>Plays a visual effect on or around the caster.</summary>
public partial class VfxAction() : BaseAction(ActionType.Vfx)
{
    /// <summary>Only casters with this look show it; -1 for all.</summary>
    public int profile = -1;
    public float timeToLiveInSeconds = 1;

    /// <summary>The effect ends with the skill, even if that ends early.</summary>
    public bool lifecycleDependOnParentSkill = true;
    public BaseVfx baseVfx = new SpawnTemplateVfx();

    /// <summary>How fast the skill runs.</summary>
    [JsonIgnore]
    public float timeScale = 1;

    public enum VfxType
    {
        SpawnTemplate = 0,
        ChangeMaterialColor = 1,
        ChangeMaterial = 2,
        DashVantle = 3,
        ChangeWeaponMaterial = 4,
    }

    public override void SetScaleTime(float value) => timeScale = value;

    public float ShowTimeToLiveInSeconds() => timeToLiveInSeconds / timeScale;

    public override IEnumerable<string> ListAllTemplatePaths() => baseVfx.ListAllTemplatePaths();

    public override IEnumerable<string> ListAllMaterialPaths() => baseVfx.ListAllMaterialPaths();

    /// <summary>The base of the visual-effect records.</summary>
    public abstract class BaseVfx(VfxType type)
    {
        public string vfxType = type.ToString();

        public VfxType ShowVfxType() => vfxType.Parse<VfxType>();

        public virtual IEnumerable<string> ListAllTemplatePaths() => [];

        public virtual IEnumerable<string> ListAllMaterialPaths() => [];

        private protected static IEnumerable<string> Known(string path) => path.Length > 0 ? [path] : [];
    }

    /// <summary>Spawns an effect template.</summary>
    public class SpawnTemplateVfx() : BaseVfx(VfxType.SpawnTemplate)
    {
        public Attachment attachment = new RelativePositionAttachment();
        public string characterState = nameof(State.Any);
        public string vfxPath = "";

        /// <summary>The caster's weapon has its own effect under a name.</summary>
        public bool proxyMode;
        public string proxyName = "";

        /// <summary>Where the caster must be for the effect to appear.</summary>
        public enum State
        {
            Any = 0,
            Ground = 1,
            Air = 2,
        }

        [JsonIgnore]
        public SceneObject? vfxTemplate => TemplateUtils.LoadTemplate(vfxPath);

        public State ShowCharacterState() => characterState.Parse<State>();

        public override IEnumerable<string> ListAllTemplatePaths() => Known(vfxPath);
    }
}
