/*
 * Runs a gate through four states and plays the matching effects. Open and Close of the base class
 * only request a change, through OnOpen and OnClose; the next Update settles the state and starts
 * the sound and effects. Those go on as delayed tasks after the state is already final, timed by
 * the GateOpeningOrClosingDuration on each effect. The effect that marks the open way is kept in a
 * field from opening to closing, where it is faded out.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>A gate that shatters when it opens and forms again, turned around, behind the hero. Either takes one update.</summary>
public sealed class DefaultGateController(int gateId, Environment environment) : GateController, CookieReader
{
    public const string OPEN = "Effect/Effect Common/gateEffect_Open";
    public const string OPEN_PHASE_2 = "Effect/Effect Common/gateEffect_Open_Phase2";
    public const string CLOSE = "Effect/Effect Common/gateEffect_Close";

    private const float Volume = 0.7f;
    private const float FadeSeconds = 0.5f;
    private const float FadedScale = -0.9f;

    private State state = State.Closed;

    /// <summary>Marks the open way until the gate closes.</summary>
    private SceneObject? openPhase2;

    public enum State
    {
        Closed = 0,
        Opening = 1,
        Opened = 2,
        Closing = 3,
    }

    public override bool IsOpened => state == State.Opened;
    public override bool IsClosed => state == State.Closed;
    public override bool IsOpening => state == State.Opening;
    public override bool IsClosing => state == State.Closing;

    /// <summary>A developer preference; the effects play regardless.</summary>
    public static bool IsEnableGateEffect => PlayerPrefsX.GetBool(PlayerPrefsX.ENABLE_GATE_EFFECT, true);

    private SceneObject Gate => environment.GetGateById(gateId);

    public void SetCookies(IReadOnlyList<string> cookies) { }

    /// <summary>
    /// The elapsed time plays no part: one call completes a pending change. If Open and Close both
    /// come before the same update, the later request overwrites the earlier, whose effects are
    /// then not played.
    /// </summary>
    public override void Update(float dt)
    {
        if (IsOpening)
        {
            state = State.Opened;
            PlayFxOpen();
        }
        else if (IsClosing)
        {
            state = State.Closed;
            PlayFxClose();
        }
    }

    protected override void OnOpen() => state = State.Opening;

    protected override void OnClose() => state = State.Closing;

    /// <summary>
    /// The yaw is negated, so 30 degrees becomes -30, while the x scale is set to -1 outright. A
    /// second call would therefore turn the yaw back but leave the gate mirrored.
    /// </summary>
    private static void TurnAround(SceneObject gate)
    {
        gate.Get<RotateToFaceCamera>()?.Enabled = false;
        var (angles, scale) = (gate.Transform.Euler, gate.Transform.LocalScale);
        gate.Transform.Euler = new(angles.X, -angles.Y, angles.Z);
        gate.Transform.LocalScale = new(-1, scale.Y, scale.Z);
    }

    /// <summary>Children with a box collider stay active, so that the gate blocks while it is invisible.</summary>
    private static void SetGateVisual(SceneObject gate, bool isShown)
    {
        foreach (var child in gate.Children.Where(child => child.Get<BoxCollider>() == null))
            child.Active = isShown;
    }

    private static IEnumerator<Wait> FadeoutOpenPhase2(SceneObject effect)
    {
        effect.GetInChildren<StateAnimator>()?.Destroy();
        if (effect.GetInChildren<PaneRenderer>()?.Material is { } material)
        {
            var start = material.GetFloat(Material.Scale);
            // Starting from a scale of 1, half the time (0.25 s) gives 0.05. The cap at 1 makes
            // the last frame land exactly on FadedScale, however long that frame was.
            for (var elapsed = 0f; elapsed < FadeSeconds; )
            {
                yield return Wait.Frame;
                elapsed += Clock.Delta;
                material.SetFloat(Material.Scale, float.Lerp(start, FadedScale, MathF.Min(elapsed / FadeSeconds, 1)));
            }
        }
        effect.Active = false;
    }

    private void PlayFxOpen()
    {
        // Deactivating the whole gate also removes its blocking collider from play.
        // StageCameraController waits for the gate to be active again before it moves the left
        // boundary.
        Gate.Active = false;
        SoundManager.instance.PlaySfx("Audio/Battle/GateOpen", Volume);
        var open = PlayEffect(OPEN);
        openPhase2 = PlayEffect(OPEN_PHASE_2);
        if (open?.Get<GateOpeningOrClosingDuration>() is { } times)
            Tasks.WaitThenInvoke(times.duration, () => open.Active = false, open);
    }

    private void PlayFxClose()
    {
        var gate = Gate;
        // The gate is activated before its look is hidden, so it blocks the way from the first
        // moment of the closing effect. Without a timed effect it is visible at once.
        gate.Active = true;
        TurnAround(gate);
        SoundManager.instance.PlaySfx("Audio/Battle/GateClose", Volume);
        if (PlayEffect(CLOSE)?.Get<GateOpeningOrClosingDuration>() is not { } close)
            return;

        SetGateVisual(gate, isShown: false);
        Tasks.WaitThenInvoke(close.waitTimeToShowIdleGate, () => SetGateVisual(gate, isShown: true), gate);
        Tasks.WaitThenInvoke(close.duration, () => EndFxClose(close.Owner), close);
    }

    private void EndFxClose(SceneObject close)
    {
        close.Active = false;
        if (openPhase2 != null)
            Tasks.Run(FadeoutOpenPhase2(openPhase2), Segment.Late, openPhase2);
    }

    private SceneObject? PlayEffect(string path)
    {
        // A null effect is passed on to the callers, which then skip its timing.
        var effect = TemplateUtils.InstantiateTemplate(null, path);
        effect?.Transform.Position = Gate.Transform.Position;
        return effect;
    }
}
