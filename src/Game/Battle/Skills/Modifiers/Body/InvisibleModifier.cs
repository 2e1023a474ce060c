/*
 * Raises the Invisible flag if configured, then switches off the target's renderers, all or by
 * name, and optionally named child objects. Each renderer or child that is hidden gets its own
 * undo.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Hides the target or named parts of it.</summary>
public sealed class InvisibleModifier(InvisibleInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.durationInSeconds)
{
    private readonly InvisibleModifierConfig config = info.Config;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        if (config.invisibleStats)
            RaiseFlag(StatsType.Invisible);
        HideRenderers(TargetBody);
        if (config.AreAnySceneObjectShouldBeDisabled())
            Array.ForEach(config.ListAffectedSceneObjectsName(), HideChild);
    }

    private void HideRenderers(SceneObjectComponent body)
    {
        if (config.IsAllRendererMode())
        {
            body.DisableRendererComponent();
            UndoOnExit(body.EnableRendererComponent);
            return;
        }
        foreach (var name in config.ListAffectedRenderersName())
        {
            body.DisableRendererComponent(name);
            UndoOnExit(() => body.EnableRendererComponent(name));
        }
    }

    private void HideChild(string name)
    {
        // The pattern also keeps the child's active state, so one that was already inactive stays
        // inactive after the undo. A name that is not found is logged and skipped, and the
        // remaining names are still handled.
        if (TargetBody.SceneObject!.FindDeepChild(name) is not { Active: var wasActive } child)
        {
            DLog.LogError($"Cannot find child object named '{name}'");
            return;
        }
        child.Active = false;
        UndoOnExit(() => child.Active = wasActive);
    }
}
