/*
 * Hooks effects into the clips of the ClipPlayer on the same object. Init adds one ClipEvent for
 * each usable effect, and when a clip reaches that time the event calls InitEffectEvent, which
 * builds the effect under the named child or, failing that, under the model itself. The events
 * list remembers what was added, so that Forget can take it out again.
 */
namespace Vitrail.Lobby;

/// <summary>Shows the effects of a hero's entrances when their moments come.</summary>
public sealed class ModelPreviewAnimationEvent : Component
{
    private readonly List<(ClipState Clip, ClipEvent Event)> events = [];

    public void Init(List<EffectEntranceAnimInfo> infos)
    {
        // Calling Init again replaces the earlier events, so effects don't double up.
        Forget();
        var player = Get<ClipPlayer>()!;
        foreach (var info in infos)
        {
            if (info.entranceClip is not { } name || player.Find(name) is not { } clip)
                continue;
            foreach (var effect in info.effectEntranceAnimEventInfo)
            {
                if (string.IsNullOrEmpty(effect.fxObj))
                    continue;
                var happening = new ClipEvent(effect.seconds, () => InitEffectEvent(effect.fxObj, effect.parentName));
                clip.Events.Add(happening);
                events.Add((clip, happening));
            }
        }
    }

    protected override void OnDestroyed() => Forget();

    private void InitEffectEvent(string path, string parentName)
    {
        var parent = parentName.Length > 0 ? Owner.FindDeepChild(parentName) ?? Owner : Owner;
        if (TemplateUtils.InstantiateTemplate(parent, path) is not { } effect)
            return;
        foreach (var rotation in effect.GetAllInChildren<ParticleRotation>(includeInactive: true))
            rotation.layerId = parent.Layer;
        // Inside a panel the effect takes the panel's offset and goes one depth further, such as 5
        // for a panel at 4.
        if (Owner.GetInParents<InPanel>() is { } placed)
            InPanel.Attach(effect, placed.Offset, placed.Depth + 1);
        if (effect.GetFxDuration() is > 0 and var seconds)
            effect.Destroy(seconds);
    }

    private void Forget()
    {
        foreach (var (clip, happening) in events)
            clip.Events.Remove(happening);
        events.Clear();
    }
}
