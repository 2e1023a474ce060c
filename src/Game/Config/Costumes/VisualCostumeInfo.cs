/*
 * Describes one costume through per-hero texts, each resolved by ConfigWithCharacter.GetInfo. The
 * slot can differ between heroes, and it decides which folder TemplateName points to. A hero
 * without an entry gets the text "null", so check IsAvailable before using a name or path.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What a costume looks like on each hero.</summary>
public sealed class VisualCostumeInfo
{
    [JsonInclude]
    private int id;

    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private ConfigWithCharacter costumeType,
        localizeDesc,
        localizeName,
        icon;

    /// <summary>The outfit in the hero's folder.</summary>
    [JsonInclude]
    private ConfigWithCharacter templateName;

    public int ID => id;
    public Rarity Rarity => rarity.ToRarity();

    public CostumeType GetCostumeType(CharacterId hero) => costumeType.GetInfo(hero).Parse<CostumeType>();

    /// <summary>Where the outfit is.</summary>
    public string TemplateName(CharacterId hero)
    {
        var (slot, name) = (GetCostumeType(hero), templateName.GetInfo(hero));
        // Body and Head lie in a folder named after the slot: group 2 with Body gives
        // Characters/Group_2/Costumes/Body/ plus the name. Every other slot leads to the weapon
        // folder.
        return slot is CostumeType.Body or CostumeType.Head
            ? $"Characters/Group_{hero.GroupId}/Costumes/{slot}/{name}"
            : $"Characters/Group_{hero.GroupId}/Equipment/Weapon/{name}";
    }

    /// <summary>Whether the hero can wear it.</summary>
    public bool IsAvailable(CharacterId hero) => !IsNone(localizeName.GetInfo(hero)) && !IsNone(templateName.GetInfo(hero));

    public string LocalizeName(CharacterId hero) => localizeName.GetInfo(hero);

    public string LocalizeDesc(CharacterId hero) => localizeDesc.GetInfo(hero);

    public string IconName(CharacterId hero) => icon.GetInfo(hero);

    /// <summary>
    /// Only these two spellings count as none; an empty text does not.
    /// </summary>
    private static bool IsNone(string text) => text is "null" or "Null";
}
