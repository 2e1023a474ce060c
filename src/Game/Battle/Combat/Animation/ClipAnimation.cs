/*
 * Turns requests for a character's moves into calls on a ClipPlayer, which advances the clips by
 * itself. Play is the common path: it numbers the request with a Tracker, settles the end wait of
 * an earlier play of the same clip, starts the clip and sets its speed. Run, dash and the fall
 * clips go straight to the player and get neither tracker nor wait. End events come from timers in
 * endWaits, not from the player, so a pause has to freeze both the clips and those timers.
 */
namespace Vitrail.Battle;

/// <summary>Plays the clips of one character with the names and fades that fighting needs.</summary>
public sealed class ClipAnimation : Animation
{
    private const float Fade = 0.1f;
    private const float IdleFade = 0.2f;
    private const string Idle = "Idle";
    private const string Run = "Move";
    private const string Dash = "Dash";

    /// <summary>Idling after these, the character doesn't wait for their ends.</summary>
    private static readonly string[] LeftForIdle = ["Move", "Move1", "Move2", "Move3", "JumpFallLoop", "Stun", "Shackle"];

    /// <summary>
    /// The timers behind the end events, by state name. A finished one stays here until the next
    /// wait for that clip replaces it.
    /// </summary>
    private readonly Dictionary<string, TaskHandle> endWaits = [];
    /// <summary>
    /// The latest play of each clip that went through Play; entries are replaced but not removed.
    /// </summary>
    private readonly Dictionary<string, Tracker> trackers = [];
    /// <summary>
    /// The speeds to restore after a pause; empty while nothing is paused.
    /// </summary>
    private readonly List<(ClipState State, float Speed)> pausedStates = [];
    private string? overridingIdle;
    /// <summary>
    /// Used up only by a crossfade into idle; an idle that is played at once or queued leaves it
    /// pending.
    /// </summary>
    private float? idleFadeOnce;
    private int playCounter;
    private int pauseCounter;

    public ClipAnimation(ClipPlayer player) => Player = player;

    public event EventHandler<AnimationEndEventArgs>? SpawnAnimationEndHandler;
    public event EventHandler<AnimationEndEventArgs>? JumpAnimationEndHandler;
    public event EventHandler<AnimationEndEventArgs>? JumpFallAnimationEndHandler;

    public ClipPlayer Player { get; }

    /// <summary>
    /// The event's handlers are read at this moment, so a listener has to subscribe before the clip
    /// is played to hear of its end.
    /// </summary>
    public void PlaySpawn() => Play("Spawn", 1, SpawnAnimationEndHandler, PlayMethod.Play);

    public void PlayIdle()
    {
        var idle = FindIdleAnimationName();
        // Clips that are left for idle fade out at once, with nothing playing idle starts
        // directly, and any other clip is allowed to finish with idle queued behind it.
        if (LeftForIdle.Any(Player.IsPlaying))
        {
            Play(idle, 1, null, PlayMethod.Crossfade, idleFadeOnce ?? IdleFade);
            idleFadeOnce = null;
        }
        else if (!Player.IsPlayingAny)
        {
            Play(idle, 1, null, PlayMethod.Play);
        }
        else if (!IsQueued(idle))
        {
            Play(idle, 1, null, PlayMethod.Queue);
        }
    }

    public void PlayRun(bool reverseAnimation = false)
    {
        if (Player.Find(Run) is { } run)
        {
            // Only a run that is just beginning is moved to its end, where a reversed clip starts;
            // one already playing keeps its place, so this can be called in every frame.
            if (!Player.IsPlaying(Run))
                run.NormalizedTime = 1;
            run.Speed = reverseAnimation ? -1 : 1;
        }
        Player.CrossFade(Run, Fade);
    }

    public void PlayStaggerGround() => PlayAnimation("Stagger_Soft", stopIfBeingPlayed: true);

    public void PlayStaggerAir() => PlayAnimation("Stagger_Hard", stopIfBeingPlayed: true);

    public void PlayDash(float speed = 1)
    {
        // Without the stop, a dash during a dash would fade into itself instead of starting over.
        Player.Stop(Dash);
        if (Player.Find(Dash) is { } dash)
            dash.Speed = speed;
        Player.CrossFade(Dash, Fade);
    }

    public void PlayJump(int skippedFrames = 0)
    {
        // This stops only the clip. The earlier jump's end wait is still running, and WaitForEnd
        // then reports that jump as ForceStop.
        StopIfCurrent("JumpUpper");
        Play("JumpUpper", 1, JumpAnimationEndHandler, PlayMethod.Crossfade, Fade);
    }

    public void PlayJump2() => Play("Jump2", 1, JumpAnimationEndHandler, PlayMethod.Crossfade, Fade);

    public Tracker PlayJumpFall() => Play("JumpUpper2Fall", 1, JumpFallAnimationEndHandler, PlayMethod.Crossfade, Fade);

    public void PlayFallLoop() => Player.CrossFade("JumpFallLoop", Fade);

    public void PlayFallIdle() => Player.Play("JumpFall2Idle");

    public void PlayDashAttack1() => PlayAnimation("DashAttack", stopIfBeingPlayed: true);

    public void PlayJumpAttack1() => PlayAnimation("JumpAttack1", stopIfBeingPlayed: true);

    public void PlayComboAttack1(float speed = 1) => PlayComboAttack("Attack1", speed);

    public void PlayComboAttack2(float speed = 1) => PlayComboAttack("Attack2", speed);

    public void PlayComboAttack3(float speed = 1) => PlayComboAttack("Attack3", speed);

    public void PlayStun()
    {
        // A stagger blends into the stun; from anything else the stun starts at once and the fade
        // is ignored.
        var isStaggering = Player.IsPlaying("Stagger_Soft") || Player.IsPlaying("Stagger_Hard");
        Play("Stun", 1, null, isStaggering ? PlayMethod.Crossfade : PlayMethod.Play, Fade);
    }

    public void PlayShackle() => PlayAnimation("Shackle");

    public float Duration(string name) => Player.Find(name)?.Length ?? -1;

    public void PlayAnimation(string aniName, float speed = 1, bool stopIfBeingPlayed = false, bool stopCurrent = false)
    {
        // Checked before anything is stopped, so a wrong name leaves the current clips playing.
        if (!IsAnimationExisted(aniName, Player))
        {
            DLog.LogError($"Animation with name '{aniName}' does not exist");
            return;
        }
        if (stopIfBeingPlayed)
            StopIfCurrent(aniName);
        if (stopCurrent)
            Player.StopAll();
        Play(aniName, speed, null, PlayMethod.Play);
    }

    /// <summary>
    /// No handler is passed on, so the tracker identifies the play but no end event follows it.
    /// </summary>
    public Tracker PlayAnimation(
        string name,
        float speed,
        PlayMethod playMethod,
        float fadeLength,
        int atFrame = 0,
        bool reverseNormalizedTime = false
    ) => Play(name, speed, null, playMethod, fadeLength, atFrame, reverseNormalizedTime);

    public void SetTimeScale(float speed)
    {
        // Clips started directly on the player, such as the run, are reached only if they were
        // also played by name.
        foreach (var name in trackers.Keys)
            if (Player.Find(name) is { } state)
                state.Speed = speed;
    }

    public void JumpToFrame(int frame)
    {
        // Disabled states keep their time. Frame 15 is 0.5 seconds.
        foreach (var state in Player.States)
            if (state.Enabled)
                state.Time = FrameAndSecondsConverter._30Fps.FramesToSeconds(frame);
    }

    public void PauseAnimation()
    {
        // Only the first of nested pauses saves speeds; a second would save the zeros set by the
        // first.
        if (pauseCounter++ > 0)
            return;
        // Idle states are saved as well, so that SetSpeed finds an entry for a clip that starts
        // during the pause.
        foreach (var state in Player.States)
        {
            pausedStates.Add((state, state.Speed));
            state.Speed = 0;
        }
        foreach (var wait in endWaits.Values)
            wait.Pause();
    }

    public void UnpauseAnimation()
    {
        // A surplus call is ignored. After two pauses the first call only lowers the counter to 1,
        // and the second restores the speeds.
        if (pauseCounter == 0 || --pauseCounter > 0)
            return;
        foreach (var (state, speed) in pausedStates)
            state.Speed = speed;
        pausedStates.Clear();
        foreach (var wait in endWaits.Values)
            wait.Resume();
    }

    public List<string> CurrentAnimationNames() => [.. Player.PlayingNames];

    public void QueueAnimation(string animationName) => Player.Queue(animationName);

    public void QueueAnimation(string animationName, float fadeLength) => Player.QueueCrossFade(animationName, fadeLength);

    /// <summary>Empty: the clip player advances by itself.</summary>
    public void Update(float deltaTime) { }

    /// <summary>
    /// The end waits run on, so a clip with listeners still raises its end event when its time is
    /// up.
    /// </summary>
    public void Stop() => Player.StopAll();

    public bool IsPlaying(string animation) => Player.IsPlaying(animation);

    /// <summary>
    /// Either idle counts, since the default may still play after an override was set.
    /// </summary>
    public bool IsIdlePlaying() => Player.IsPlaying(Idle) || overridingIdle != null && Player.IsPlaying(overridingIdle);

    public void QueueIdle()
    {
        var idle = FindIdleAnimationName();
        if (!IsQueued(idle))
            Player.Queue(idle);
    }

    public void Unqueue(string animationName) => Player.Unqueue(animationName);

    /// <summary>
    /// Looks for the idle name valid now, so call it before changing the override, or the copy of
    /// the former idle stays queued.
    /// </summary>
    public void UnqueueIdle() => Player.Unqueue(FindIdleAnimationName());

    /// <summary>
    /// Takes effect at the next request for idle; the clip that plays now isn't touched.
    /// </summary>
    public void OverrideIdleAnimation(string value) => overridingIdle = value == "" ? null : value;

    public void RemoveOverriddenIdleAnimation() => overridingIdle = null;

    /// <param name="value">Seconds; counts for the next fade to idle.</param>
    public void OverrideIdleCrossfadeLengthOnce(float value) => idleFadeOnce = value >= 0 ? value : null;

    public string FindIdleAnimationName() => overridingIdle ?? Idle;

    public static bool IsAnimationExisted(string name, ClipPlayer player) => player.Has(name);

    private void PlayComboAttack(string name, float speed)
    {
        StopIfCurrent(name);
        Play(name, speed, null, PlayMethod.Crossfade, Fade);
    }

    private void StopIfCurrent(string name)
    {
        if (Player.PlayingNames.Contains(name))
            Player.Stop(name);
    }

    /// <summary>A copy waits for the clips that play now.</summary>
    private bool IsQueued(string name) =>
        Player.States.Any(state => !state.Enabled && state.Clip.Name == name && state.Name.Contains(ClipPlayer.QueuedEnding));

    private Tracker Play(
        string name,
        float speed,
        EventHandler<AnimationEndEventArgs>? ended,
        PlayMethod method,
        float fade = 0,
        int atFrame = 0,
        bool fromEnd = false
    )
    {
        // A missing clip uses up a number too, and its caller gets a tracker that no event will
        // carry.
        var tracker = new Tracker(++playCounter);
        if (Player.Find(name) is not { } state)
        {
            DLog.LogError($"Animation state not found for animation name: '{name}'");
            return tracker;
        }
        // Comes before the start, so listeners hear that the earlier play was cut short before the
        // new one begins.
        WaitForEnd(state, speed, ended, tracker);
        if (speed < 0 && fromEnd)
            state.NormalizedTime = 1;
        // A start frame above 0 is applied after Begin and overrides the jump to the end; frame 0
        // leaves the time alone.
        var start = FrameAndSecondsConverter._30Fps.FramesToSeconds(atFrame);
        // The queued copy is a state of its own and needs its own time and speed. Begin has no
        // branch for this method, so the clip isn't started twice.
        if (method == PlayMethod.CrossfadeQueued)
        {
            var copy = Player.QueueCrossFade(name, fade, startNow: true)!;
            copy.Time = start;
            copy.Speed = speed;
        }
        Begin(name, method, fade);
        if (start > 0)
            state.Time = start;
        SetSpeed(state, speed);
        return tracker;
    }

    /// <summary>A clip that starts during a pause, such as a hit reaction in a hit stop, waits for the pause to end.</summary>
    private void SetSpeed(ClipState state, float speed)
    {
        // An entry means that a pause is on: the speed is stored for UnpauseAnimation, and the
        // state itself stays at 0.
        for (var i = 0; i < pausedStates.Count; i++)
        {
            if (pausedStates[i].State != state)
                continue;
            pausedStates[i] = (state, speed);
            return;
        }
        state.Speed = speed;
    }

    private void Begin(string name, PlayMethod method, float fade)
    {
        if (method == PlayMethod.ForcePlay)
            Player.StopAll();
        if (method is PlayMethod.Play or PlayMethod.ForcePlay)
            Player.Play(name);
        if (method == PlayMethod.Crossfade)
            Player.CrossFade(name, fade);
        if (method == PlayMethod.Queue)
            Player.Queue(name);
    }

    /// <summary>
    /// Stops a wait still running for the same clip, then starts a new one if there are listeners.
    /// A clip of 1.2 seconds at speed -2 ends after 0.6 seconds; at speed 0 it doesn't end by
    /// itself.
    /// </summary>
    private void WaitForEnd(ClipState state, float speed, EventHandler<AnimationEndEventArgs>? ended, Tracker tracker)
    {
        if (endWaits.TryGetValue(state.Name, out var before) && before.IsRunning)
        {
            before.Stop();
            // The old tracker has to be read before the new one replaces it below.
            if (trackers.TryGetValue(state.Name, out var cutShort))
                Raise(ended, AnimationEndReason.ForceStop, cutShort);
        }
        trackers[state.Name] = tracker;

        // A run plays its clip again in every frame, and no listener waits for its end.
        if (ended != null)
            endWaits[state.Name] = RaiseEndAfter(speed == 0 ? double.PositiveInfinity : state.Length / Math.Abs(speed), ended, tracker);
    }

    private TaskHandle RaiseEndAfter(double seconds, EventHandler<AnimationEndEventArgs> ended, Tracker tracker) =>
        Tasks.WaitThenInvoke(seconds, () => Raise(ended, AnimationEndReason.EndOfLifeCycle, tracker), Player);

    private void Raise(EventHandler<AnimationEndEventArgs>? ended, AnimationEndReason reason, Tracker tracker)
    {
        // A listener that throws is logged here, so that Play can still go on to start the new
        // clip.
        try
        {
            ended?.Invoke(this, new(reason, tracker));
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }
}
