using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Loads everything that a character needs in battle. What is loaded stays cached for the run.</summary>
public static class ResourcePreload
{
    /// <summary>Rejects with the character's id as message and the cause as inner exception.</summary>
    /// <param name="onProgress">Receives the fraction of the steps that are done.</param>
    public static Promise Load(Request request, Action<float>? onProgress = null)
    {
        Func<Promise>[] steps =
        [
            () => CharacterTemplateLoader.Load(request.characterId),
            () => LoadSkillConfigs(request),
            () => Promise<CollectionOfInteractions>.Resolved(ModifierAssets.Interactions),
            () => Promise<FlashingColorConfig>.Resolved(ScriptableObjectData.FlashingColorConfig),
            () => LoadEffects(ModifierAssets.WallHit.modifiers),
            () => LoadEffects(ModifierAssets.ImmuneFallback.modifiers),
            LoadWeaponMaterialConfig,
        ];
        return Promise.Sequence(steps.Select(WithProgress)).Catch(cause => throw new InvalidDataException($"{request}", cause));

        Func<Promise> WithProgress(Func<Promise> step, int index) =>
            () => step().Then(() => onProgress?.Invoke((index + 1f) / steps.Length));
    }

    /// <summary>With its materials and effects.</summary>
    public static Promise<WeaponMaterialConfig> LoadWeaponMaterialConfig()
    {
        var config = ScriptableObjectData.WeaponMaterialConfig;
        return Promise
            .All(LoadAll<Material>(config.ListAllMaterialPaths()), LoadAll<SceneObject>(config.ListAllTemplatePaths()))
            .Then(() => Promise<WeaponMaterialConfig>.Resolved(config));
    }

    /// <summary>The library loads each skill's effects with it, and replaces a broken skill with one that does nothing.</summary>
    private static Promise LoadSkillConfigs(Request request)
    {
        foreach (var id in request.skillIds)
        {
            var style = request.playStyleBySkillId.GetValueOrDefault(id, SkillLibrary.NoPlayStyle);
            BattleWarmUp.CopyShot(SkillLibrary.Load(request.characterId.GroupId, id, style));
        }
        return Promise.Resolved();
    }

    private static Promise LoadEffects(IEnumerable<BaseModifierConfig> modifiers) =>
        LoadAll<SceneObject>(modifiers.SelectMany(modifier => modifier.ListAllTemplatePaths()));

    private static Promise LoadAll<T>(IEnumerable<string> paths)
        where T : class =>
        Promise.All(paths.Distinct().Select(path => ResourceLoaderPromise.Load<T>(path, ResourceContext.Dungeon, ResourceLoadMode.Async)));

    public sealed record Request(CharacterId characterId, List<SkillId> skillIds, Dictionary<SkillId, int> playStyleBySkillId)
    {
        /// <summary>Asks for all skills that the tables list for the character.</summary>
        public static Request AllSkillsOf(CharacterId id, HeroAndMonsterConfig hamc)
        {
            var request = new Request(id, [], []);
            foreach (var skill in hamc.ListAllSortedSkillStatsOf(id))
            {
                request.skillIds.Add(skill.SkillId);
                request.playStyleBySkillId[skill.SkillId] = skill.playStyle;
            }
            return request;
        }

        public override string ToString() => characterId.StringValue;
    }
}
