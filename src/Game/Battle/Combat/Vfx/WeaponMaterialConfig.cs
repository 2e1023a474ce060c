namespace Vitrail.Battle;

/// <summary>Per-weapon materials and effects, which effects look up by name.</summary>
public sealed class WeaponMaterialConfig
{
    public List<CharacterWeapons> characterWeapons = [];

    /// <summary>For the file's authors.</summary>
    public List<string> groupNames = [];

    /// <summary>A new list, with repetitions.</summary>
    public List<string> ListAllMaterialPaths() => [.. All.Select(info => info.path).Where(path => path.Length > 0)];

    public List<string> ListAllTemplatePaths() => [.. All.Select(info => info.templatePath).Where(path => path.Length > 0)];

    /// <summary>The material itself; null when the weapon has none of that name.</summary>
    public Material? FindMaterial(CharacterId id, int visualId, string name) =>
        Find(id, visualId, name) is { path.Length: > 0 } info ? Material.Find(info.path) : null;

    public SceneObject? FindTemplate(CharacterId id, int visualId, string name) =>
        Find(id, visualId, name) is { templatePath.Length: > 0 } info ? TemplateUtils.LoadTemplate(info.templatePath) : null;

    private IEnumerable<WeaponAndMaterial.MaterialInfo> All =>
        characterWeapons.SelectMany(character => character.weaponsAndMaterials).SelectMany(weapon => weapon.materialInfos);

    /// <summary>A weapon may be listed several times; the first entry of the name counts.</summary>
    private WeaponAndMaterial.MaterialInfo? Find(CharacterId id, int visualId, string name) =>
        (
            from character in characterWeapons
            where character.characterGroupId == id.GroupId
            from weapon in character.weaponsAndMaterials
            where weapon.weaponVisualId == visualId
            from info in weapon.materialInfos
            where info.name == name
            select info
        ).FirstOrDefault();
}

public sealed class CharacterWeapons
{
    public int characterGroupId;
    public List<WeaponAndMaterial> weaponsAndMaterials = [];
}

public sealed class WeaponAndMaterial
{
    public int weaponVisualId;
    public List<MaterialInfo> materialInfos = [];

    public sealed class MaterialInfo
    {
        public string name;

        /// <summary>Of the material and of the effect; empty for none.</summary>
        public string path = "",
            templatePath = "";
    }
}
