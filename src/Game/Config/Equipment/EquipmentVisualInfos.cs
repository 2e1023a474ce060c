/*
 * Holds the names, icons and figure paths of equipment, with texts that are looked up per hero.
 * Paths are joined from a folder and a template name, and the rarity becomes the name's suffix for
 * worn pieces but not for empty slots.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One look of one slot. "null" means none.</summary>
public sealed class EquipmentVisualAvailableInfo
{
    [JsonInclude]
    private string equipmentType;

    [JsonInclude]
    private int visualId;

    /// <summary>
    /// These start as empty objects, so they are null just when the data says so explicitly;
    /// devName has no such default.
    /// </summary>
    [JsonInclude]
    private ConfigWithCharacter? localizeName = new(),
        icon = new();

    [JsonInclude]
    private ConfigWithCharacter visualFolderParent = new();

    /// <summary>The figure's name, to which the rarity is added as a look.</summary>
    [JsonInclude]
    private ConfigWithCharacter? templatePrefixName;

    [JsonInclude]
    private bool enable;

    [JsonInclude]
    private ConfigWithCharacter? devName;

    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();
    public int VisualId => visualId;

    /// <summary>Whether it can be drawn at random.</summary>
    public bool Enable => enable;

    /// <summary>
    /// A prefix of "sword" at Rare gives "sword_rare". Without a prefix the result is "_rare", not
    /// an empty string.
    /// </summary>
    public string GetTemplateName(CharacterId id, Rarity rarity) =>
        $"{templatePrefixName?.GetInfo(id)}_{rarity.ToString().ToLowerInvariant()}";

    public string GetVisualPath(CharacterId id, Rarity rarity)
    {
        var name = GetTemplateName(id, rarity);
        // A name that contains "null" anywhere goes back without its folder, so callers can still
        // recognise that there is no figure.
        return name.Contains("null") ? name : $"{GetFolderParent(id)}/{name}";
    }

    public string GetFolderParent(CharacterId id) => visualFolderParent.GetInfo(id);

    public string GetIcon(CharacterId id) => Text(icon, id, "icon null");

    public string GetLocalizeName(CharacterId id) => Text(localizeName, id, "localizeName null");

    public string DevName(CharacterId id) => Text(devName, id, "Dev Name null");

    /// <summary>
    /// Shared by the icon and both names: a missing text object is logged and becomes an empty
    /// string, so the caller does not get an exception.
    /// </summary>
    private static string Text(ConfigWithCharacter? texts, CharacterId id, string complaint)
    {
        if (texts != null)
            return texts.GetInfo(id);
        DLog.LogError(complaint);
        return "";
    }
}

/// <summary>What an empty slot looks like on a hero.</summary>
public sealed class EquipmentDefaultVisualInfo
{
    [JsonInclude]
    private ConfigWithCharacter? visualFolderParent;

    [JsonInclude]
    private string? path;

    public string? TemplateName => path;

    /// <summary>
    /// A missing folder or path counts as empty text here, so the result still contains the slash.
    /// </summary>
    public string GetVisualPath(CharacterId id) => $"{GetVisualFolderParent(id)}/{path}";

    public string? GetVisualFolderParent(CharacterId id) => visualFolderParent?.GetInfo(id);
}
