/*
 * Holds the effect configs of one modifier until their start frame comes, then runs the logic
 * objects made from them. Update moves due entries from pendingVfxs to vfxLogics and steps the
 * running ones; LateUpdate and Destroy touch only the running ones. Startup effects take another
 * path: PlayDetached runs them as a task of their own, so Destroy does not reach them.
 * SkipsStartup must be set before the Update that reaches their frame.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Starts the visual effects of one modifier on their frames and steps them.</summary>
internal sealed class ModifierEffects(IReadOnlyList<VfxConfig> configs, Skills.Environment environment, Action<Vfx.SpawnTemplate> spawned)
{
    private const float DetachedStep = 0.02f;

    /// <summary>
    /// A copy, because entries are removed as they start and the caller's list must stay whole.
    /// </summary>
    private readonly List<VfxConfig> pendingVfxs = [.. configs];
    private readonly List<Vfx.Logic> vfxLogics = [];

    /// <summary>Set when the modifier only renews one of its own type.</summary>
    public bool SkipsStartup { get; set; }

    /// <summary>Plays an effect to its end, whatever becomes of the modifier.</summary>
    public static void PlayDetached(VfxAction.SpawnTemplateVfx vfx, float timeToLive, Skills.Environment environment, Character carrier) =>
        Tasks.Run(StepToEnd(Spawn(vfx, timeToLive, environment, carrier)));

    /// <param name="age">Seconds since the modifier was added.</param>
    public void Update(Character carrier, float age, float dt)
    {
        // Runs backwards so that RemoveAt does not shift entries still to be visited. Effects due
        // in the same update therefore start in reverse config order.
        for (var i = pendingVfxs.Count - 1; i >= 0; i--)
        {
            var config = pendingVfxs[i];
            // Frames count at 30 per second: an effect on frame 15 waits until age reaches 0.5.
            if (age < FrameAndSecondsConverter._30Fps.FramesToSeconds(config.frame))
                continue;
            // Removed before the start is tried, so a config that throws is logged once and not
            // tried again on the next update.
            pendingVfxs.RemoveAt(i);
            TryStart(config, carrier);
        }
        // Effects started just above are in this list too and get their first step in the same
        // call.
        for (var i = vfxLogics.Count - 1; i >= 0; i--)
        {
            vfxLogics[i].Update(dt);
            if (vfxLogics[i].IsFinish)
                vfxLogics.RemoveAt(i);
        }
    }

    public void LateUpdate(float dt)
    {
        foreach (var logic in vfxLogics)
            logic.LateUpdate(dt);
    }

    public void Destroy()
    {
        foreach (var logic in vfxLogics)
        {
            logic.Interrupt();
            logic.DestroyVfx();
        }
        vfxLogics.Clear();
    }

    private static Vfx.SpawnTemplate Spawn(
        VfxAction.SpawnTemplateVfx vfx,
        float timeToLive,
        Skills.Environment environment,
        Character carrier
    ) => new(vfx, timeToLive, environment, carrier, SkillCastingSource.FromUserInput(), parentSkill: null, templateArgs: null);

    /// <summary>
    /// Advances by the fixed step after each wait, whatever time really passed. A logic that is
    /// finished from the outset is destroyed without a step.
    /// </summary>
    private static IEnumerator<Wait> StepToEnd(Vfx.Logic logic)
    {
        while (!logic.IsFinish)
        {
            yield return Wait.Seconds(DetachedStep);
            logic.Update(DetachedStep);
        }
        logic.DestroyVfx();
    }

    private static bool IsStartup(VfxAction.SpawnTemplateVfx vfx) =>
        Templates.Find(vfx.vfxPath)?.Get<VfxTag>() is { tag: VfxTag.Tag.Startup };

    private void TryStart(VfxConfig config, Character carrier)
    {
        // An exception stays with its own config; the other effects of the modifier still start
        // and step.
        try
        {
            Start(config, carrier);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    private void Start(VfxConfig config, Character carrier)
    {
        switch (config.vfx)
        {
            // Must stand before the general template case, which would otherwise match startup
            // effects as well and tie them to the modifier.
            case VfxAction.SpawnTemplateVfx vfx when IsStartup(vfx):
                if (!SkipsStartup)
                    PlayDetached(vfx, config.ttl, environment, carrier);
                break;
            case VfxAction.SpawnTemplateVfx vfx:
                var logic = Spawn(vfx, config.ttl, environment, carrier);
                vfxLogics.Add(logic);
                // Only template effects that live with the modifier are reported; startup, color
                // and material effects are not.
                spawned(logic);
                break;
            case VfxAction.ChangeMaterialColorVfx vfx:
                vfxLogics.Add(new Vfx.ChangeMaterialColor(vfx, config.ttl, carrier));
                break;
            case VfxAction.ChangeMaterialVfx vfx:
                vfxLogics.Add(new Vfx.ChangeMaterial(vfx, config.ttl, carrier));
                break;
            default:
                throw new InvalidOperationException($"Missing logic to create vfx logic of type {config.vfx.vfxType}");
        }
    }
}
