/*
 * Asks for a style for each HUDTextType and two colours for each Rarity, so adding an enum value
 * calls for new asset data, then asks that each path listed in EffectConfig exists, with a null
 * path passed on as empty.
 */
namespace Vitrail.ContentChecks;

/// <summary>Text styles, colours of rarities and interface effects.</summary>
public sealed class DesignerAssets : IContentCheck
{
    public void Run(ContentCheck check)
    {
        foreach (var type in Enum.GetValues<HUDTextType>())
            check.Expect(ScriptableObjectData.HudConfig.HasType(type), "HUDConfig", $"{type}", "has no style");

        var colors = ScriptableObjectData.RarityConfig;
        foreach (var rarity in Enum.GetValues<Rarity>())
            check.Expect(colors.GetBGRarityInfo(rarity) != null && colors.GetBorderRariryInfo(rarity) != null, "RarityConfig", $"{rarity}", "lacks a colour");

        foreach (var effect in ScriptableObjectData.EffectConfig.configs) check.ExpectResource(effect.path ?? "", "EffectConfig", $"{effect.EffectType}");
    }
}
