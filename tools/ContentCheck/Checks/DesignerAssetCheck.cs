/*
 * Tests the assets reached through ScriptableObjectData in one pass, without stored state. Enum
 * values drive the first two loops, so a new HUDTextType or Rarity needs its style or colours at
 * once. The later loops start from the assets' own entries and ask only that the paths they name
 * exist.
 */
namespace Vitrail.ContentChecks;

/// <summary>Text styles, colours of rarities, and the effects of the interface, of entrances and of weapons.</summary>
public sealed class DesignerAssetCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        foreach (var type in Enum.GetValues<HUDTextType>())
            check.Expect(ScriptableObjectData.HudConfig.HasType(type), "HUDConfig", $"{type}", "has no style");

        var colors = ScriptableObjectData.RarityConfig;
        foreach (var rarity in Enum.GetValues<Rarity>())
            check.Expect(
                colors.GetBGRarityInfo(rarity) != null && colors.GetBorderRariryInfo(rarity) != null,
                "RarityConfig",
                $"{rarity}",
                "lacks a colour"
            );

        // A null path goes on as an empty string, so the entry is still put to the checker and not
        // skipped.
        foreach (var effect in ScriptableObjectData.EffectConfig.configs)
            check.ExpectResource(effect.path ?? "", "EffectConfig", $"{effect.EffectType}");
        foreach (var info in ScriptableObjectData.EffectEntranceConfig.effectEntranceAnimInfos)
        foreach (var effect in info.effectEntranceAnimEventInfo)
            check.ExpectResource(effect.fxObj ?? "", "EffectEntranceConfig", $"{info.character} {info.entranceClip}");

        var weapons = ScriptableObjectData.WeaponMaterialConfig;
        // The path doubles as the key, since these lists give nothing else to name the entry by.
        foreach (var path in weapons.ListAllMaterialPaths().Concat(weapons.ListAllTemplatePaths()))
            check.ExpectResource(path, "WeaponMaterial", path);
        check.Expect(
            ScriptableObjectData.FlashingColorConfig.FindConfig(FlashingColorConfig.FlashType.OnHit) != null,
            "OnHitFlashingColor",
            "OnHit",
            "nothing flashes"
        );
    }
}
