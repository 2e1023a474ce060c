using System.Text.Json.Serialization;

namespace Vitrail.Battle;

/// <summary>The kinds that change how the caster itself is drawn. Curves run from 0 to 1 of their durations, which are seconds.</summary>
public partial class VfxAction
{
    /// <summary>Colours and fades the whole caster. The last values stay, so the curves must end at rest.</summary>
    public class ChangeMaterialColorVfx() : BaseVfx(VfxType.ChangeMaterialColor)
    {
        public Color flashColor = Color.White;
        public string flashColorKey = Material.FlashColor;
        public Curve flashAlphaCurve = new();
        public int flashAlphaStartFrame;
        public float flashAlphaDuration;
        public string flashAlphaKey = Material.FlashValue;
        public string materialColorKey = Material.MainColor;
        public Curve materialAlphaCurve = new();
        public int materialAlphaStartFrame;
        public float materialAlphaDuration;
    }

    /// <summary>Draws parts of the caster with another material.</summary>
    public class ChangeMaterialVfx() : BaseVfx(VfxType.ChangeMaterial)
    {
        /// <summary>The name of the parts.</summary>
        public string parent;
        public string materialPath = "";
        public List<MaterialValueModifier> valueModifiers = [];
        public List<MaterialColorModifier> colorModifiers = [];

        /// <summary>A new copy; null when there is no such material.</summary>
        public Material? ShowMaterial() => Material.Find(materialPath)?.Copy();

        public override IEnumerable<string> ListAllMaterialPaths() => Known(materialPath);
    }

    /// <summary>Draws the weapon with one of its own materials, by name.</summary>
    public class ChangeWeaponMaterialVfx() : BaseVfx(VfxType.ChangeWeaponMaterial)
    {
        public string name = "";
        public List<MaterialValueModifier> valueModifiers = [];
        public List<MaterialColorModifier> colorModifiers = [];
    }

    /// <summary>Moves a number of a material.</summary>
    public class MaterialValueModifier
    {
        public string name;
        public float duration;
        public Curve curve = new();
    }

    /// <summary>Moves a colour of a material; the curves give 0 to 255.</summary>
    public class MaterialColorModifier
    {
        public string name;
        public float durationR,
            durationG,
            durationB,
            durationA;
        public Curve curveR = new(),
            curveG = new(),
            curveB = new(),
            curveA = new();
    }

    /// <summary>Images that stay behind the caster while certain clips play.</summary>
    public class DashVantleVfx() : BaseVfx(VfxType.DashVantle)
    {
        public string vantleTemplate = "";
        public int maxVantle = 5;

        /// <summary>Images per second.</summary>
        public int spawnRate = 30;

        /// <summary>Frames that an image lasts.</summary>
        public int vantleTtl = 5;

        /// <summary>Frames by which new images lag behind at most.</summary>
        public int reservedTime;
        public string material = "";
        public string alphaName = Material.Alpha;
        public Curve alphaOverLifetime = new();
        public List<VantleFrameData> frameDatas = [];
        public bool bodyMat,
            headMat,
            weaponMat;
        public string bodyRendererName = "body";
        public string headRendererName = "head";
        public string weaponRendererName = "weapon";

        [JsonIgnore]
        public SceneObject? vantle => TemplateUtils.LoadTemplate(vantleTemplate);

        [JsonIgnore]
        public Material? mat => Material.Find(material);

        public override IEnumerable<string> ListAllTemplatePaths() => Known(vantleTemplate);

        public override IEnumerable<string> ListAllMaterialPaths() => Known(material);
    }

    /// <summary>When a clip leaves images, in frames.</summary>
    public class VantleFrameData
    {
        public string anim;
        public int start,
            end;
    }
}
