/*
 * Builds two rings of slots, fills them from the event's entries and runs a highlight over them
 * until the drawn slots are marked. ShowSpinWheel has to come before SpiningWheel, which without
 * slots calls its end action at once. Spin takes its waits from StepSeconds. The order of
 * allSpinItems, outer ring first, is both the order of the entries and the path of the highlight.
 */
namespace Vitrail.Events;

/// <summary>Two rings of slots and the highlight that runs through them. The server has drawn before it starts.</summary>
public sealed class RecurringEventSpinWheelController : Component
{
    /// <summary>
    /// WheelForm cuts its panes by the same two counts, so slots and panes stay in step.
    /// </summary>
    internal const int maxOutsideSpinItem = 8,
        maxInsideSpinItem = 6,
        radiusOutSideWheel = 190,
        radiusInSideWheel = 95;

    private const float MarkSeconds = 0.7f;

    private readonly List<RecurringEventSpinItemView> allSpinItems = [];

    [Child]
    private readonly SceneObject wheelGO;

    [Child]
    private readonly SceneObject lamps;

    [Child]
    private readonly SceneObject hub;

    private TaskHandle? spin;

    /// <summary>Slot 0 is at the top, and the others follow counter-clockwise.</summary>
    public static Vector2 GenerateSpinPosition(int index, float radius, int count) => Vector2.Up.Rotated(index * 360f / count) * radius;

    /// <summary>The seconds for which each step of the highlight stays.</summary>
    public static IEnumerable<float> StepSeconds(SpinWheelSpeed speed, int steps)
    {
        var velocity = speed.initialSpeed;
        for (var step = 0; step < steps; step++)
        {
            // The slowdown builds on the velocity of the step before. With 31 steps and a
            // startSlowDown of 5, steps 27 to 30 halve it each time: 24 becomes 12, 6, 3 and 1.5,
            // so the last step stays for 2/3 of a second.
            velocity =
                step > steps - speed.startSlowDown
                    ? velocity * speed.slowdownVelocityMultiplier
                    : Math.Clamp(speed.initialSpeed + speed.acceleration * step, speed.initialSpeed, speed.maxSpeed);
            yield return 1 / velocity;
        }
    }

    public void ShowSpinWheel(RecurringEventSpinItemData[] entries)
    {
        if (entries.Length > 0 && allSpinItems.Count == 0)
        {
            AddRing(maxOutsideSpinItem, radiusOutSideWheel);
            AddRing(maxInsideSpinItem, radiusInSideWheel);
        }
        // Zip ends with the shorter side: entries beyond the slots are dropped, and slots beyond
        // the entries keep what they show.
        foreach (var (slot, entry) in allSpinItems.Zip(entries))
            slot.Show(entry);
    }

    /// <summary>Replaces a spin that is still running, whose end action is then not called.</summary>
    public void SpiningWheel(SpinWheelSpeed speed, int[] gachaIds, Action onEnd)
    {
        spin?.Stop();
        if (allSpinItems.Count == 0)
            onEnd();
        else
            spin = Tasks.Run(Spin(speed, Array.ConvertAll(gachaIds, GetSpinItemRewardIndex), onEnd), owner: this);
    }

    private void AddRing(int count, float radius)
    {
        for (var i = 0; i < count; i++)
        {
            var position = GenerateSpinPosition(i, radius, count);
            var slot = TemplateUtils.InstantiateTemplate(wheelGO, AssetPaths.RECURRING_EVENT_SPINITEM_VIEW)!.At(position.X, position.Y);
            allSpinItems.Add(slot.Get<RecurringEventSpinItemView>()!);
        }
    }

    private int GetSpinItemRewardIndex(int gachaId)
    {
        // An id that no slot has is logged and becomes slot 0, so the spin still runs to its end
        // action.
        var index = allSpinItems.FindIndex(slot => slot.SpinId == gachaId);
        if (index < 0)
            Log.Info($"Non Valid GachaID {gachaId}");
        return Math.Max(0, index);
    }

    private IEnumerator<Wait> Spin(SpinWheelSpeed speed, int[] drawn, Action onEnd)
    {
        // A spin that was stopped halfway may have left a slot lit.
        allSpinItems.ForEach(slot => slot.ResetNode());
        // Needs at least one drawn index. With drawn[0] = 3 and two loops there are 3 + 14 * 2 =
        // 31 steps; the last, step 30, lights slot 30 % 14 = 2, and the mark then appears on slot
        // 3, the next one.
        foreach (var (step, seconds) in StepSeconds(speed, drawn[0] + allSpinItems.Count * speed.spinLoop).Index())
        {
            var slot = allSpinItems[step % allSpinItems.Count];
            slot.HighLightNode();
            Tick(step);
            yield return Wait.Seconds(seconds);
            slot.ResetNode();
        }
        foreach (var index in drawn)
            allSpinItems[index].SelectNode();
        SoundManager.instance.PlaySfx(Sfx.DungeonWinStarAppear);
        yield return Wait.Seconds(MarkSeconds);
        allSpinItems.ForEach(slot => slot.ResetNode());
        hub.Transform.LocalEuler = Vector3.Zero;
        onEnd();
    }

    /// <summary>The lit lamps move on by one socket, and the hub rocks.</summary>
    private void Tick(int step)
    {
        lamps.Transform.LocalEuler = new(0, 0, step * 360f / WheelForm.Sockets);
        hub.Transform.LocalEuler = new(0, 0, step % 2 == 0 ? 10 : -10);
        SoundManager.instance.PlaySfx(Sfx.BtnClick);
    }
}
