/*
 * Loads the skill file of each hero and monster skill and looks up what its records refer to. Run
 * fills the two fields and a lookup of creature templates, then hands each readable asset to
 * BrokenReferences, which sends the asset and its nested records through the Missing... methods.
 * ClipOf, JointOf and SkillOf pick the name to look up, or null if a record has none. The reasons
 * come back as lazy sequences, and Run reports them together with the faults that reading the file
 * produced.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.ContentChecks;

/// <summary>
/// Every skill of the tables has a file that the game accepts, effects and sounds included, and the clips, joints, skills,
/// creatures and icons that it names exist.
/// </summary>
public sealed class SkillCheck : IContentCheck
{
    /// <summary>
    /// Set at the start of Run. Creatures and MissingRows read it, so neither may be used earlier.
    /// </summary>
    private HeroAndMonsterConfig tables;
    private List<int> weapons;

    private IEnumerable<HeroConfig.BasicStats> Creatures =>
        tables.HeroConfig.constantStat.Values.Concat(tables.MonsterConfig.constantStat.Values);

    public void Run(ContentCheck check)
    {
        tables = check.Tables.GetConfig<HeroAndMonsterConfig>();
        weapons = check.Tables.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType2(EquipmentType.Weapon);
        // Several creatures can share a group, so a group maps to a series of templates. The
        // lookup is built at once, which spares a template search for each skill, and it gives an
        // empty series for an unknown group. Templates that were not found stay in it as null
        // until OfType drops them below.
        var figures = Creatures.ToLookup(
            stats => stats.groupId,
            stats => Templates.Find(CharacterTemplateLoader.ShowPath(new(stats.groupId, stats.subId)))
        );
        foreach (var skill in tables.HeroConfig.skills.Values.Concat(tables.MonsterConfig.skills.Values))
        {
            var path = SkillLibrary.PathOf(skill.groupId, skill.SkillId, skill.playStyle);
            check.ExpectResource(path, $"{skill.groupId}_SkillConfig", skill.SkillId.StringValue);
            // Without a file there is nothing to read, and the line above has already asked for
            // it.
            if (!Resources.Exists(path))
                continue;
            // Read hands out a list of faults even when it returns no asset. References are
            // searched only in an asset that was read, but the list is reported in both cases.
            if (SkillLibrary.Read(path, out var faults) is { } asset)
                faults.AddRange(BrokenReferences(asset, skill.groupId, [.. figures[skill.groupId].OfType<SceneObject>()]));
            foreach (var fault in faults)
                check.AddFault(path, fault.Key, fault.Reason);
        }
    }

    /// <summary>Clips of the caster. Those that a modifier plays on a victim depend on who is hit.</summary>
    private static string? ClipOf(object record) =>
        record switch
        {
            SkillFrameConfig asset => asset.animationName,
            AnimationAction animation => animation.name,
            ModifierAction { modifierConfig: PlayAnimationModifierConfig animation } => animation.name,
            VfxAction.VantleFrameData afterimages => afterimages.anim,
            Character3StanceSwappingSkill.Info stance => stance.idle,
            _ => null,
        };

    /// <summary>
    /// Attachments whose key contains plainEventsByOnHitPhases are left out, so their joints are
    /// not looked for on the caster. The other record types are taken whatever their key is.
    /// </summary>
    private static string? JointOf(string key, object record) =>
        record switch
        {
            VfxAction.JointAttachment attachment when !key.Contains(nameof(CastProjectileAction.plainEventsByOnHitPhases)) =>
                attachment.jointName,
            CastProjectileAction.JointAnchorFollower anchor => anchor.joint,
            CastProjectileAction.JointFollowerTrajectoryConfig follower => follower.joint,
            RagdollModifierConfig grab => grab.parentJointName,
            _ => null,
        };

    private static string? SkillOf(object record) =>
        record switch
        {
            PassiveSkillOnOffAction passive => passive.id,
            ScaleStatSkillAction scale => scale.skillId,
            _ => null,
        };

    /// <summary>
    /// The asset itself is put in front of its records, because ClipOf also takes the clip named by
    /// the asset. A caster group without templates gives no figures, so MissingParts then reports
    /// nothing while the other three still run.
    /// </summary>
    private IEnumerable<SkillFault> BrokenReferences(SkillFrameConfig asset, int casterGroup, SceneObject[] figures) =>
        from entry in SkillValidator.RecordsOf(asset).Prepend((Key: nameof(asset.animationName), Record: asset))
        from reason in MissingParts(entry.Key, entry.Record, figures, ProxiedEffects(asset))
            .Concat(MissingRows(entry.Record, casterGroup))
            .Concat(MissingIcons(entry.Record))
            .Concat(MissingWeaponLights(entry.Record, casterGroup))
        select new SkillFault(entry.Key, reason);

    /// <summary>The tongue skill gives its caster proxies for the joints of its effects.</summary>
    private static SceneObject[] ProxiedEffects(SkillFrameConfig asset) =>
        asset.extrasObject is Character60021Skill3.Info
            ?
            [
                .. SkillValidator
                    .RecordsOf(asset)
                    .Select(entry => entry.Record)
                    .OfType<VfxAction.SpawnTemplateVfx>()
                    .Select(vfx => Templates.Find(vfx.vfxPath))
                    .OfType<SceneObject>(),
            ]
            : [];

    private static IEnumerable<string> MissingParts(string key, object record, SceneObject[] figures, SceneObject[] effects)
    {
        foreach (var figure in figures)
        {
            // A null or empty clip name asks for nothing. A figure without a ClipPlayer counts as
            // lacking the clip, since the null-conditional call then yields null. Each figure of
            // the group must have the clip, not just one of them.
            if (ClipOf(record) is { Length: > 0 } clip && figure.GetInChildren<ClipPlayer>(includeInactive: true)?.Find(clip) == null)
                yield return $"{figure.Name} has no clip \"{clip}\"";
            // One owner with the joint is enough: with two proxied effects and the figure, a fault
            // needs all three searches to fail. Effects are empty for other skills, which leaves
            // the figure alone to be searched.
            if (JointOf(key, record) is { } joint && effects.Append(figure).All(owner => owner.FindDeepChild(joint) == null))
                yield return $"{figure.Name} has no joint \"{joint}\"";
        }
    }

    /// <summary>What a hero has to know of while it lasts. An empty name says that the effect is shown in another way.</summary>
    private static bool IsStatus(BaseModifierConfig modifier) =>
        modifier
            is MoveSpeedModifierConfig
                or ShackleModifierConfig
                or BleedModifierConfig
                or ShockModifierConfig
                or DamageOverTimeModifierConfig
                or HpShieldModifierConfig
                or StatsModifierConfig { duration: < ModifierVisualInfo.UNLIMITED_DURATION };

    private static IEnumerable<string> MissingIcons(object record)
    {
        if (record is not BaseModifierConfig modifier)
            yield break;
        // The icon of a StatsModifierConfig goes first; ico is used when that is null or the
        // modifier is of another type.
        var icon = (modifier as StatsModifierConfig)?.icon ?? modifier.ico;
        if (icon == BaseModifierConfig.NO_ICON && IsStatus(modifier))
            yield return $"{modifier.modifierType} names no icon for the row of status effects";
        // This asks for the picture by the name that ShowIcon returns, not by the value above, and
        // passes over a null or empty name.
        if (modifier.ShowIcon() is { Length: > 0 } name && !Resources.Exists($"Pictures/{AtlasNames.ICON_SKILL}/{name}"))
            yield return $"there is no icon {name}";
    }

    /// <summary>What a hero's skill asks of the weapon in his hand, every weapon has.</summary>
    private IEnumerable<string> MissingWeaponLights(object record, int group)
    {
        // The switch turns a record into a question to put to each weapon. It stays null for
        // records that ask nothing of a weapon, and for a template effect that is not in proxy
        // mode, so these give no reasons. Looks are searched under sub-id 1 of the caster's group.
        var lights = ScriptableObjectData.WeaponMaterialConfig;
        Func<int, bool>? hasLight = record switch
        {
            VfxAction.ChangeWeaponMaterialVfx glow => weapon => lights.FindMaterial(new(group, 1), weapon, glow.name) != null,
            VfxAction.SpawnTemplateVfx { proxyMode: true } slash => weapon =>
                lights.FindTemplate(new(group, 1), weapon, slash.proxyName) != null,
            _ => null,
        };
        return hasLight == null ? [] : weapons.Where(weapon => !hasLight(weapon)).Select(weapon => $"weapon {weapon} has no such look");
    }

    private IEnumerable<string> MissingRows(object record, int casterGroup)
    {
        // A skill may stand in either table, so it is missing only when both lack it.
        if (SkillOf(record) is { } id && !tables.HeroConfig.skills.ContainsKey(id) && !tables.MonsterConfig.skills.ContainsKey(id))
            yield return $"there is no skill {id}";
        if (record is not SpawnCharacterAction summon)
            yield break;
        // The summoned creature's id is worked out from the caster's as well, so each creature of
        // the group is tried. Three casters and two group ids give six candidates; Distinct then
        // keeps a creature that several casters call from being reported more than once.
        var summoned =
            from caster in Creatures
            where caster.groupId == casterGroup
            from groupId in summon.useMultipleSpawn ? summon.multipleGroupIds : [summon.groupId]
            select summon.Summoned(groupId, new(caster.groupId, caster.subId));
        foreach (var missing in summoned.Distinct().Where(each => !tables.FindBasicStats(each, out _)))
            yield return $"there is no creature {missing.StringValue}";
    }
}
