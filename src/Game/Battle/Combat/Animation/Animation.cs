namespace Vitrail.Battle;

/// <summary>
/// The clips of one character, as states, skills and status effects play them. A play that returns a tracker, or has an end event, is
/// tracked: its event fires when the clip has run its length or was cut short by the same clip.
/// </summary>
public interface Animation
{
    event EventHandler<AnimationEndEventArgs>? SpawnAnimationEndHandler;
    event EventHandler<AnimationEndEventArgs>? JumpAnimationEndHandler;
    event EventHandler<AnimationEndEventArgs>? JumpFallAnimationEndHandler;

    void PlaySpawn();
    void PlayIdle();
    void PlayRun(bool reverseAnimation = false);
    void PlayStaggerGround();
    void PlayStaggerAir();
    void PlayDash(float speed = 1);
    void PlayJump(int skippedFrames = 0);
    void PlayJump2();
    Tracker PlayJumpFall();
    void PlayFallLoop();
    void PlayFallIdle();
    void PlayDashAttack1();
    void PlayJumpAttack1();
    void PlayComboAttack1(float speed = 1);
    void PlayComboAttack2(float speed = 1);
    void PlayComboAttack3(float speed = 1);
    void PlayStun();
    void PlayShackle();

    /// <summary>Seconds at normal speed; -1 without such a clip.</summary>
    float Duration(string name);

    /// <param name="stopIfBeingPlayed">Starts the clip again if it plays already.</param>
    /// <param name="stopCurrent">Stops every other clip first.</param>
    void PlayAnimation(string aniName, float speed = 1, bool stopIfBeingPlayed = false, bool stopCurrent = false);

    /// <param name="fadeLength">Seconds.</param>
    /// <param name="atFrame">Where to begin, at 30 frames per second.</param>
    /// <param name="reverseNormalizedTime">Begins at the end, for clips that run backwards.</param>
    Tracker PlayAnimation(
        string name,
        float speed,
        PlayMethod playMethod,
        float fadeLength,
        int atFrame = 0,
        bool reverseNormalizedTime = false
    );

    /// <summary>Changes the speed of every clip that was ever tracked.</summary>
    void SetTimeScale(float speed);

    /// <summary>Puts every clip that plays to a frame, at 30 per second.</summary>
    void JumpToFrame(int frame);

    /// <summary>Freezes all clips and what waits for their ends. Pauses nest.</summary>
    void PauseAnimation();
    void UnpauseAnimation();
    List<string> CurrentAnimationNames();
    void QueueAnimation(string animationName);
    void QueueAnimation(string animationName, float fadeLength);
    void Update(float deltaTime);
    void Stop();
    bool IsPlaying(string animation);
    bool IsIdlePlaying();
    void QueueIdle();

    /// <summary>A queued clip survives later plays; the caller that queued a loop removes it when it is no longer wanted.</summary>
    void Unqueue(string animationName);
    void UnqueueIdle();

    /// <summary>Names the idle clip of a stance or a pose; the empty name restores "Idle".</summary>
    void OverrideIdleAnimation(string value);

    /// <summary>Seconds of the next fade into the idle clip.</summary>
    void OverrideIdleCrossfadeLengthOnce(float value);

    /// <summary>What really plays the clips.</summary>
    ClipPlayer Player { get; }
}
