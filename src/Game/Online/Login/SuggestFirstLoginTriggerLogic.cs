namespace Vitrail.Online;

/// <summary>Tracks whether the player has come far enough to be offered the reward for linking an account.</summary>
public sealed class SuggestFirstLoginTriggerLogic : SimTimeObserver
{
    private const int LastEarlyNode = 5;

    /// <summary>Seconds since the last suggestion.</summary>
    public float elapsed { get; private set; }

    public bool isActive { get; private set; }

    public void OnSimTime(float dt) => elapsed += dt;

    public void Start(UserData userData)
    {
        if (LoginUtils.UserDataHasClaimRewardLinkedFirebase(userData))
            return;
        if (
            userData.GetCurrentCharacter()?.worldMapData.GetHighestNodePlayable()?.dungeonId
            is { NodeId: > LastEarlyNode }
                or { Difficulty: > Difficulty.Normal }
        )
            isActive = true;
    }

    /// <summary>The suggestion is switched off: the lobby never opens it by itself.</summary>
    public bool IsTrigger() => false;

    public void Reset() => elapsed = 0;

    public void Stop() => isActive = false;
}
