using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.ContentChecks;

/// <summary>The interaction rules of crowd control, and the modifiers of wall hits, of hits on immune targets and of stunned heroes.</summary>
public sealed class ModifierAssetCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        check.Try(ModifierAssets.InteractionFolder, "interactions", () => CheckInteractions(check));
        CheckModifiers(check, ModifierAssets.WallHitPath, () => ModifierAssets.WallHit.modifiers);
        CheckModifiers(check, ModifierAssets.ImmuneFallbackPath, () => ModifierAssets.ImmuneFallback.modifiers);
        CheckModifiers(check, ModifierAssets.StunBreakPath, () => [ModifierAssets.StunBreak]);
    }

    private static void CheckInteractions(ContentCheck check)
    {
        foreach (var rule in ModifierAssets.Interactions.All)
        {
            var (file, key) = (ModifierAssets.InteractionFolder + rule.subModifierType, rule.mainModifierType);
            check.Try(
                file,
                key,
                () =>
                {
                    check.Expect(rule.ShowSubModifierType() < rule.ShowMainModifierType(), file, key, "the main modifier must rank higher");
                    check.Expect(
                        Enum.GetValues<MainModifierState>().Sum(state => rule.FindActions(state).Count) > 0,
                        file,
                        key,
                        "has no actions"
                    );
                }
            );
        }
    }

    private static void CheckModifiers(ContentCheck check, string file, Func<List<BaseModifierConfig>> load) =>
        check.Try(
            file,
            "modifiers",
            () =>
            {
                foreach (var config in load())
                {
                    ModifierInfoFactory.CreateFrom(null, config);
                    var sounds = (config as SfxModifierConfig)?.audioClips.Select(clip => clip.audioPath) ?? [];
                    foreach (var path in config.ListAllTemplatePaths().Concat(config.ListAllMaterialPaths()).Concat(sounds))
                        check.ExpectResource(path, file, config.modifierType);
                }
            }
        );
}
