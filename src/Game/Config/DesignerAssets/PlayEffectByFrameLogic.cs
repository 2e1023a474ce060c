/*
 * Plays effects in time with an object's clips. Play turns the configured frames into a queue, and
 * OnLateFrame moves each entry that has come due from the queue into playingEffects, then makes
 * every playing effect follow its parent. Stop empties both collections and destroys the effects.
 * Init only stores the configuration, so it has to come before Play.
 */
namespace Vitrail.Configuration;

/// <summary>Shows effects when the clips of its object reach their frames, and keeps them on parts of the object.</summary>
public sealed class PlayEffectByFrameLogic : Component
{
    public EffectByFrameInfo? effectByFrameInfo;
    private readonly List<QueueAction> queue = [];
    private readonly Dictionary<SceneObject, FxParentData> playingEffects = [];
    private ClipPlayer? ani;

    /// <summary>Raised for every effect before it becomes visible.</summary>
    public event Action<SceneObject>? On_Spawn;

    private bool IsPlayEffect => queue.Count > 0 || playingEffects.Count > 0;

    public void Init(EffectByFrameInfo info) => effectByFrameInfo = info;

    /// <summary>
    /// Only fills the queue; nothing is visible before the next OnLateFrame. A parent name that
    /// isn't found below the owner falls back to the owner.
    /// </summary>
    public void Play()
    {
        if (effectByFrameInfo == null)
            return;
        ani = Get<ClipPlayer>();
        // Clears what an earlier Play left, which would otherwise show twice.
        Stop();
        foreach (var info in effectByFrameInfo.effects)
        foreach (var frame in info.frames)
            if (!string.IsNullOrEmpty(frame.fxObj))
                queue.Add(new(info.clip, frame, frame.parentName.Length > 0 ? Owner.FindDeepChild(frame.parentName) ?? Owner : Owner));
    }

    public void Stop()
    {
        queue.Clear();
        foreach (var effect in playingEffects.Keys)
            effect.Destroy();
        playingEffects.Clear();
    }

    public static bool IsPlayingAnimationClip(ClipPlayer player, string clip) => player.IsPlaying(clip);

    protected override void OnActivated()
    {
        if (effectByFrameInfo?.playOnEnable == true)
            Play();
    }

    /// <summary>
    /// With the flag off, queue and effects outlast the deactivation, until Stop or the next Play.
    /// </summary>
    protected override void OnDeactivated()
    {
        if (effectByFrameInfo?.disableAllFxWhenParentDisable == true)
            Stop();
    }

    protected override void OnLateFrame()
    {
        if (ani == null || !IsPlayEffect)
            return;
        // The copy is needed because the loop removes from the queue. Removal comes before Spawn,
        // so an effect whose template can't be loaded isn't tried again each frame.
        foreach (var action in queue.Where(IsDue).ToArray())
        {
            queue.Remove(action);
            Spawn(action);
        }
        // Runs after the spawning, so a new effect is placed in the same pass. Follow may remove
        // entries, hence the copy.
        foreach (var (effect, data) in playingEffects.ToArray())
            Follow(effect, data);
    }

    /// <summary>The point of a layer that the screen shows where it shows the anchor.</summary>
    private static Vector3 PositionOver(SceneObject anchor, int layer) =>
        Drawing.CameraOf(anchor.Layer) is { } from && Drawing.CameraOf(layer) is { } to && from != to
            ? to.FromPixels(from.ToPixels(anchor.Transform.Position))
            : anchor.Transform.Position;

    /// <summary>
    /// The test is "at or past" since a clip's time can jump over the exact frame. An entry whose
    /// clip isn't playing keeps waiting.
    /// </summary>
    private bool IsDue(QueueAction action) =>
        IsPlayingAnimationClip(ani!, action.Clip) && ani!.Find(action.Clip)!.Time >= action.Frame.frame / Clip.FramesPerSecond;

    private void Spawn(QueueAction action)
    {
        if (TemplateUtils.InstantiateTemplate(action.Frame.isChild ? action.Parent : null, action.Frame.fxObj!) is not { } effect)
            return;
        // The frame's own layer wins over changeLayer. It is set before On_Spawn, and Follow later
        // uses it to choose the camera for the position.
        if (Layers.Index(action.Frame.layer) is >= 0 and var layer)
            effect.SetLayerOfAll(layer);
        else if (effectByFrameInfo!.changeLayer)
            effect.SetLayerOfAll(Owner.Layer);
        On_Spawn?.Invoke(effect);
        playingEffects.Add(effect, new(action.Parent, action.Frame.removeOnFinishClip ? action.Clip : null));
        effect.Active = true;
    }

    private void Follow(SceneObject effect, FxParentData data)
    {
        if (!effect.IsAlive || !effect.Active)
        {
            playingEffects.Remove(effect);
            effect.Destroy();
            return;
        }
        (effect.Transform.Position, effect.Transform.Rotation) = (PositionOver(data.Parent, effect.Layer), data.Parent.Transform.Rotation);
        // Only switches the effect off; the next pass finds it inactive, then forgets and destroys
        // it.
        if (data.ClipName != null && !ani!.IsPlaying(data.ClipName))
            effect.Active = false;
    }

    private sealed record QueueAction(string Clip, FrameInfo Frame, SceneObject Parent);

    private sealed record FxParentData(SceneObject Parent, string? ClipName);
}
